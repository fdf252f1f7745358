/*
 * Writes a reward's amount into a cell in the form its kind calls for: coins as a number, counted
 * things as X3, times as h, m or s. MeasureOf sorts the kind, and both SetUp and Write go by its
 * answer. The shop and beginner pack methods write straight to one text; the others go through
 * SetUp, which first chooses the text or badge to show and then calls Write. Nothing is kept
 * between calls.
 */
using Engine;
using MatchGame;

namespace UIFramework;

/// <summary>How much of something a player gets. Each kind of cell has its own habits.</summary>
public static partial class Unit
{
    private enum Measure { None, Coins, Count, Unlimited, DoubleTime }

    public static void ShopItemUnit(Text text, GameDataEnum gameDataEnum, int num) =>
        Write(text, gameDataEnum, num, beforeCoins: "X");

    public static void BeginnerPackItemUnit(Text text, GameDataEnum gameDataEnum, int num) =>
        Write(text, gameDataEnum, num);

    /// <param name="limitless">The badge of what is unlimited for a time.</param>
    /// <param name="banner">Stand behind times, and here behind coins.</param>
    public static void CollegeItemUnit(Text text, SceneObject limitless, Text limitlessText, GameDataEnum gameDataEnum, int num, IEnumerable<SceneObject>? banner = null) =>
        SetUp(text, text, text, limitless, limitlessText, gameDataEnum, num, banner, coinsHaveBanner: true);

    public static void RacingItemUnit(Text text, SceneObject limitless, Text limitlessText, GameDataEnum gameDataEnum, int num, IEnumerable<SceneObject>? banner = null) =>
        SetUp(text, text, text, limitless, limitlessText, gameDataEnum, num, banner, coinsHaveBanner: false);

    /// <param name="text2">For what is counted.</param>
    public static void PassCheckItemUnit(Text text, Text text2, SceneObject limitless, Text limitlessText, GameDataEnum gameDataEnum, int num, IEnumerable<SceneObject>? banner = null) =>
        SetUp(text, text2, text, limitless, limitlessText, gameDataEnum, num, banner, coinsHaveBanner: false);

    /// <param name="noInfinite">For coins.</param>
    public static void RegimentalWarfareItemUnit(Text text, Text noInfinite, SceneObject limitless, Text limitlessText, GameDataEnum gameDataEnum, int num, IEnumerable<SceneObject>? banner = null)
    {
        // Coins have a text of their own here, while counts and times share the other.
        SetUp(noInfinite, text, text, limitless, limitlessText, gameDataEnum, num, banner, coinsHaveBanner: true);
        // SetUp has just hidden these two for coins; they carry the same amount all the same.
        if (gameDataEnum == GameDataEnum.CION) text.Content = limitlessText.Content = noInfinite.Content;
    }

    /// <summary>Shows the one text that the kind of thing needs, or the badge. What is never shown leaves the cell as it is.</summary>
    private static void SetUp(Text coins, Text count, Text time, SceneObject limitless, Text limitlessText, GameDataEnum kind, int num, IEnumerable<SceneObject>? banner, bool coinsHaveBanner)
    {
        var measure = MeasureOf(kind);
        if (measure == Measure.None) return;
        bool behind = measure switch { Measure.Coins => coinsHaveBanner, Measure.Count => false, _ => true };
        foreach (var item in banner ?? []) item.SetActive(behind);
        // Null stands for unlimited, which has no text of its own: the badge comes on and its
        // label takes the time. UNLIMITEDLIFE with 1800 hides the three texts and writes 30m on
        // the badge.
        var shown = measure switch { Measure.Coins => coins, Measure.Count => count, Measure.DoubleTime => time, _ => null };
        // Callers may pass one text for several roles; comparing with the chosen text, and not
        // with the role, keeps it from being switched off again.
        foreach (var text in (Text[])[coins, count, time]) text.Object.SetActive(text == shown);
        limitless.SetActive(shown is null);
        Write(shown ?? limitlessText, kind, num);
    }

    private static void Write(Text text, GameDataEnum kind, int num, string beforeCoins = "")
    {
        switch (MeasureOf(kind))
        {
            case Measure.Coins:
                text.Content = $"{beforeCoins}{num}";
                break;
            case Measure.Count:
                text.Content = $"X{num}";
                break;
            case Measure.Unlimited or Measure.DoubleTime:
                var time = TimeSpan.FromSeconds(num);
                // Only the largest unit is written, rounded down: 5400 gives 1h, and 90000 gives
                // 25h, since TotalHours runs on past a day. Zero or less matches no branch and
                // leaves the old content.
                if (time.TotalHours >= 1) text.Content = $"{(int)time.TotalHours}h";
                else if (time.Minutes >= 1) text.Content = $"{time.Minutes}m";
                else if (time.Seconds >= 1) text.Content = $"{time.Seconds}s";
                break;
        }
    }

    /// <summary>
    /// A kind above COLLECT_DOUBLE is None until an earlier arm names it or the bound moves; one
    /// added in between falls to Count.
    /// </summary>
    private static Measure MeasureOf(GameDataEnum kind) => kind switch
    {
        GameDataEnum.CION => Measure.Coins,
        GameDataEnum.UNLIMITEDLIFE or GameDataEnum.UNLIMITEDBOMB or GameDataEnum.UNLIMITEDCUBE or GameDataEnum.UNLIMITEDPLANES => Measure.Unlimited,
        GameDataEnum.COLLECT_DOUBLE => Measure.DoubleTime,
        GameDataEnum.NORMAL or GameDataEnum.LINE or < GameDataEnum.NORMAL or > GameDataEnum.COLLECT_DOUBLE => Measure.None,
        _ => Measure.Count,
    };
}
