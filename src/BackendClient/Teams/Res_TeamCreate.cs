namespace Nimbrel.response;

public sealed class Res_TeamCreate() : TeamReply(Constants.code_200, 1005);
