/*
 * Answers an HTTP client's requests within the process: Answer turns each into an HttpContext, has
 * CallHandler process it and turns the result back into a response. SendAsync counts the calls
 * under way, and Dispose waits for them before it closes the database they use.
 */
using System.Net;
using Microsoft.AspNetCore.Http;

namespace MatchGame.Server;

/// <summary>
/// The game's server inside the game: an HTTP client with this handler reaches it without a network. No other program can, and none of what
/// serving a network takes is loaded.
/// </summary>
public sealed class DirectCalls : HttpMessageHandler
{
    private static readonly TimeSpan patience = TimeSpan.FromSeconds(2);

    private readonly Database database;
    private readonly CallHandler handler;
    private readonly CookieContainer cookies = new();
    /// <summary>
    /// With two calls running it stands at 3. Dispose takes one away and the calls the other two;
    /// at zero, TryAddCount returns false.
    /// </summary>
    private readonly CountdownEvent running = new(1); // one more than calls, until this is closed

    public DirectCalls(BackendServerOptions options)
    {
        database = new Database(options.DataFile, options.Time, options.Log);
        handler = new CallHandler(new Operations(database, options), options.Log);
    }

    /// <summary>The caller's thread is free at once.</summary>
    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken stop) => Task.Run(async () =>
    {
        // Stands before the try, so that a call that was not counted does not signal either.
        if (!running.TryAddCount()) throw new HttpRequestException("The server is closed.");
        try
        {
            return await Answer(request, stop);
        }
        finally
        {
            running.Signal();
        }
    }, stop);

    /// <summary>Lets running calls end.</summary>
    protected override void Dispose(bool disposing)
    {
        // A second Dispose ends here, since Signal throws once the count is zero.
        if (!disposing || running.IsSet) return;
        running.Signal();
        running.Wait(patience);
        database.Dispose();
    }

    private async Task<HttpResponseMessage> Answer(HttpRequestMessage request, CancellationToken stop)
    {
        var address = request.RequestUri!;
        // Not disposed here, because the response's content reads from it later.
        var reply = new MemoryStream();
        var context = new DefaultHttpContext { RequestAborted = stop, Response = { Body = reply } };
        var call = context.Request;
        (call.Method, call.Host, call.Path) = (request.Method.Method, new HostString(address.Host), address.AbsolutePath);
        call.Headers.Cookie = cookies.GetCookieHeader(address);
        if (request.Content is { } content)
        {
            call.ContentType = content.Headers.ContentType?.ToString();
            call.Body = new MemoryStream(await content.ReadAsByteArrayAsync(stop));
        }

        await handler.ProcessRequestAsync(context);

        // The handler left the position at the end, from where the content would read nothing.
        reply.Position = 0;
        var answer = new HttpResponseMessage((HttpStatusCode)context.Response.StatusCode) { RequestMessage = request, Content = new StreamContent(reply) };
        // Headers such as Content-Type belong to the content, and the response's own collection
        // turns them down.
        foreach (var (name, values) in context.Response.Headers)
            if (!answer.Headers.TryAddWithoutValidation(name, values.AsEnumerable())) answer.Content.Headers.TryAddWithoutValidation(name, values.AsEnumerable());
        // Kept for the Cookie header of later calls.
        foreach (string? cookie in context.Response.Headers.SetCookie) cookies.SetCookies(address, cookie!);
        return answer;
    }
}
