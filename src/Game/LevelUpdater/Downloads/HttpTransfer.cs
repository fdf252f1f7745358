using System.Buffers;
using System.Net;
using System.Net.Http.Headers;
using Engine;
using Nimbrel;
using UIFramework;

namespace MatchGame;

/// <summary>
/// A GET request whose reply reaches its handler piece by piece, on the scene's thread. It always ends with the handler's
/// <see cref="DownloadHandler.CompleteContent"/>, unless it was aborted: then nothing more is heard of it.
/// </summary>
public sealed class HttpTransfer
{
    private const int PieceSize = 64 * 1024;

    /// <summary>Pieces that may wait for the scene, which rests while its window is minimised.</summary>
    private const int PiecesAhead = 16;

    private static readonly HttpClient client = new(new SocketsHttpHandler { Proxy = new DirectHome() })
    {
        Timeout = Timeout.InfiniteTimeSpan,
        MaxResponseContentBufferSize = 16 * 1024 * 1024,
    };

    /// <summary>A connection on which nothing comes for so long counts as cut.</summary>
    private static readonly TimeSpan patience = TimeSpan.FromSeconds(15);

    private readonly Scene scene = Scene.Current;
    private readonly TimeProvider time = Device.Current.Time;
    private readonly CancellationTokenSource stop = new();
    private readonly SemaphoreSlim room = new(PiecesAhead);
    private readonly DownloadHandler handler;
    private bool ended;

    private HttpTransfer(DownloadHandler handler) => this.handler = handler;

    /// <summary>The server refused: its status and what it says of it.</summary>
    public (HttpStatusCode Status, string Text)? HttpError { get; private set; }

    /// <summary>The connection was cut, or there never was one.</summary>
    public string? NetworkError { get; private set; }

    /// <summary>Asks for the file from that byte on. A server may answer with all of it all the same.</summary>
    public static HttpTransfer Start(string url, long position, DownloadHandler handler)
    {
        var transfer = new HttpTransfer(handler);
        var request = new HttpRequestMessage(HttpMethod.Get, url) { Headers = { Range = new RangeHeaderValue(position, null) } };
        _ = Task.Run(() => transfer.Run(request, position));
        return transfer;
    }

    /// <summary>Brings a small file in one piece, in the time given for all of it.</summary>
    /// <param name="onCompleted">Gets an error's text or null, on the scene's thread.</param>
    public static void Fetch(string url, string filename, TimeSpan time, Action<string?> onCompleted)
    {
        var (scene, clock) = (Scene.Current, Device.Current.Time);
        _ = Task.Run(async () =>
        {
            string? error = null;
            try
            {
                using var stop = new CancellationTokenSource(time, clock);
                WholeFile.Write(filename, await client.GetByteArrayAsync(url, stop.Token));
            }
            catch (Exception fault) // nobody awaits this, and the game waits for the answer
            {
                error = fault is OperationCanceledException ? $"No answer from {url} within {time.TotalSeconds} s" : fault.GetBaseException().Message;
            }
            scene.Post(() => onCompleted(error));
        });
    }

    public void Abort()
    {
        ended = true;
        stop.Cancel();
    }

    private async Task Run(HttpRequestMessage request, long position)
    {
        string? fault = null;
        try
        {
            using var response = await Await(token => client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, token));
            if (response.IsSuccessStatusCode) await Receive(response, position);
            else HttpError = (response.StatusCode, response.ReasonPhrase ?? "");
        }
        catch (Exception error) // nobody awaits this, and a transfer that never ends holds up its batch
        {
            fault = error is OperationCanceledException ? "no answer" : error.GetBaseException().Message;
        }
        scene.Post(() => End(fault));
    }

    private async Task Receive(HttpResponseMessage response, long position)
    {
        long from = response.StatusCode != HttpStatusCode.PartialContent ? 0 : response.Content.Headers.ContentRange?.From ?? position;
        scene.Post(() => Hand(() => handler.ReceiveStart(from)));
        using var reply = await response.Content.ReadAsStreamAsync(stop.Token);
        while (true)
        {
            await room.WaitAsync(stop.Token);
            byte[] piece = ArrayPool<byte>.Shared.Rent(PieceSize);
            int length = await Await(token => reply.ReadAsync(piece, token).AsTask());
            if (length == 0) return;
            scene.Post(() =>
            {
                Hand(() => handler.ReceiveData(piece, length));
                ArrayPool<byte>.Shared.Return(piece);
                room.Release();
            });
        }
    }

    private async Task<T> Await<T>(Func<CancellationToken, Task<T>> answer)
    {
        using var silence = new CancellationTokenSource(patience, time);
        using var either = CancellationTokenSource.CreateLinkedTokenSource(stop.Token, silence.Token);
        return await answer(either.Token);
    }

    /// <summary>The handler may have had enough; the rest is not fetched.</summary>
    private void Hand(Func<bool> piece)
    {
        if (ended || piece()) return;
        End(null);
        stop.Cancel();
    }

    private void End(string? fault)
    {
        if (ended) return;
        ended = true;
        NetworkError = fault;
        handler.CompleteContent();
    }
}
