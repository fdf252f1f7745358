namespace Engine;

/// <summary>A file below assets/ that is being read.</summary>
public sealed class AssetFile(Assets assets, string key, string path, string place)
{
    /// <summary>For whatever the file refers to.</summary>
    public Assets Assets { get; } = assets;

    public string Key { get; } = key;

    /// <summary>Its path as the log names it, from the folder that holds assets/.</summary>
    public string Place { get; } = place;

    public Stream Open() => File.OpenRead(path);

    public string ReadText() => File.ReadAllText(path);

    public byte[] ReadBytes() => File.ReadAllBytes(path);

    /// <summary>Logs what is wrong with the file. Reading goes on with what is right.</summary>
    public void Report(int line, string fault) => Log.Error($"{Place}:{line}: {fault}");
}
