using System.Net;
using System.Net.Http.Headers;
using System.Net.Security;
using System.Security.Cryptography.X509Certificates;
using System.Text;
using System.Text.Json;
using System.Web;

namespace Nimbrel;

// Plain requests, for whoever has to talk to something other than the game's server.
public static partial class HttpTools
{
    private const string jsonType = "application/json";
    private const string jsonText = "application/json; charset=UTF-8";
    private const string formType = "application/x-www-form-urlencoded;charset=UTF-8";

    private static readonly Lazy<HttpClient> others = new(static () => new HttpClient(new SocketsHttpHandler
    {
        Proxy = new DirectHome(), SslOptions = { RemoteCertificateValidationCallback = CheckValidationResult },
    })
    {
        Timeout = TimeSpan.FromMinutes(10),
    });

    /// <summary>Returns the reply whatever its status.</summary>
    public static async Task<HttpResponseMessage> HttpRequest(
        string getOrPost, string url, Dictionary<string, string>? headers, OrderedDictionary<string, string>? parameters, Encoding? dataEncoding, string? contentType)
    {
        using var request = CreateRequest(getOrPost, url, headers, parameters, dataEncoding, contentType);
        return await others.Value.SendAsync(request);
    }

    /// <summary>The parameters of a GET stand in its address, those of any other request in its body.</summary>
    public static HttpRequestMessage CreateRequest(
        string getOrPost, string url, Dictionary<string, string>? headers, OrderedDictionary<string, string>? parameters, Encoding? paraEncoding, string? contentType)
    {
        ArgumentException.ThrowIfNullOrEmpty(url);
        if (parameters is not null && paraEncoding is null) throw new ArgumentNullException("requestEncoding");
        contentType ??= formType;
        bool get = getOrPost == "GET";
        if (get && parameters is not null) url = FormatGetParametersToUrl(url, parameters, paraEncoding!);
        var request = new HttpRequestMessage(get ? HttpMethod.Get : HttpMethod.Post, url);
        if (url.StartsWith("https", StringComparison.OrdinalIgnoreCase)) request.Version = HttpVersion.Version10;
        request.Content = new ByteArrayContent(get || parameters is null ? [] : FormatPostParameters(parameters, paraEncoding!, contentType));
        request.Content.Headers.ContentType = MediaTypeHeaderValue.Parse(contentType);
        if (headers is not null) FormatRequestHeaders(headers, request);
        return request;
    }

    public static bool CheckValidationResult(object sender, X509Certificate? certificate, X509Chain? chain, SslPolicyErrors errors) => errors == SslPolicyErrors.None;

    /// <summary>Writes parameters as a JSON object or as a form. In JSON, a value that is an object itself stays one.</summary>
    public static byte[] FormatPostParameters(OrderedDictionary<string, string> parameters, Encoding dataEncoding, string contentType)
    {
        bool json = contentType.Trim().Equals(jsonType, StringComparison.OrdinalIgnoreCase);
        // Whoever knows a user's id can log in with it.
        Console.WriteLine($"### sendContext:{Body(name => name == "userId" ? "..." : parameters[name])}");
        return dataEncoding.GetBytes(Body(name => parameters[name]));

        string Body(Func<string, string> value) => json
            ? $"{{{string.Join(',', parameters.Keys.Select(name => $"{JsonSerializer.Serialize(name)}:{JsonValue(value(name))}"))}}}"
            : string.Join('&', parameters.Keys.Select(name => $"{name}={HttpUtility.UrlEncode(value(name), dataEncoding)}"));

        static string JsonValue(string text) => text.StartsWith('{') ? text : JsonSerializer.Serialize(text);
    }

    public static string FormatGetParametersToUrl(string url, OrderedDictionary<string, string> parameters, Encoding paraEncoding)
    {
        var pairs = parameters.Select(pair => $"{HttpUtility.UrlEncode(pair.Key, paraEncoding)}={HttpUtility.UrlEncode(pair.Value, paraEncoding)}");
        return $"{url}{(url.Contains('?') ? "" : "?")}{string.Join('&', pairs)}";
    }

    public static void FormatRequestHeaders(Dictionary<string, string> headers, HttpRequestMessage request)
    {
        foreach (var (name, value) in headers)
            switch (name.ToLowerInvariant())
            {
                case "connection":
                    request.Headers.ConnectionClose = true;
                    break;
                case "content-type":
                    request.Content!.Headers.ContentType = MediaTypeHeaderValue.Parse(value);
                    break;
                case "transfer-encoding":
                    request.Headers.TransferEncoding.ParseAdd(value);
                    break;
                default:
                    request.Headers.Add(name, value);
                    break;
            }
    }

    public static async Task<string> HttpGet(string Url)
    {
        using var response = await others.Value.SendAsync(JsonRequest(HttpMethod.Get, Url, ""));
        return await response.EnsureSuccessStatusCode().Content.ReadAsStringAsync();
    }

    public static Task<string> ALHttpGet(string url, string postVars) => HttpGet($"{url}?{postVars}");

    public static Task<string> HttpPost(string Url, string postDataStr) => ALHttpRequest(Url, "POST", postDataStr);

    /// <summary>Returns the text of the reply whatever its status, or what went wrong if there is none.</summary>
    public static async Task<string> ALHttpRequest(string url, string verb, string postDataStr)
    {
        try
        {
            using var response = await others.Value.SendAsync(JsonRequest(new(verb), url, postDataStr));
            return await response.Content.ReadAsStringAsync();
        }
        catch (Exception failure)
        {
            return failure.Message;
        }
    }

    private static HttpRequestMessage JsonRequest(HttpMethod method, string url, string body) => new(method, url)
    {
        Headers = { Accept = { MediaTypeWithQualityHeaderValue.Parse(jsonText) } },
        Content = new ByteArrayContent(Encoding.UTF8.GetBytes(body)) { Headers = { ContentType = MediaTypeHeaderValue.Parse(jsonText) } },
    };
}
