/*
 * Runs one client call for a named row of cases against a Peer that answers with that row's reply,
 * then compares the request's path and bytes and the decoded answer with the row. Of builds the
 * rows and puts the project's name in front of the request.
 */
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace BackendClientTests;

public sealed partial class OperationTests
{
    private static readonly JsonSerializerOptions shown = new()
    {
        IncludeFields = true, DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    public static TheoryData<string> Names => [.. cases.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public async Task Requests_and_replies_have_their_bytes(string name)
    {
        var (call, path, request, reply, record) = cases[name];
        // Must come before the call, because the constructor points the static client at this
        // peer's port.
        using var peer = new Peer { Answer = Peer.Reply(reply) };

        object? answer = await call();

        var (head, body) = Assert.Single(peer.Requests);
        Assert.StartsWith($"POST /nimbrelServer/{path} HTTP/1.1\r\n", head);
        Assert.Contains("\r\nContent-Type: application/x-msgpack\r\n", head);
        Assert.Equal(Convert.ToHexString(Literal.Bytes(request)), Convert.ToHexString(Literal.Scramble(body)));
        // Null members are left out by the options, so a record lists only the reference members
        // that the reply filled.
        Assert.Equal(record, answer is null ? "null" : JsonSerializer.Serialize(answer, answer.GetType(), shown));
    }

    /// <summary>
    /// Task is not covariant, so Of awaits the typed call and passes its result on as object.
    /// </summary>
    private sealed record Case(Func<Task<object?>> Call, string Path, string Request, string Reply, string Record);

    /// <param name="request">Behind the project's name, with which every request but one begins.</param>
    private static Case Of<T>(Func<Task<T?>> call, string path, string request, string reply, string record) where T : class =>
        new(async () => await call(), path, $"a1'P' {request}", reply, record);
}
