/*
 * Checks HttpTools on its own, against a Peer, for where parameters end up and how failures come
 * back. HttpRequest hands over the response whatever its status, HttpPost turns a failure into
 * text, and ALHttpGet throws.
 */
using System.Text;
using Nimbrel;

namespace BackendClientTests;

public sealed class RequestTests
{
    /// <summary>
    /// Ordered, because the expected texts fix the sequence. The value of "a" is itself JSON, and
    /// in a JSON body it must appear as an object, not as a quoted string.
    /// </summary>
    private static readonly OrderedDictionary<string, string> parameters = new() { ["b c"] = "ä&", ["a"] = "{\"x\":1}" };

    /// <summary>
    /// The key "b c" becomes "b+c" in a query but stays as it is in a form body, while values are
    /// escaped in both.
    /// </summary>
    [Theory]
    [InlineData("GET", null, "GET /?b+c=%c3%a4%26&a=%7b%22x%22%3a1%7d HTTP/1.1", "application/x-www-form-urlencoded; charset=UTF-8", "")]
    [InlineData("POST", null, "POST / HTTP/1.1", "application/x-www-form-urlencoded; charset=UTF-8", "b c=%c3%a4%26&a=%7b%22x%22%3a1%7d")]
    [InlineData("POST", "application/json", "POST / HTTP/1.1", "application/json", """{"b c":"\u00E4\u0026","a":{"x":1}}""")]
    public async Task Parameters_go_where_the_method_wants_them(string method, string? type, string line, string sentType, string body)
    {
        using var peer = new Peer { Answer = Peer.Reply(404, "gone"u8.ToArray()) };
        using var response = await HttpTools.HttpRequest(method, $"http://127.0.0.1:{peer.Port}/", new() { ["X-More"] = "1" }, parameters, Encoding.UTF8, type);
        Assert.Equal((404, "gone"), ((int)response.StatusCode, await response.Content.ReadAsStringAsync()));
        var (head, sent) = peer.Requests[0];
        // Case is ignored because %c3 and %C3 mean the same byte.
        Assert.StartsWith(line, head, StringComparison.OrdinalIgnoreCase);
        Assert.Contains($"Content-Type: {sentType}\r\n", head);
        Assert.Contains("X-More: 1\r\n", head);
        Assert.Equal(body, Encoding.UTF8.GetString(sent));
    }

    [Fact]
    public async Task A_failed_post_returns_what_there_is_to_say()
    {
        // Declared outside the block, as it is used again once the peer has gone.
        string url;
        using (var peer = new Peer { Answer = Peer.Reply(500, "broken"u8.ToArray()) })
        {
            url = $"http://127.0.0.1:{peer.Port}/";
            Assert.Equal("broken", await HttpTools.HttpPost(url, "{}"));
            await Assert.ThrowsAsync<HttpRequestException>(() => HttpTools.ALHttpGet(url, "a=1"));
            // Index 1, since the POST came first.
            Assert.StartsWith("GET /?a=1 ", peer.Requests[1].Head);
        }
        Assert.NotEmpty(await HttpTools.HttpPost(url, "{}"));
    }
}
