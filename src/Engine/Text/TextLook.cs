namespace Engine;

public enum TextLook
{
    /// <summary>The letters of the font in one colour.</summary>
    Plain,

    /// <summary>Fat round letters with a dark edge that is heavier below, for headlines, numbers and buttons.</summary>
    Headline,
}
