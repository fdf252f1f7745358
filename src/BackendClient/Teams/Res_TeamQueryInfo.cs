namespace Nimbrel.response;

public sealed class Res_TeamQueryInfo() : TeamReply(Constants.code_200);
