namespace Levels;

/// <summary>Something that players get to know: an obstacle with all its kinds, or a way in which pieces move.</summary>
/// <param name="Lesson">The number of its words; null where levels have lessons of their own.</param>
internal sealed record Thing(string Name, string? Lesson = null);
