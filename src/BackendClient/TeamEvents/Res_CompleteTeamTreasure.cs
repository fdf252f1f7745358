/*
 * Names the reply to completing a treasure; CodeReply reads its code.
 */
namespace Nimbrel.response;

public sealed class Res_CompleteTeamTreasure : CodeReply;
