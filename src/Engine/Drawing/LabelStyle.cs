namespace Engine;

/// <summary>How a label over the picture is written. Sizes are pixels of the game's screen.</summary>
/// <param name="Border">Free room at every side.</param>
public readonly record struct LabelStyle(float FontSize, bool Bold = false, bool Italic = false, float Border = 0);
