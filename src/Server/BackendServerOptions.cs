namespace MatchGame.Server;

/// <param name="DataFile">Everything that the server knows. Made when it is missing.</param>
public sealed record BackendServerOptions(string DataFile)
{
    /// <summary>0 takes a free one.</summary>
    public int Port { get; init; }

    /// <summary>The game that is served; callers name it.</summary>
    public string ProjectId { get; init; } = "matchgame";

    /// <summary>The level from which the season pass is offered.</summary>
    public int SeasonPassLevel { get; init; } = 8;

    /// <summary>Gives each new group an id of its own. The id also decides who its invented players are.</summary>
    public Func<string> NewGroup { get; init; } = User.NewId;

    public TimeProvider Time { get; init; } = TimeProvider.System;

    /// <summary>Receives what went wrong, on any thread.</summary>
    public Action<string> Log { get; init; } = Console.Error.WriteLine;
}
