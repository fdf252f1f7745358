namespace MatchGame;

/// <summary>A file in a bundle: its place below the folder the bundle is unpacked into, its CRC32 and its size.</summary>
public sealed record FileInfo(string name, string? hash, long length);
