namespace Nimbrel.response;

public sealed class Res_TeamSearch : TeamListReply;
