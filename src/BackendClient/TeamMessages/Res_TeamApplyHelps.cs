namespace Nimbrel.response;

public sealed class Res_TeamApplyHelps : TeamMessagesReply;
