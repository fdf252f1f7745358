using System.Text.Json;

namespace MatchGame;

/// <summary>What the server wants a feature to do.</summary>
/// <param name="_id">The feature's, under which it waits.</param>
/// <param name="content">For the feature alone to understand.</param>
public sealed record StrategyInfoDate(string? _id, JsonElement content)
{
    /// <summary>A text as it is, everything else as JSON.</summary>
    public string Text => content.ValueKind switch
    {
        JsonValueKind.Undefined or JsonValueKind.Null => "",
        JsonValueKind.String => content.GetString()!,
        _ => content.GetRawText(),
    };
}
