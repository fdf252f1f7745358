namespace Engine;

/// <param name="Area">In pixels of the texture.</param>
/// <param name="Place">Where that area lies about the pen, for a letter of size 1, y up.</param>
internal sealed record SheetGlyph(Texture Texture, Rect Area, Rect Place);
