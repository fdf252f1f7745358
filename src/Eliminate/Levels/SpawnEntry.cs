namespace EliminateModule;

/// <summary>One type that a spawner may bring.</summary>
/// <param name="Type">The type; an ice cover comes over the new piece.</param>
/// <param name="Rate">Its weight.</param>
/// <param name="AtLeast">It comes at once while fewer stand on the page.</param>
/// <param name="AtMost">It doesn't come while as many stand on the page.</param>
/// <param name="AsNeeded">It comes only while the targets need more than stand on the page.</param>
public readonly record struct SpawnEntry(EliminateItemType Type, int Rate, int AtLeast = -1, int AtMost = -1, bool AsNeeded = false);
