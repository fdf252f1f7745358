/*
 * Puts a server under load from many registered players and reports how long their calls take.
 * Create registers the players, and the constructor prepares one encoded body per player for each
 * kind of call. Measure then runs one loop per body, all drawing their turns from a shared
 * counter, and each loop posts through Call, which checks the start of the answer and reads the
 * rest away.
 */
using System.Buffers;
using System.Diagnostics;
using MessagePack;
using Nimbrel;

namespace MatchGame.Server.Benchmarks;

/// <summary>
/// Many players at once. They send what the game sends and read every answer to its end, but make nothing of it: that would be
/// the work of their own computers.
/// </summary>
internal sealed class Load(Uri server, string[] users)
{
    /// <summary>
    /// A delegate of its own, because Action cannot pass the writer by reference.
    /// </summary>
    private delegate void Values(ref MessagePackWriter writer);

    private readonly HttpClient http = new(new SocketsHttpHandler { UseProxy = false }) { BaseAddress = new(server, "/nimbrelServer/") };

    /// <summary>
    /// Built once, so that packing and encoding stay out of the measured time. The values have no
    /// names on the wire: their order is the format.
    /// </summary>
    public (string Path, byte[][] Bodies) Launch { get; } = ("v5/launch", Requests(users, static (ref writer) =>
    {
        writer.Write("en");
        writer.Write(2);
        writer.Write(1);
        WriteList(ref writer, [1, 2, 3, 4, 6]);
        WriteList(ref writer, [1, 2, 3, 4, 5]);
        writer.WriteArrayHeader(0);
    }));

    public (string Path, byte[][] Bodies) Save { get; } = ("v2/userSaveData", Requests(users, static (ref writer) =>
    {
        writer.Write("""{"userData":"{\"PlayerLevel\":7,\"PlayerStars\":15}"}""");
        writer.Write(2);
    }));

    public static async Task<Load> Create(Uri server, int players)
    {
        NimbrelSdk.SetLogStatus(false);
        NimbrelSdk.Init(new() { hostName = server.Host, port = server.Port, projectId = "matchgame", userCategory = "" });
        var registered = await Task.WhenAll(Enumerable.Range(0, players).Select(static _ => NimbrelSdk.UserUidRegister()));
        // The replies keep the order of the calls, and one without a user id is not expected here.
        return new(server, [.. registered.Select(static reply => reply!.serverUserInfo!.userId!)]);
    }

    /// <param name="rate">Calls a second; a call that has to wait for its turn is as late as its player sees it. Null for no pause.</param>
    /// <returns>The calls answered in a second.</returns>
    public async Task<double> Measure(string name, (string Path, byte[][] Bodies) calls, int? rate, TimeSpan duration)
    {
        // The first increment makes it 0, so the first call is due at once.
        int next = -1;
        var worked = Environment.CpuUsage.TotalTime;
        long start = Stopwatch.GetTimestamp();
        // The waits of all players are merged and sorted, since the report below reads its shares
        // by position: of 1000, index 500 and 990.
        var waits = (await Task.WhenAll(calls.Bodies.Select(body => Task.Run(() => Play(body))))).SelectMany(static own => own).Order().ToArray();
        double done = waits.Length / Stopwatch.GetElapsedTime(start).TotalSeconds;
        // Processor time of this whole process, divided by the calls answered.
        double work = (Environment.CpuUsage.TotalTime - worked).TotalMicroseconds / waits.Length;
        Console.WriteLine(
            $"{name}: {done:0} a second; half within {waits[waits.Length / 2]:0.0} ms, 99 % within {waits[waits.Length * 99 / 100]:0.0} ms, "
            + $"all within {waits[^1]:0.0} ms; {work:0} µs of work each");
        return done;

        async Task<List<double>> Play(byte[] body)
        {
            List<double> own = [];
            while (true)
            {
                // Turns belong to whichever player is free. At 100 a second, turn 250 is due after
                // 2.5 seconds. Without a rate a call is due as soon as the player's last one is
                // done.
                var due = rate is { } number ? TimeSpan.FromSeconds((double)Interlocked.Increment(ref next) / number) : Stopwatch.GetElapsedTime(start);
                if (due >= duration) return own;
                if (due - Stopwatch.GetElapsedTime(start) is var early && early > TimeSpan.Zero) await Task.Delay(early);
                await Call(calls.Path, body);
                // Counted from when the call was due, not from when it was sent: due at 2.5 s,
                // sent at 2.7 and answered at 2.75, it took 250 ms.
                own.Add((Stopwatch.GetElapsedTime(start) - due).TotalMilliseconds);
            }
        }
    }

    private async Task Call(string path, byte[] body)
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, path) { Content = new ByteArrayContent(body) };
        // Returns once the headers are there, so the body is read through the rented buffer
        // instead of being gathered in memory first.
        using var response = await http.SendAsync(request, HttpCompletionOption.ResponseHeadersRead);
        await using var reply = await response.Content.ReadAsStreamAsync();
        byte[] buffer = ArrayPool<byte>.Shared.Rent(1 << 16);
        try
        {
            // Three bytes hold a short array's header and a code of up to two bytes. A shorter
            // answer throws, and so ends the measurement.
            int read = await reply.ReadAtLeastAsync(buffer, 3);
            if (!Succeeded(HttpTools.Encode(buffer[..3]))) throw new InvalidOperationException($"{path} failed.");
            while (read > 0) read = await reply.ReadAsync(buffer);
        }
        finally
        {
            ArrayPool<byte>.Shared.Return(buffer);
        }
    }

    private static bool Succeeded(byte[] reply)
    {
        var reader = new MessagePackReader(reply);
        reader.ReadArrayHeader();
        return reader.ReadInt32() == Constants.code_200;
    }

    /// <summary>
    /// Each body starts with the project and the user, then whatever the caller's delegate writes.
    /// </summary>
    private static byte[][] Requests(string[] users, Values rest) => [.. users.Select(user =>
    {
        var body = new ArrayBufferWriter<byte>();
        var writer = new MessagePackWriter(body);
        writer.Write("matchgame");
        writer.Write(user);
        rest(ref writer);
        // The writer holds bytes back until it is flushed; without this the body would come out
        // incomplete.
        writer.Flush();
        return HttpTools.Encode(body.WrittenSpan.ToArray());
    })];

    private static void WriteList(ref MessagePackWriter writer, int[] values)
    {
        writer.WriteArrayHeader(values.Length);
        foreach (int value in values) writer.Write(value);
    }
}
