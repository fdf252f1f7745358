/*
 * Answers UserLogin; serverUserInfo stays null unless the code is 200.
 */
namespace Nimbrel.response;

public sealed class Res_UserLogin() : UserReply(Constants.code_200);
