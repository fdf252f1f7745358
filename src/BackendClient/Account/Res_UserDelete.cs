/*
 * Answers DeleteUser and adds nothing to what CodeReply holds.
 */
namespace Nimbrel.response;

public sealed class Res_UserDelete : CodeReply;
