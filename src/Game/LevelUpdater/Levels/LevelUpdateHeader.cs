namespace MatchGame;

/// <summary>A version of the level content as the server lists it, with the checksum and size of its bundle.</summary>
public sealed class LevelUpdateHeader
{
    public string version { get; set; } = "";

    public string hash { get; set; } = "";

    public long length { get; set; }
}
