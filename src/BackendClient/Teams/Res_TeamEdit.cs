namespace Nimbrel.response;

public sealed class Res_TeamEdit : CodeReply;
