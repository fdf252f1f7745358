using System.Net.Http.Headers;
using System.Runtime.InteropServices;
using MessagePack;
using Nimbrel.config;
using static Nimbrel.NimbrelSdk;

namespace Nimbrel;

/// <summary>The way to the network.</summary>
public static partial class HttpTools
{
    private const byte key = 0x5A; // the server has the same
    private const int longestReply = 64 << 20;

    // It keeps cookies, as the server knows by them which copy of a user's data this device has seen.
    private static readonly Lazy<HttpClient> client = new(static () => ClientOf(new SocketsHttpHandler { Proxy = new DirectHome() }));

    /// <summary>Posts a request and reads the reply. Returns null when no usable reply came.</summary>
    public static async Task<T?> SendPost<T>(string url, byte[] bytes) where T : class, ICustomDeserialize, new()
    {
        if (!Ready()) return null;
        try
        {
            using var timeOut = new CancellationTokenSource(GetSDKConfig()!.TimeOut, Session.Time);
            using var body = new ByteArrayContent(Encode(bytes)) { Headers = { ContentType = new MediaTypeHeaderValue("application/x-msgpack") } };
            using var response = await (Session.Client ?? client.Value).PostAsync(url, body, timeOut.Token);
            return response.IsSuccessStatusCode
                ? MessagePackSerializer.Deserialize<T>(Encode(await response.Content.ReadAsByteArrayAsync(timeOut.Token)))
                : null;
        }
        catch (Exception failure)
        {
            Log($"### Network is disable:{failure}");
            return null;
        }
    }

    /// <summary>Calls bring their own time-outs: a client's can't change once it has sent something.</summary>
    internal static HttpClient ClientOf(HttpMessageHandler way) => new(way) { Timeout = Timeout.InfiniteTimeSpan, MaxResponseContentBufferSize = longestReply };

    /// <summary>Scrambles and unscrambles. This is a format, not a protection.</summary>
    public static byte[] Encode(byte[] data)
    {
        byte[] scrambled = [.. data];
        var words = MemoryMarshal.Cast<byte, ulong>(scrambled.AsSpan());
        foreach (ref ulong word in words) word ^= key * 0x0101_0101_0101_0101;
        foreach (ref byte rest in scrambled.AsSpan(words.Length * sizeof(ulong))) rest ^= key;
        return scrambled;
    }
}
