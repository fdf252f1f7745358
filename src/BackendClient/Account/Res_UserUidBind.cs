/*
 * Answers UserUidBind; only code 100 has a user read.
 */
namespace Nimbrel.response;

public sealed class Res_UserUidBind() : UserReply(Constants.code_100);
