/*
 * Drives the client through broken, absent, slow and normal servers and checks that a failed call
 * ends as null instead of throwing. Most tests set a Peer's Answer, call UserLogin and look at the
 * result, the log or the bytes received. Others check that replies come back on the calling thread
 * and that a request is fixed at the moment of the call. The tests change static state such as the
 * client's configuration and the default proxy, so the order of their steps matters.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;
using Nimbrel;
using static Nimbrel.NimbrelSdk;

namespace BackendClientTests;

public sealed class TransportTests
{
    /// <summary>
    /// MessagePack for an array of two: d1 00c8 is the 16-bit integer 200, the code, followed by an
    /// array with the texts "U" and "{}".
    /// </summary>
    private const string loggedIn = "92 d1 00c8 92 a1'U' a2'{}'";

    /// <summary>What a server may do to its callers, and whether the client has something to say about it.</summary>
    private static readonly (Func<NetworkStream, Task<bool>> Answer, bool Logged)[] faults =
    [
        (_ => Task.FromResult(false), true), // hangs up
        (async stream =>
        {
            // Promises 1000 bytes, sends 4 and hangs up, so the failure comes after a good status
            // line and headers.
            await stream.WriteAsync("HTTP/1.1 200 OK\r\nContent-Length: 1000\r\n\r\nhalf"u8.ToArray());
            return false;
        }, true),
        (async stream =>
        {
            await stream.WriteAsync(Encoding.ASCII.GetBytes("no HTTP at all\r\n\r\n"));
            return false;
        }, true),
        (Peer.Reply(500, Literal.Scramble(Literal.Bytes(loggedIn))), false),
        (Peer.Reply(204, []), true),
        (Peer.Reply(200, []), true),
        (Peer.Reply(200, "<html>hello</html>"u8.ToArray()), true),
        (Peer.Reply("92 d1 00c8 92 a1'U' d9 ff'short'"), true),
        (Peer.Reply("92 a3'200' c0"), true),
        (Peer.Reply("92 cf ffffffffffffffff c0"), true),
    ];

    [Fact]
    public async Task A_hundred_useless_answers_end_as_nothing_and_leave_nothing_behind()
    {
        using var peer = new Peer();
        // The count covers the whole process, so only the difference from here on tells anything.
        long timers = Timer.ActiveCount;
        for (int round = 0; round < 10; round++)
            foreach (var (answer, logged) in faults)
            {
                peer.Answer = answer;
                // A fresh log for each call, so that the last line cannot stem from an earlier
                // fault.
                using var log = new LogLines();
                Assert.Null(await UserLogin("U"));
                // The 500 reply carries a well-formed login and still yields null, but without
                // this line. The last three rows are bad MessagePack for the client: a text
                // announcing 255 bytes with 5 present, a code given as text, and a code too large
                // for an int.
                Assert.Equal(logged, log.All[^1].StartsWith("### Network is disable:"));
            }
        // Ten rounds of ten faults make 100 calls; had they left their timers behind, the
        // difference would be far above 5. It may be negative, as unrelated timers can end
        // meanwhile.
        Assert.InRange(Timer.ActiveCount - timers, long.MinValue, 5); // each call had a time-out of its own
        // One connection may stay open for reuse. The wait is needed because the peer notices a
        // closed connection only when its read ends.
        Assert.True(SpinWait.SpinUntil(() => peer.OpenConnections <= 1, TimeSpan.FromMinutes(1)));

        peer.Answer = Peer.Reply(loggedIn);
        Assert.Equal(200, (await UserLogin("U"))!.code);
    }

    [Fact]
    public async Task Nobody_there_ends_as_nothing()
    {
        // Leaves the client configured for a port on which nobody listens any more.
        using (new Peer()) { }
        Assert.Null(await UserLogin("U"));
        GetSDKConfig()!.InitHttpsProtocol(true);
        GetSDKConfig()!.hostName = null;
        // The address is rebuilt only after the host name is gone, so the next call has to cope
        // with one that lacks a host.
        GetSDKConfig()!.RefreshRequestUrl();
        Assert.Null(await UserLogin("U"));
    }

    [Fact]
    public async Task The_own_computer_is_reached_without_a_proxy()
    {
        using var peer = new Peer { Answer = Peer.Reply(loggedIn) };
        var usual = HttpClient.DefaultProxy;
        // A call sent through this proxy would fail and give null. The setting holds for the whole
        // process, hence the finally.
        HttpClient.DefaultProxy = new WebProxy("http://127.0.0.1:1");
        try
        {
            Assert.NotNull(await UserLogin("U"));
        }
        finally
        {
            HttpClient.DefaultProxy = usual;
        }
    }

    /// <summary>The time covers the whole reply, and each call has its own.</summary>
    [Fact]
    public async Task A_slow_answer_ends_as_nothing()
    {
        using var peer = new Peer { Answer = Peer.Reply(loggedIn) };
        Assert.NotNull(await UserLogin("U"));
        // Set after a first successful call, which shows that the time-out is not fixed by first
        // use.
        peer.Configuration.requestTimeOutSecond = 1;
        var given = new TaskCompletionSource<bool>();
        peer.Answer = async stream =>
        {
            // Headers and 4 of 10 bytes arrive at once, so a time-out that ended with the headers
            // would not catch this.
            await stream.WriteAsync("HTTP/1.1 200 OK\r\nContent-Length: 10\r\n\r\n1234"u8.ToArray());
            return await given.Task;
        };
        var slow = UserLogin("U");
        // Changed while the slow call is still waiting, which must keep the one second it began
        // with.
        peer.Configuration.requestTimeOutSecond = -5; // means the usual time
        var patient = UserLogin("U");
        Assert.Null(await slow);
        Assert.False(patient.IsCompleted);
        // Closes the connection with 6 bytes missing, so the patient call ends through the broken
        // reply and not through its time-out.
        given.SetResult(false);
        Assert.Null(await patient);
    }

    /// <summary>A thread with a queue of posted work, as the game's main thread has.</summary>
    private sealed class Queue : SynchronizationContext
    {
        private readonly BlockingCollection<(SendOrPostCallback Call, object? State)> posted = [];

        /// <summary>
        /// Only stores the work; nothing runs until the owning thread calls RunUntil.
        /// </summary>
        public override void Post(SendOrPostCallback call, object? state) => posted.Add((call, state));

        public void RunUntil(Func<bool> done)
        {
            while (!done())
            {
                // Gives up after a minute without work, so a lost continuation fails the test
                // instead of hanging it.
                Assert.True(posted.TryTake(out var next, TimeSpan.FromMinutes(1)));
                next.Call(next.State);
            }
        }
    }

    [Fact]
    public void Answers_are_read_and_delivered_on_the_callers_thread()
    {
        using var peer = new Peer { Answer = Peer.Reply(loggedIn) };
        var earlier = SynchronizationContext.Current;
        var queue = new Queue();
        // Must be set before the call, since an await captures the context current at that moment.
        SynchronizationContext.SetSynchronizationContext(queue);
        List<int> threads = [];
        // Stays 0 if Caller fails, because its exception remains in a task that nobody awaits.
        int code = 0;
        LogEventHandle note = _ => threads.Add(Environment.CurrentManagedThreadId);
        OnLogEvent += note;
        try
        {
            var call = Caller();
            Thread.Sleep(100); // the answer is there by now
            // Still open although the reply has come: the continuation waits in the queue and has
            // not run on another thread.
            Assert.False(call.IsCompleted);
            queue.RunUntil(() => call.IsCompleted);
            Assert.Equal(200, code);
            Assert.Equal([Environment.CurrentManagedThreadId], threads.Distinct());
            Assert.Equal(4, threads.Count); // sending, reading, two events
        }
        finally
        {
            OnLogEvent -= note;
            SynchronizationContext.SetSynchronizationContext(earlier);
        }

        async Task Caller()
        {
            var answer = await UserLogin("U");
            Log("answered");
            await DownloadAnswer();
            // Set last, so 200 also proves that the download came to its end.
            code = answer!.code;
        }

        // Archives are moved by other threads, and still end here.
        async Task DownloadAnswer()
        {
            peer.Answer = Peer.Reply(200, [], "code: 1004\r\n");
            await DownloadArchive("U", "/none", "/none");
            Log("downloaded");
        }
    }

    [Fact]
    public async Task A_request_holds_what_was_true_when_it_was_made()
    {
        using var peer = new Peer { Answer = Peer.Reply("92 d1 00c8 80") };
        List<int> keys = [1];
        var call = Launch("U", new() { keyList = keys });
        // Both changes come after the call has started and before it is awaited; neither may show
        // in the request.
        keys.Add(2);
        peer.Configuration.projectId = "Q";
        await call;
        // Still begins with "P", and 91 d2 00000001 is a list holding the key 1 alone; with the
        // added key it would begin with 92.
        Assert.Equal(Literal.Bytes("a1'P' a1'U' a2'En' d2 00000002 d2 00000001 91 d2 00000001 90 90"), Literal.Scramble(peer.Requests[0].Body));
    }
}
