namespace Nimbrel.response;

public sealed class Res_TeamKickMember : CodeReply;
