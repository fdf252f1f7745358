using UIFramework;

namespace MatchGame.Tests;

/// <summary>Keeps books of all that the player owns, from what the game says of each change. Nothing may change without a word.</summary>
internal sealed class Ledger
{
    private static readonly GameDataEnum[] counted =
    [
        GameDataEnum.CION, GameDataEnum.BOMB, GameDataEnum.CUBE, GameDataEnum.PLANES, GameDataEnum.HAMMER, GameDataEnum.HORIZ, GameDataEnum.VERT, GameDataEnum.DICE,
    ];

    private readonly Dictionary<GameDataEnum, int> owned = [];
    private readonly SortedDictionary<string, (int Times, long Sum)> accounts = [];
    private readonly HashSet<GameDataChangedData> now = [];
    private bool heard;

    /// <summary>What was said wrongly.</summary>
    public List<string> Faults { get; } = [];

    /// <summary>By whom and what, how often and how much.</summary>
    public IEnumerable<string> Statement => accounts.Select(static account => $"{account.Key,-60} {account.Value.Times,5} x {account.Value.Sum,8}");

    /// <summary>Call it before each step: a soft restart of the game forgets all who listen.</summary>
    public void Listen()
    {
        const string here = nameof(Ledger);
        heard = false;
        now.Clear();
        MessageCenter.SendMessage(here);
        if (heard) return;
        MessageCenter.AddMsgListener(here, _ => heard = true);
        MessageCenter.AddMsgListener(ProConst.MESSAGE_UPDATE_DATA_PROP, value => Write((GameDataChangedData)value!));
    }

    /// <summary>The program has died in the middle of a step: the record says how far it came.</summary>
    public void Reopen() => owned.Clear();

    /// <summary>Compares the books with what is there.</summary>
    public void Check()
    {
        foreach (var kind in counted)
        {
            int now = GameData.GetInstance().GetData(kind);
            if (owned.TryGetValue(kind, out int known) && known != now) Faults.Add($"{known} {kind} became {now} without a word");
            owned[kind] = now;
        }
    }

    private void Write(GameDataChangedData change)
    {
        string account = $"{change.Enum} {(change.Num < 0 ? "spent" : "gained")} by {change.Change_reason}";
        var (times, sum) = accounts.GetValueOrDefault(account);
        accounts[account] = (times + 1, sum + change.Num);
        if (owned.TryGetValue(change.Enum, out int known))
        {
            if (known != change.OldNum) Faults.Add($"{known} {change.Enum} had become {change.OldNum} without a word before {change}");
            owned[change.Enum] = change.OldNum + change.Num;
        }
        if (change.Num > 0 && !now.Add(change with { OldNum = 0 })) Faults.Add($"the same twice at the same moment: {change}");
    }
}
