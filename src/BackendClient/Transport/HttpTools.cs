using System.Net.Http.Headers;
using MessagePack;
using Nimbrel.config;
using static Nimbrel.NimbrelSdk;

namespace Nimbrel;

/// <summary>The way to the network.</summary>
public static partial class HttpTools
{
    private const byte key = 0x5A; // the server has the same
    private const int longestReply = 64 << 20;

    // Calls bring their own time-outs: this client's can't change once it has sent something.
    private static readonly HttpClient client = new() { Timeout = Timeout.InfiniteTimeSpan, MaxResponseContentBufferSize = longestReply };

    /// <summary>Posts a request and reads the reply. Returns null when no usable reply came.</summary>
    public static async Task<T?> SendPost<T>(string url, byte[] bytes) where T : class, ICustomDeserialize, new()
    {
        if (!Ready()) return null;
        try
        {
            using var timeOut = new CancellationTokenSource(GetSDKConfig()!.TimeOut);
            using var body = new ByteArrayContent(Encode(bytes)) { Headers = { ContentType = new MediaTypeHeaderValue("application/x-msgpack") } };
            using var response = await client.PostAsync(url, body, timeOut.Token);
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

    /// <summary>Scrambles and unscrambles. This is a format, not a protection.</summary>
    public static byte[] Encode(byte[] data)
    {
        var scrambled = new byte[data.Length];
        for (int i = 0; i < data.Length; i++) scrambled[i] = (byte)(data[i] ^ key);
        return scrambled;
    }
}
