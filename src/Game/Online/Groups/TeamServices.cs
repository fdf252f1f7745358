using System.Text.RegularExpressions;

namespace MatchGame;

/// <summary>What players may call themselves and their teams.</summary>
public sealed partial class TeamServices
{
    /// <summary>Latin letters, digits and spaces only, at least one.</summary>
    public bool IsEnterRegex(string text) => Allowed().IsMatch(text);

    /// <summary>Both bounds count as allowed.</summary>
    public bool IsEnterLength(string text, int min, int max) => text.Length >= min && text.Length <= max;

    // A $ would let a line break pass.
    [GeneratedRegex(@"^[A-Za-z0-9 ]+\z")]
    private static partial Regex Allowed();
}
