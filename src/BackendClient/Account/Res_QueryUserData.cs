/*
 * Answers QueryUserData; a user is read only with code 200.
 */
namespace Nimbrel.response;

public sealed class Res_QueryUserData() : UserReply(Constants.code_200);
