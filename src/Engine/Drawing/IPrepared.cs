namespace Engine;

/// <summary>A renderer that wants a call before anything of a picture is drawn.</summary>
internal interface IPrepared
{
    /// <param name="density">Pixels in one world unit.</param>
    void Prepare(float density);
}
