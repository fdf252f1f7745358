/*
 * Listens on the loopback address and answers with hand-written HTTP, one request per connection.
 * Accept starts Serve for each client without waiting for it, so replies can overlap. Serve reads
 * the file name and the range, notes the request, takes the file's next manner, waits at the Gate
 * if there is one, and then shapes body and Content-Length to suit. Files have to be added before
 * they are asked for, and Requests can be read at any time from the test.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace MatchGame.Tests;

/// <summary>A web server on this machine that misbehaves as told: the first manner is for a file's first request, and so on.</summary>
public sealed class FileServer : IDisposable
{
    /// <summary>
    /// Port 0 lets the system pick a free one; Address shows the real port once the listener has
    /// started.
    /// </summary>
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);
    private readonly Dictionary<string, (byte[] Content, Queue<Manner> Manners)> files = [];
    private readonly List<(string Name, long From)> requests = [];

    public FileServer()
    {
        listener.Start();
        _ = Accept();
    }

    public enum Manner
    {
        /// <summary>The part that was asked for.</summary>
        Obeys,

        /// <summary>The whole file, whatever was asked for.</summary>
        SendsAll,
        /// <summary>
        /// Half of what was asked for under a head that promises all of it, then the connection
        /// ends.
        /// </summary>
        CutsHalfway,

        /// <summary>As both: the same half each time.</summary>
        SendsAllAndCutsHalfway,

        /// <summary>No answer at all.</summary>
        HangsUp,

        /// <summary>A head that promises the file, and no byte of it.</summary>
        OnlyPromises,
        /// <summary>
        /// The same half, but the connection stays open.
        /// </summary>
        FallsSilentHalfway,
        Refuses,
        /// <summary>
        /// The right length with one bit of the last byte changed, so only the hash can tell.
        /// </summary>
        Garbles,
        PromisesMore,
        /// <summary>
        /// Half the bytes with a matching Content-Length, so the reply looks complete.
        /// </summary>
        PromisesLess,
        /// <summary>
        /// The body twice, with a matching Content-Length.
        /// </summary>
        SendsMore,
    }

    public string Address => $"http://{listener.LocalEndpoint}";

    /// <summary>Replies wait for it.</summary>
    public SemaphoreSlim? Gate { get; set; }

    public (string Name, long From)[] Requests
    {
        get
        {
            // A copy, so the caller can go through it while further requests come in.
            lock (requests) return [.. requests];
        }
    }

    /// <summary>
    /// Adding a name again replaces its content and drops the manners not yet used. When the
    /// manners run out, the server obeys.
    /// </summary>
    public string Add(string name, byte[] content, params Manner[] manners)
    {
        files[name] = (content, new Queue<Manner>(manners));
        return $"{Address}/{name}";
    }

    public void Dispose() => listener.Dispose();

    private async Task Accept()
    {
        try
        {
            while (true) _ = Serve(await listener.AcceptTcpClientAsync());
        }
        catch (SocketException)
        {
            // The test is over.
        }
    }

    private async Task Serve(TcpClient client)
    {
        using var connection = client;
        var stream = client.GetStream();
        using var reader = new StreamReader(stream, Encoding.ASCII, leaveOpen: true);
        // "GET /one HTTP/1.1" gives "one".
        string name = (await reader.ReadLineAsync())!.Split(' ')[1][1..];
        long from = 0;
        while (await reader.ReadLineAsync() is { Length: > 0 } line)
            if (line.StartsWith("Range: bytes=")) from = long.Parse(line["Range: bytes=".Length..^1]);
        var (content, manners) = files[name];
        Manner manner;
        // One lock for both, so that the order of requests and the order of manners agree.
        lock (requests)
        {
            requests.Add((name, from));
            manner = manners.TryDequeue(out var next) ? next : Manner.Obeys;
        }
        // Comes after the request is noted, so a test sees requests whose replies are still held
        // back.
        if (Gate is { } gate) await gate.WaitAsync();

        if (manner == Manner.HangsUp) return;
        if (manner is Manner.SendsAll or Manner.SendsAllAndCutsHalfway) from = 0;
        // A range of an array is a copy, so garbling the body leaves the stored file whole.
        byte[] body = content[(int)from..];
        // Taken before the body is cut, which is why a cut reply still promises everything.
        int promised = body.Length;
        switch (manner)
        {
            case Manner.OnlyPromises:
                body = [];
                break;
            case Manner.CutsHalfway or Manner.SendsAllAndCutsHalfway or Manner.FallsSilentHalfway:
                body = body[..(body.Length / 2)];
                break;
            case Manner.Garbles:
                body[^1] ^= 1;
                break;
            case Manner.PromisesMore:
                promised += 10;
                break;
            case Manner.PromisesLess:
                promised = promised / 2;
                body = body[..promised];
                break;
            case Manner.SendsMore:
                body = [.. body, .. body];
                promised = body.Length;
                break;
        }
        string head = manner == Manner.Refuses ? "404 Not Found\r\nContent-Length: 0"
            : from > 0 ? $"206 Partial Content\r\nContent-Range: bytes {from}-{content.Length - 1}/{content.Length}\r\nContent-Length: {promised}"
            : $"200 OK\r\nContent-Length: {promised}";
        await stream.WriteAsync(Encoding.ASCII.GetBytes($"HTTP/1.1 {head}\r\nConnection: close\r\n\r\n"));
        if (manner != Manner.Refuses) await stream.WriteAsync(body);
        if (manner == Manner.FallsSilentHalfway) await stream.CopyToAsync(Stream.Null); // until the other side gives up
    }
}
