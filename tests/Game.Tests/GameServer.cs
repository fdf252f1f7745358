using MatchGame.Server;
using Microsoft.AspNetCore.Http;
using Nimbrel;

namespace MatchGame.Tests;

/// <summary>The game's own server without a network: it answers inside the call, so what it says reaches the game in the next step.</summary>
internal sealed class GameServer : IDisposable
{
    private readonly Database database;
    private readonly CallHandler handler;
    private readonly Dictionary<string, string> cookies = [];
    private readonly TimeProvider time;

    /// <param name="seed">Decides whom the player meets.</param>
    public GameServer(string file, TimeProvider time, int seed = 1)
    {
        this.time = time;
        int groups = 0;
        var options = new BackendServerOptions(file) { Time = time, Log = Failures.Add, NewGroup = () => $"{seed}-{++groups}" };
        database = new Database(file, time);
        handler = new CallHandler(new Operations(database, options), options.Log);
    }

    /// <summary>False: no answer to any call, as without a network.</summary>
    public bool Online { get; set; } = true;

    /// <summary>False: the game believes that it calls, but the process is dead.</summary>
    public bool Hears { get; set; } = true;

    /// <summary>
    /// Stands between game and server: gets the call's name ("v5/launch") and the way to ask the server itself. Whoever returns a task
    /// that is not done yet answers later, in a step: elsewhere another thread would take the answer, at a moment of its own.
    /// </summary>
    public Func<string, Func<byte[]?>, Task<byte[]?>> Between { get; set; } = static (_, ask) => Task.FromResult(ask());

    /// <summary>The names of all calls so far.</summary>
    public List<string> Calls { get; } = [];

    /// <summary>What the server reported as its own failures.</summary>
    public List<string> Failures { get; } = [];

    /// <summary>What the server keeps of a user.</summary>
    public string GetRecord(string userId) => database.Read(connection => connection.GetUser(userId).Record);

    /// <summary>The same user saves these values of the game on another device.</summary>
    public void SaveElsewhere(string userId, string values) => database.Change(connection =>
    {
        var user = connection.GetUser(userId);
        var record = UserRecord.ParseRecord(user.Record);
        UserRecord.Merge(record, new() { ["userData"] = UserRecord.ParseSave(values) });
        return connection.SaveRecord(user, record, "elsewhere");
    });

    /// <summary>From now on another device calls.</summary>
    public void ForgetDevice() => cookies.Clear();

    internal SdkSession NewSession() => new() { Handler = new Line(this), Time = time };

    public void Dispose() => database.Dispose();

    private Task<byte[]?> Post(string path, byte[] body)
    {
        string name = path[(path.IndexOf('/', 1) + 1)..];
        if (!Hears) return new TaskCompletionSource<byte[]?>().Task;
        Calls.Add(name);
        return Online ? Between(name, () => Ask(path, body)) : Task.FromResult<byte[]?>(null);
    }

    private byte[]? Ask(string path, byte[] body)
    {
        using var reply = new MemoryStream();
        var context = new DefaultHttpContext { Request = { Method = "POST", Host = new("localhost"), Path = path, Body = new MemoryStream(body, 0, body.Length, true, true) }, Response = { Body = reply } };
        context.Request.Headers.Cookie = string.Join("; ", cookies.Select(cookie => $"{cookie.Key}={cookie.Value}"));
        handler.ProcessRequestAsync(context).GetAwaiter().GetResult();
        foreach (string? cookie in context.Response.Headers.SetCookie)
            if (cookie!.Split(';')[0].Split('=', 2) is [var key, var value]) cookies[key] = value;
        return context.Response.StatusCode == StatusCodes.Status200OK ? reply.ToArray() : null;
    }

    private sealed class Line(GameServer server) : HttpMessageHandler
    {
        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken stop) =>
            await server.Post(request.RequestUri!.AbsolutePath, await request.Content!.ReadAsByteArrayAsync(stop)) is { } reply
                ? new() { Content = new ByteArrayContent(reply) }
                : throw new HttpRequestException("There is no network.");
    }
}
