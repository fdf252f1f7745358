using System.Buffers;
using System.Collections.Concurrent;
using System.Net;
using System.Runtime.InteropServices;
using System.Text.Json;
using MessagePack;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;

namespace MatchGame.Server;

/// <summary>
/// Brings calls to their operations and answers back. A call that no operation can make sense of gets an HTTP error; one that
/// an operation refuses gets a reply with the code for that.
/// </summary>
internal sealed class CallHandler(Operations operations, Action<string> log) : IHttpApplication<HttpContext>
{
    public const int LongestBody = 4 << 20;
    private const byte key = 0x5A; // the client has the same

    // Whole records are long; what they needed goes back at once.
    private const int largestKept = 64 << 10;

    // Changes happen one by one anyway. Those that wait here hold no thread, so that others are answered meanwhile.
    private readonly SemaphoreSlim changing = new(1);

    private readonly ConcurrentBag<ArrayBufferWriter<byte>> buffers = [];

    public HttpContext CreateContext(IFeatureCollection contextFeatures) => new DefaultHttpContext(contextFeatures);

    public void DisposeContext(HttpContext context, Exception? exception) { }

    public async Task ProcessRequestAsync(HttpContext context)
    {
        try
        {
            if (!IsOwnCaller(context.Request)) await Fail(context, StatusCodes.Status403Forbidden, "This server is for the game alone.");
            else if (!HttpMethods.IsPost(context.Request.Method)) await Fail(context, StatusCodes.Status405MethodNotAllowed, "Calls are posts.");
            else if (operations.Packed.TryGetValue(context.Request.Path, out var operation)) await Answer(context, operation);
            else if (operations.Plain.TryGetValue(context.Request.Path, out var plain)) await plain(context);
            else await Fail(context, StatusCodes.Status404NotFound, "There is no such call.");
        }
        catch (BadHttpRequestException fault) // too long, or cut off
        {
            await Fail(context, fault.StatusCode, fault.Message);
        }
        catch (Exception fault)
            when (fault is MessagePackSerializationException or EndOfStreamException or OverflowException or JsonException or InvalidDataException)
        {
            await Fail(context, StatusCodes.Status400BadRequest, "The call is malformed.");
        }
        catch (Exception fault) when (!context.RequestAborted.IsCancellationRequested)
        {
            log($"{context.Request.Path} failed: {fault}");
            await Fail(context, StatusCodes.Status500InternalServerError, "The server failed.");
        }
    }

    /// <summary>
    /// Web pages in the player's browser can reach this computer too, under its own address or a name that leads here. Browsers tell whose
    /// page calls; the game has none.
    /// </summary>
    private static bool IsOwnCaller(HttpRequest request) =>
        request.Headers.Origin.Count == 0 && (request.Host.Host is "localhost" || IPAddress.TryParse(request.Host.Host.Trim('[', ']'), out var address) && IPAddress.IsLoopback(address));

    private async Task Answer(HttpContext context, Operation operation)
    {
        using var body = new MemoryStream();
        await context.Request.Body.CopyToAsync(body);
        bool changes = operations.Changing.Contains(context.Request.Path);
        if (changes) await changing.WaitAsync(context.RequestAborted);
        var buffer = buffers.TryTake(out var free) ? free : new ArrayBufferWriter<byte>();
        try
        {
            try
            {
                Run(operation, context, body.GetBuffer().AsMemory(0, (int)body.Length), buffer);
            }
            finally
            {
                if (changes) changing.Release();
            }
            context.Response.ContentType = "application/x-msgpack";
            context.Response.ContentLength = buffer.WrittenCount;
            await context.Response.Body.WriteAsync(buffer.WrittenMemory);
        }
        finally
        {
            buffer.ResetWrittenCount();
            if (buffer.Capacity <= largestKept) buffers.Add(buffer);
        }
    }

    private static void Run(Operation operation, HttpContext context, Memory<byte> body, ArrayBufferWriter<byte> buffer)
    {
        Scramble(body.Span);
        var request = new MessagePackReader(body);
        var reply = new MessagePackWriter(buffer);
        try
        {
            operation(context, ref request, ref reply);
        }
        catch (RefusalException refusal)
        {
            buffer.ResetWrittenCount();
            reply = new MessagePackWriter(buffer);
            reply.Code(refusal.Code);
        }
        reply.Flush();
        Scramble(MemoryMarshal.AsMemory(buffer.WrittenMemory).Span);
    }

    private static void Scramble(Span<byte> bytes)
    {
        var words = MemoryMarshal.Cast<byte, ulong>(bytes);
        foreach (ref ulong word in words) word ^= key * 0x0101_0101_0101_0101;
        foreach (ref byte rest in bytes[(words.Length * sizeof(ulong))..]) rest ^= key;
    }

    private static async Task Fail(HttpContext context, int status, string reason)
    {
        if (context.Response.HasStarted) return;
        context.Response.Clear();
        context.Response.StatusCode = status;
        await context.Response.WriteAsync(reason);
    }
}
