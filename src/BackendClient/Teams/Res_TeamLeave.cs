namespace Nimbrel.response;

public sealed class Res_TeamLeave : CodeReply;
