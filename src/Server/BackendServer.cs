/*
 * Runs Kestrel on the loopback address with CallHandler as its application. StartAsync builds the
 * object, which opens the database, and hands it out only once Kestrel listens. DisposeAsync goes
 * the other way: it stops Kestrel first, because running calls still use the database.
 */
using System.Net;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.AspNetCore.Server.Kestrel.Transport.Sockets;
using Microsoft.Extensions.Logging.Abstractions;
using Microsoft.Extensions.Options;

namespace MatchGame.Server;

/// <summary>
/// The game's server, for this computer alone. It runs in whatever process starts it, takes no signals from that and leaves its
/// console alone.
/// </summary>
public sealed class BackendServer : IAsyncDisposable
{
    private readonly Database database;
    private readonly KestrelServer kestrel;

    private BackendServer(BackendServerOptions options)
    {
        database = new Database(options.DataFile, options.Time, options.Log);
        var settings = new KestrelServerOptions { AddServerHeader = false, Limits = { MaxRequestBodySize = CallHandler.LongestBody } };
        settings.Listen(IPAddress.Loopback, options.Port);
        // Kestrel's own logs go nowhere; failures of calls reach options.Log through CallHandler.
        var logs = NullLoggerFactory.Instance;
        kestrel = new KestrelServer(Options.Create(settings), new SocketTransportFactory(Options.Create(new SocketTransportOptions()), logs), logs);
    }

    /// <summary>
    /// Kestrel fills this in when it starts, with the real port even if 0 was asked for. Single
    /// relies on the one Listen in the constructor.
    /// </summary>
    public Uri Address => new(kestrel.Features.GetRequiredFeature<IServerAddressesFeature>().Addresses.Single());

    /// <summary>The caller's thread is free at once.</summary>
    public static Task<BackendServer> StartAsync(BackendServerOptions options) => Task.Run(async () =>
    {
        var server = new BackendServer(options);
        try
        {
            await server.kestrel.StartAsync(new CallHandler(new Operations(server.database, options), options.Log), CancellationToken.None);
            return server;
        }
        catch
        {
            // A start that fails, for instance because the port is taken, would otherwise leave
            // the database open with nobody to close it.
            await server.DisposeAsync();
            throw;
        }
    });

    /// <summary>Lets running calls end.</summary>
    public async ValueTask DisposeAsync()
    {
        // After two seconds Kestrel stops waiting and aborts the connections that are left.
        using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(2));
        await kestrel.StopAsync(patience.Token);
        kestrel.Dispose();
        database.Dispose();
    }
}
