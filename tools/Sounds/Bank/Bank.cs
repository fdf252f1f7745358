namespace Sounds;

/// <summary>All recipes.</summary>
static class Bank
{
    static readonly Effect[] Board = [.. BoardSounds.All, .. ObstacleSounds.All];

    public static readonly Effect[] Effects = [.. Board, .. InterfaceSounds.All, .. CareSounds.All];

    /// <summary>Sounds that the board's table must use. Forms name theirs themselves.</summary>
    public static IEnumerable<string> BoardNames => Board.Select(effect => effect.Name);

    public static IEnumerable<string> Names => [.. Effects.Select(effect => effect.Name), .. Pieces.All.Select(piece => piece.Name)];
}
