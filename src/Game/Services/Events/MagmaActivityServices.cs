namespace MatchGame;

/// <summary>The climb over the lava.</summary>
public sealed class MagmaActivityServices
{
    private readonly MagmaActivityData _MagmaActivityData = new();

    public void Init() { }

    public bool IsOpen() => false;

    public void Open() { }

    public MagmaActivityData GetMagmaActivityData() => _MagmaActivityData;

    /// <summary>As it stood when the level was entered.</summary>
    public MagmaActivityData GetOldMagmaActivityData() => _MagmaActivityData;
}
