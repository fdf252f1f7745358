namespace Nimbrel.response;

public sealed class Res_TeamAddAdmin : AdminListReply;
