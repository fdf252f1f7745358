/*
 * Answers UserOverrideData; a user is read with code 100, not 200.
 */
namespace Nimbrel.response;

public sealed class Res_UserOverrideData() : UserReply(Constants.code_100);
