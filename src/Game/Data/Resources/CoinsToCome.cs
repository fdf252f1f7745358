using Engine;

namespace MatchGame;

/// <summary>
/// Coins that the player has already but hasn't seen arrive: their present waits, is shown or flies. Counters leave them out, at the longest
/// until the home screen is free: whoever was to show them may have been closed, slept through or killed with the program.
/// </summary>
public sealed class CoinsToCome
{
    public int Num { get; private set; }

    public static CoinsToCome GetInstance() => Scene.Current.Singleton<CoinsToCome>();

    public static int In(IEnumerable<GiftItemType> items) => items.Where(static item => item.typeID == GameDataEnum.CION).Sum(static item => item.num);

    /// <summary>They were given without a word: an animation will show them.</summary>
    public void Add(int coins) => Num += coins;

    /// <summary>So many are on the screen now. Counters that were told of them too early step back.</summary>
    public void Show(int coins)
    {
        Num = Math.Max(Num, coins);
        foreach (var counter in Scene.Current.FindByTag(CionColumn.Tag)) counter.Get<CionColumn>()?.Await();
    }

    public void Arrive(int coins) => Num = Math.Max(0, Num - coins);

    /// <summary>Nothing will show them any more: counters have them now.</summary>
    public void Forget()
    {
        if (Num == 0) return;
        Num = 0;
        GameData.GetInstance().UpdatMessage(GameDataEnum.CION);
    }
}
