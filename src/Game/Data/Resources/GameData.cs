using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The player's coins, lives and boosters. What changes here is saved when the call returns, and everybody hears of it.</summary>
public sealed partial class GameData
{
    private static readonly Dictionary<GameDataEnum, (string Key, string Message)> counts = new()
    {
        [GameDataEnum.CION] = (ProConst.GAME_DATA_GOLD, ProConst.MESSAGE_UPDATE_DATA_GOLD),
        [GameDataEnum.BOMB] = (ProConst.DATA_LEVEL_FRONT_1, ProConst.MESSAGE_UPDATE_DATA_LEVEL_FRONT_1),
        [GameDataEnum.CUBE] = (ProConst.DATA_LEVEL_FRONT_2, ProConst.MESSAGE_UPDATE_DATA_LEVEL_FRONT_2),
        [GameDataEnum.PLANES] = (ProConst.DATA_LEVEL_FRONT_3, ProConst.MESSAGE_UPDATE_DATA_LEVEL_FRONT_3),
        [GameDataEnum.HAMMER] = (ProConst.DATA_LEVEL_HAMMER, ProConst.MESSAGE_UPDATE_DATA_HAMMER),
        [GameDataEnum.HORIZ] = (ProConst.DATA_LEVEL_HORIZ, ProConst.MESSAGE_UPDATE_DATA_HORIZ),
        [GameDataEnum.VERT] = (ProConst.DATA_LEVEL_VERT, ProConst.MESSAGE_UPDATE_DATA_VERT),
        [GameDataEnum.DICE] = (ProConst.DATA_LEVEL_DICE, ProConst.MESSAGE_UPDATE_DATA_DICE),
    };

    /// <summary>There is more or less of that kind. For who begins once a run: a soft restart ends all subscriptions to messages.</summary>
    public event Action<GameDataEnum>? Changed;

    public static GameData GetInstance() => Scene.Current.Singleton<GameData>();

    /// <summary>Adds, or spends what is negative. False, and nothing happens, when the player doesn't have as much.</summary>
    /// <param name="sendMessage">False when an animation will bring the news as the things arrive: see <see cref="Arrive"/>.</param>
    public bool AddData(GameDataEnum kind, int num, string change_reason, bool sendMessage = true)
    {
        if (counts.TryGetValue(kind, out var count)) return AddCount(kind, count.Key, num, change_reason, sendMessage);
        if (kind == GameDataEnum.UNLIMITEDLIFE || ends.ContainsKey(kind))
        {
            if (num < 0) return false;
            AddTime(kind, num);
        }
        switch (kind)
        {
            case GameDataEnum.LIFE:
                return AddLives(num, change_reason, sendMessage);
            case GameDataEnum.REMOVEADS:
                if (DataMgr.GetObjectData<bool>(ProConst.DATA_REMOVE_ADS)) return false;
                DataMgr.SaveObjectData(ProConst.DATA_REMOVE_ADS, true);
                if (sendMessage) MessageCenter.SendMessage(ProConst.MESSAGE_UPDATE_REMOVE_ADS, true);
                break;
        }
        if (sendMessage) UpdatMessage(kind);
        else Await(kind, num);
        Announce(kind, num, 0, change_reason);
        return true;
    }

    /// <summary>The count, or the whole seconds left. Lives stand in their record.</summary>
    public int GetData(GameDataEnum kind)
    {
        if (counts.TryGetValue(kind, out var count)) return DataMgr.GetObjectData<int>(count.Key);
        if (ends.TryGetValue(kind, out var end)) return UnlimitedProps.GetTimeLeft(end.Key);
        return kind == GameDataEnum.REMOVEADS && DataMgr.GetObjectData<bool>(ProConst.DATA_REMOVE_ADS) ? 1 : 0;
    }

    public T? GetData<T>(GameDataEnum kind) where T : new() =>
        kind is GameDataEnum.LIFE or GameDataEnum.UNLIMITEDLIFE ? DataMgr.GetObjectData(ProConst.GAME_DATA_Life, new T()) : default;

    /// <summary>Tells again what the player has of it now. Time that waited for this begins.</summary>
    public void UpdatMessage(GameDataEnum kind)
    {
        BeginTime(kind);
        if (counts.TryGetValue(kind, out var count)) MessageCenter.SendMessage(count.Message, GetData(kind));
        else if (ends.TryGetValue(kind, out var end) && end.Message is not null) MessageCenter.SendMessage(end.Message, DataMgr.GetObjectData<DateTime>(end.Key));
        else if (kind == GameDataEnum.LIFE) MessageCenter.SendMessage(ProConst.MESSAGE_UPDATE_DATA_LIFE, Lives.num);
        else if (kind == GameDataEnum.UNLIMITEDLIFE) MessageCenter.SendMessage(ProConst.MESSAGE_UPDATE_DATA_LIFE_UNLIMITRD);
    }

    private static LifeData Lives => DataMgr.GetObjectData(ProConst.GAME_DATA_Life, new LifeData())!;

    private bool AddCount(GameDataEnum kind, string key, int num, string reason, bool sendMessage)
    {
        int old = DataMgr.GetObjectData<int>(key);
        if (old + num < 0) return false;
        if (kind == GameDataEnum.CION && num < 0) MessageCenter.SendMessage(ProConst.MESSAGE_UPDATE_COIN_CONSUMPTION, num);
        DataMgr.SaveObjectData(key, old + num);
        if (sendMessage) MessageCenter.SendMessage(counts[kind].Message, old + num);
        else if (num > 0) Await(kind, num);
        Announce(kind, num, old, reason);
        return true;
    }

    private bool AddLives(int num, string reason, bool sendMessage)
    {
        // The first levels are free: nobody runs out of lives while learning.
        if (ServiceMgr.Get<AllLevelData>().CurrentMaxLevel <= CommonTable.Consume("MandatoryGame")) return true;
        var lives = Lives;
        int old = lives.num;
        if (old + num < 0) return false;
        // Whoever spends the first of a full set starts the clock for the next one, in the same write.
        using var together = DataMgr.Together();
        lives.num = Math.Min(old + num, ServiceMgr.Get<LifeServices>().m_MaxLife);
        DataMgr.SaveObjectData(ProConst.GAME_DATA_Life, lives);
        // The change, not the count: a set that was full is known by it.
        if (sendMessage) MessageCenter.SendMessage(ProConst.MESSAGE_UPDATE_DATA_LIFE, num);
        else if (lives.num > old) Await(GameDataEnum.LIFE, lives.num - old);
        Announce(GameDataEnum.LIFE, num, old, reason);
        return true;
    }

    private void Announce(GameDataEnum kind, int num, int old, string reason)
    {
        if (num == 0) return;
        Changed?.Invoke(kind);
        MessageCenter.SendMessage(ProConst.MESSAGE_UPDATE_DATA_PROP, new GameDataChangedData(kind, num, old, reason));
    }
}
