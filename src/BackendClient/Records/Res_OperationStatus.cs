/*
 * Names the reply of calls that report only a code; CodeReply reads it.
 */
namespace Nimbrel.response;

public sealed class Res_OperationStatus : CodeReply;
