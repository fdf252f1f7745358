namespace Levels.Playing;

/// <summary>The board broke one of its promises.</summary>
internal sealed class PlayFault(string message) : Exception(message);
