using System.Globalization;
using System.Text;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Somebody's name: golden while the paid season pass runs, then plain again by itself.</summary>
public sealed class NameItem : BaseItem
{
    /// <summary>The colour of a golden name, whatever it lies on.</summary>
    public static readonly Color Golden = Color.Parse("#fdd600");

    private const int Longest = 15;

    private static readonly Color goldenEdge = Color.Parse("#4a1c08");

    private int _TimeId = -1;
    private Color edge;

    /// <summary>Lies under the name while it is golden, where the usual ground is light.</summary>
    public Image? _GoldenGround;

    /// <summary>The player's, and others'.</summary>
    public Sprite[] _GoldenGroundSpr = [];

    private static TimeMgr Clock => TimeMgr.GetInstance();

    private Text Text => field ??= Get<Text>()!;

    private bool IsGolden => Text.Material is not null;

    /// <summary>The player.</summary>
    public void Init(Color color32, Color vipColor32)
    {
        var vip = DataMgr.GetObjectData<VipServicesDate>(ProConst.DATA_VIP);
        Show(Account.GetUserNickName(base64DeCode: true), vip is { vip: true } ? vip.endDateTime : default, color32, vipColor32, () => Init(color32, vipColor32), look: 0);
        ReceiveMessage(ProConst.MESSAGE_NAME_UPDATE, ShowName);
    }

    /// <summary>What another player may have written, as one short line without anything that can't be seen.</summary>
    public static string Plain(string name) =>
        string.Concat(name.EnumerateRunes().Where(static letter => !Rune.IsControl(letter) && Rune.GetUnicodeCategory(letter) != UnicodeCategory.Format).Take(Longest));

    /// <summary>Another player.</summary>
    /// <param name="vip">The end of that player's paid season pass.</param>
    public void Init(string name, DateTime vip, Color color32, Color vipColor32) => Show(Plain(name), vip, color32, vipColor32, () => Init(name, vip, color32, vipColor32), look: 1);

    protected override void OnCreate() => edge = Text.EdgeColor;

    protected override void OnDestroy()
    {
        Clock.ClearTimer(_TimeId);
        base.OnDestroy();
    }

    private void Show(string name, DateTime vip, Color color, Color vipColor, Action again, int look)
    {
        RemoveMessage(ProConst.MESSAGE_NAME_UPDATE, ShowName);
        Clock.ClearTimer(_TimeId);
        Text.Tags = false; // players write what they like
        Text.EdgeColor = edge;
        bool golden = Clock.GetTimeLeft(vip) > TimeSpan.Zero;
        if (_GoldenGround is not null)
        {
            _GoldenGround.Object.SetActive(golden);
            _GoldenGround.Sprite = _GoldenGroundSpr[look];
        }
        if (golden)
        {
            Object.GetOrAdd<GoldName>().SetText(name);
            Text.Color = vipColor;
            Text.EdgeColor = goldenEdge; // gold is lost on light ground
            Clock.WaitUntil(ref _TimeId, vip, again);
        }
        else
        {
            Text.Material = null;
            Text.Content = name;
            Text.Color = color;
        }
    }

    private void ShowName(object? value)
    {
        string name = Account.GetUserNickName(base64DeCode: true);
        if (Get<GoldName>() is { } gold && IsGolden) gold.SetText(name);
        else Text.Content = name;
    }
}
