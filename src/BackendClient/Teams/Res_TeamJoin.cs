namespace Nimbrel.response;

public sealed class Res_TeamJoin() : TeamReply(Constants.code_200);
