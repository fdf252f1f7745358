namespace MatchGame;

/// <summary>Somebody else on the volcano: a picture and its frame, both by name.</summary>
public readonly record struct MagmaActivityHaed(string sprite, string headRect);
