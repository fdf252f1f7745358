namespace Engine.Tests;

/// <summary>A folder of assets that lives as long as the test.</summary>
public sealed class AssetFixture : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("assets").FullName;

    public void Write(string file, string text)
    {
        string path = Path.Combine(folder, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    public Assets Assets() => new(new AssetFolder(folder));

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
