using System.Buffers.Binary;
using System.Text;

namespace ServerTests;

/// <summary>A second device: the client library can only be one. Speaks in bytes.</summary>
internal sealed class OtherDevice(Uri server) : IDisposable
{
    private const byte key = 0x5A;

    // Asks before it sends a body, so that it hears the answer to one that is too long.
    private readonly HttpClient http = new(new SocketsHttpHandler { UseProxy = false })
    {
        BaseAddress = new(server, "/nimbrelServer/"), DefaultRequestHeaders = { ExpectContinue = true },
    };

    public static byte[] Text(string text) => [0xdb, .. Number(Encoding.UTF8.GetByteCount(text))[1..], .. Encoding.UTF8.GetBytes(text)];

    public static byte[] Number(int value)
    {
        var bytes = new byte[] { 0xd2, 0, 0, 0, 0 };
        BinaryPrimitives.WriteInt32BigEndian(bytes.AsSpan(1), value);
        return bytes;
    }

    public void Dispose() => http.Dispose();

    public async Task<(int Status, byte[] Reply)> Post(string path, params byte[] body)
    {
        using var response = await http.PostAsync(path, new ByteArrayContent(Scramble(body)));
        return ((int)response.StatusCode, Scramble(await response.Content.ReadAsByteArrayAsync()));
    }

    public Task<(int Status, byte[] Reply)> LogIn(string user) => Post("v2/userLogin", [.. Text("matchgame"), .. Text(user), .. Text("1.0"), .. Number(2)]);

    /// <summary>Returns the code.</summary>
    public async Task<int> Save(string user, string data)
    {
        var (_, reply) = await Post("v2/userSaveData", [.. Text("matchgame"), .. Text(user), .. Text(data), .. Number(2)]);
        return reply[1] < 0x80 ? reply[1] : reply[2]; // 100 is one byte, 200 has another before it
    }

    public static byte[] Scramble(byte[] bytes) => Array.ConvertAll(bytes, value => (byte)(value ^ key));
}
