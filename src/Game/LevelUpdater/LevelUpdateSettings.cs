namespace MatchGame;

/// <summary>Where new levels come from.</summary>
/// <param name="downloadURL">Empty: there are none to ask for.</param>
/// <param name="urlAppendChannel">The server keeps a folder for each store.</param>
public sealed record LevelUpdateSettings(string downloadURL, bool urlAppendVersion, bool urlAppendChannel);
