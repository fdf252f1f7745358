namespace UIFramework;

/// <summary>A record of a <see cref="ScrollView"/>.</summary>
/// <param name="InstantiateName">The pool that its view comes from.</param>
/// <param name="obj">What the view shows.</param>
public sealed record ScrollItemData(string InstantiateName, object? obj);
