namespace Levels;

/// <summary>Something that players get to know: an obstacle with all its kinds, or a way in which pieces move.</summary>
/// <param name="From">The level where it is shown first.</param>
/// <param name="Lesson">The number of its words; null where levels have lessons of their own.</param>
internal sealed record Thing(string Name, int From, string? Lesson = null);
