/*
 * Answers UserUidRegister, bringing the new user only with code 200.
 */
namespace Nimbrel.response;

public sealed class Res_UserRegister() : UserReply(Constants.code_200);
