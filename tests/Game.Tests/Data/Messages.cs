using UIFramework;

namespace MatchGame.Tests;

/// <summary>Writes down which messages are sent, with what they carry.</summary>
internal sealed class Messages : List<string>
{
    public Messages(params string[] types)
    {
        foreach (string type in types) MessageCenter.AddMsgListener(type, value => Add($"{type}: {value}"));
    }
}
