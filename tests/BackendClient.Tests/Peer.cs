/*
 * A small HTTP server on the loopback address, to which the static client is pointed as soon as
 * one is constructed. Accept starts a Serve loop per connection, and Serve reads a request, notes
 * it in Requests and lets Answer write the reply. Connections run side by side, so they share the
 * list under a lock and the counter through Interlocked.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using Nimbrel;

namespace BackendClientTests;

/// <summary>Stands where the server would, notes what is asked, and answers with the bytes it is given, whatever they are.</summary>
internal sealed class Peer : IDisposable
{
    /// <summary>
    /// Port 0 lets the system pick a free port, which can be read only after Start.
    /// </summary>
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);
    private int open;

    public Peer()
    {
        listener.Start();
        Port = ((IPEndPoint)listener.LocalEndpoint).Port;
        Configuration = new()
        {
            hostName = "127.0.0.1", port = Port, projectId = "P", version = "1.2", platformId = 2, channelId = 1,
            userCategory = "A", country = "de", origin = "o", campaign = "c", language = "En",
        };
        NimbrelSdk.Init(Configuration);
        _ = Accept();
    }

    public int Port { get; }

    public SdkConfig Configuration { get; }

    /// <summary>Heads and bodies, in the order received.</summary>
    public List<(string Head, byte[] Body)> Requests { get; } = [];

    public int OpenConnections => Volatile.Read(ref open);

    /// <summary>Writes the whole answer. The connection stays open if this returns true.</summary>
    public Func<NetworkStream, Task<bool>> Answer { get; set; } = Reply(200, []);

    /// <summary>
    /// Extra headers must bring their own line ends, as "code: 1004\r\n" does.
    /// </summary>
    public static Func<NetworkStream, Task<bool>> Reply(int status, byte[] body, string headers = "") => async stream =>
    {
        await stream.WriteAsync((byte[])[.. Encoding.ASCII.GetBytes($"HTTP/1.1 {status} -\r\n{headers}Content-Length: {body.Length}\r\n\r\n"), .. body]);
        return true;
    };

    /// <summary>The bytes of a reply as they stand in <see cref="Literal"/>.</summary>
    public static Func<NetworkStream, Task<bool>> Reply(string written) => Reply(200, Literal.Scramble(Literal.Bytes(written)));

    /// <summary>
    /// Ends the accept loop through the exception caught there; connections already accepted are
    /// served until one side closes.
    /// </summary>
    public void Dispose() => listener.Dispose();

    private async Task Accept()
    {
        try
        {
            while (true) _ = Serve(await listener.AcceptTcpClientAsync());
        }
        catch (Exception closed) when (closed is SocketException or ObjectDisposedException) { }
    }

    private async Task Serve(TcpClient caller)
    {
        Interlocked.Increment(ref open);
        try
        {
            using (caller)
            {
                var stream = caller.GetStream();
                while (await Read(stream) is { } request)
                {
                    // Noted before the answer is written, so a test that has its answer finds the
                    // request here.
                    lock (Requests) Requests.Add(request);
                    // Answer is looked up anew for each request, so a test may change it between
                    // calls.
                    if (!await Answer(stream)) return;
                }
            }
        }
        catch (IOException) { } // the caller has gone
        finally
        {
            Interlocked.Decrement(ref open);
        }
    }

    private static async Task<(string, byte[])?> Read(NetworkStream stream)
    {
        var head = new StringBuilder();
        // One byte at a time, so that nothing of the body is swallowed with the head.
        var next = new byte[1];
        while (!head.ToString().EndsWith("\r\n\r\n"))
        {
            if (await stream.ReadAsync(next) == 0) return null;
            head.Append((char)next[0]);
        }
        // Needs a Content-Length header in the request, GET included.
        string length = head.ToString().Split("Content-Length: ")[1].Split('\r')[0];
        var body = new byte[int.Parse(length)];
        // A body cut short throws EndOfStreamException, an IOException, which Serve takes as the
        // caller leaving.
        await stream.ReadExactlyAsync(body);
        return (head.ToString(), body);
    }
}
