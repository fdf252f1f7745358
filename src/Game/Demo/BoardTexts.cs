namespace MatchGame;

/// <summary>The texts that the board asks its host for, in English.</summary>
internal static class BoardTexts
{
    private static readonly Dictionary<int, string> texts = new()
    {
        [171] = "Goal",
        [172] = "Moves",
        [512] = "Hammer",
        [514] = "Cannon",
        [516] = "Brush",
        [518] = "Dice",
        [532] = "Smashes whatever you tap.",
        [534] = "Clears the whole row that you tap.",
        [536] = "Clears the whole column that you tap.",
        [538] = "Shuffles all pieces on the board.",
        [539] = "Free",
        [541] = "Tap to continue",
    };

    /// <summary>The number itself where there is no text.</summary>
    public static string Find(int id) => texts.GetValueOrDefault(id) ?? id.ToString();
}
