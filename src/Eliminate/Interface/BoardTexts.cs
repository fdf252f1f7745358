using Engine;

namespace EliminateModule;

/// <summary>The board's own texts, for a host without a language table: <c>texts/board.en</c>, a row for each with its number.</summary>
public sealed class BoardTexts(Assets assets, string language = "en")
{
    private readonly Dictionary<int, string> texts = (assets.Load<string>($"texts/board.{language}") ?? "")
        .Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Skip(1)
        .Select(row => row.Split(',', 2)).ToDictionary(row => int.Parse(row[0]), row => row[1]);

    /// <summary>The number itself where there is no text.</summary>
    public string Find(int id) => texts.GetValueOrDefault(id) ?? id.ToString();
}
