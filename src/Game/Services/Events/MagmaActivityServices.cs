namespace MatchGame;

/// <summary>The climb over the lava.</summary>
public sealed class MagmaActivityServices
{
    public void Init() { }
}
