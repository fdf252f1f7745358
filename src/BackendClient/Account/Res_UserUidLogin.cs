/*
 * Answers UserUidLogin; any code but 200 leaves serverUserInfo null.
 */
namespace Nimbrel.response;

public sealed class Res_UserUidLogin() : UserReply(Constants.code_200);
