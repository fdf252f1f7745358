namespace Nimbrel.response;

public sealed class Res_TeamGivingLife : CodeReply;
