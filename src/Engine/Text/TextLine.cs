namespace Engine;

/// <summary>A line of a laid-out text.</summary>
/// <param name="First">Index of its first character among the laid-out ones.</param>
/// <param name="Baseline">Below the text's upper edge.</param>
/// <param name="X">Where its first character begins, in the coordinates of the text's object.</param>
public readonly record struct TextLine(int First, int Count, float X, float Width, float Baseline);
