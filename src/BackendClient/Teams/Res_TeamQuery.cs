namespace Nimbrel.response;

public sealed class Res_TeamQuery : TeamListReply;
