/*
 * Offers the mailbox calls: each checks its arguments, builds the request record and passes both
 * to Call with the path and the type of the reply. The record is built even when a check has
 * failed, because C# evaluates all arguments before Call runs, so building one must not throw on
 * null.
 */
using Nimbrel.request;
using Nimbrel.response;

namespace Nimbrel;

public static partial class NimbrelSdk
{
    /// <summary>
    /// An empty JSON object, sent for null or empty data, since Text would throw on null.
    /// </summary>
    private const string noData = "{}";

    public static Task<Res_OperationStatus?> EmailRead(string? userId, string? emailId) =>
        Call<Res_OperationStatus>("v1/readUserEmail", Has(userId, "read user email userId") && Has(emailId, "read user email emailId"), new Req_UserEmailRead(userId, emailId));

    public static Task<Res_OperationStatus?> EmailComplete(string? userId, string? emailId, string? data) =>
        Call<Res_OperationStatus>(
            "v1/completeUserEmail",
            Has(userId, "complete user email userId") && Has(emailId, "complete user email emailId"),
            new Req_UserEmailComplete(userId, emailId, string.IsNullOrEmpty(data) ? noData : data));

    /// <summary>
    /// The pattern [_, ..] fails for null and for an empty list alike. The ids inside aren't
    /// checked here; a null one makes Text throw when the body is written.
    /// </summary>
    public static Task<Res_OperationStatus?> EmailMultiComplete(string? userId, List<string>? emailIdList, string? data) =>
        Call<Res_OperationStatus>(
            "v1/multiCompleteUserEmail",
            Has(userId, "complete user email userId") && Accept(emailIdList is [_, ..], "complete user emailIdList could not to be null or empty"),
            new Req_UserEmailMultiComplete(userId, emailIdList, string.IsNullOrEmpty(data) ? noData : data));

    public static Task<Res_EmailQuery?> EmailQuery(string? userId) =>
        Call<Res_EmailQuery>("v2/queryUserEmail", Has(userId, "query user email userId"), new Req_EmailQuery(userId));
}
