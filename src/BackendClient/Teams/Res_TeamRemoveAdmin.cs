namespace Nimbrel.response;

public sealed class Res_TeamRemoveAdmin : AdminListReply;
