namespace Nimbrel.response;

public sealed class Res_TeamChat : TeamMessagesReply;
