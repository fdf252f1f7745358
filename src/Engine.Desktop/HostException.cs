namespace Engine.Desktop;

/// <summary>The program cannot start here; the message tells the player why, in one line.</summary>
public sealed class HostException(string message) : Exception(message)
{
    /// <summary>What has happened is on the screen already.</summary>
    public bool IsSeen { get; init; }
}
