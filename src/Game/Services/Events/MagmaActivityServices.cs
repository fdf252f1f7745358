using System.Globalization;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>
/// The climb on the volcano. Every day a hundred set out; each new level won takes the player up one rock, and a lost one throws them off.
/// Whoever is on the top rock shares the pot. The others are invented.
/// </summary>
public sealed class MagmaActivityServices
{
    public const int Top = 7, Climbers = 100, Pot = 10000;

    private const int Faces = 50, Pictures = 8, Neighbours = 4;

    private static readonly TimeSpan Day = TimeSpan.FromDays(1);

    /// <summary>Nobody is sent up who couldn't be at the top before the day ends.</summary>
    private static readonly TimeSpan ShortestClimb = TimeSpan.FromHours(2);

    private readonly EndedEvent<MagmaActivityData> ended = new(ProConst.DATA_MAGMA, static climb => climb.EndDateTime, Day);
    private MagmaActivityData _MagmaActivityData = new(), _oldMagmaActivityData = new();
    private int _TimerID = -1;

    private static TimeMgr Clock => TimeMgr.GetInstance();

    private static DateTime Now => Clock.GetUtcDateTime();

    /// <summary>Every day ends at the same time; at that very moment the next one has begun.</summary>
    private static DateTime EndOfDay
    {
        get
        {
            var end = Now.Date.AddSeconds(Number("startEndTime"));
            return end > Now ? end : end.AddDays(1);
        }
    }

    private static int CurrentMaxLevel => ServiceMgr.Get<AllLevelData>().CurrentMaxLevel;

    private MagmaActivityData Data => _MagmaActivityData;

    /// <summary>There are levels enough for the whole way up. New ones may come at any time.</summary>
    private static bool LeadsToTop => EventLevel.IsReached(Number("startLevel"), Top);

    /// <summary>What the player sees of it: who isn't on the way is offered no climb that would end where the levels do.</summary>
    public MagmaActivityEnum State => Data.magmaActivityEnum == MagmaActivityEnum.Open || LeadsToTop ? Data.magmaActivityEnum : MagmaActivityEnum.None;

    /// <summary>When a climb is offered again after a fall; long ago if there is none to wait for.</summary>
    public DateTime Next => LeadsToTop ? Data.CDDateTime : default;

    /// <summary>What each of those at the top gets.</summary>
    public int Share => Data.Falling.Count > Top && Data.Falling[Top] > 0 ? Pot / Data.Falling[Top] : 0;

    /// <summary>The player was thrown off and hasn't been told yet: the game was closed in the level.</summary>
    public bool FellUnseen => Data is { magmaActivityEnum: not MagmaActivityEnum.Open, magmaActivityVictoryOrFailEnum: MagmaActivityVictoryOrFailEnum.Fail };

    /// <summary>The player has come up some rocks, and falls unless the running level is won.</summary>
    public bool CanFall => Data is { magmaActivityEnum: MagmaActivityEnum.Open, magmaActivityVictoryOrFailEnum: MagmaActivityVictoryOrFailEnum.Fail, level: > 0 };

    /// <summary>The climb is won, and ends when the player has seen it. The share was paid with the last win.</summary>
    public bool IsAtTop => Data.magmaActivityEnum == MagmaActivityEnum.Open && Data.level >= Top;

    public void Init()
    {
        _MagmaActivityData = DataMgr.GetObjectData<MagmaActivityData>(ProConst.DATA_MAGMA) ?? new MagmaActivityData();
        _oldMagmaActivityData = new MagmaActivityData();
        MessageCenter.AddMsgListener(ProConst.MESSAGE_UPDATE_VICTORY, MessageUpdateVictory);
        MessageCenter.AddMsgListener(ProConst.MESSAGE_UPDATE_FAIL, MessageUpdateFail);
        MessageCenter.AddMsgListener(ProConst.MESSAGE_UPDATE_ENTER_GAME, EnterGame);
        MessageCenter.AddMsgListener(ProConst.MESSAGE_LEVEL_SAFE, _ => StayUp());
        MessageCenter.AddMsgListener(ProConst.MESSAGE_TIME_CORRECTED, _ => OnTime());
        if (Data is { magmaActivityEnum: MagmaActivityEnum.Open, magmaActivityVictoryOrFailEnum: MagmaActivityVictoryOrFailEnum.Fail })
        {
            EnterCD(); // the player never came back from the level
        }
        else if (Data.magmaActivityVictoryOrFailEnum == MagmaActivityVictoryOrFailEnum.Victory)
        {
            Data.magmaActivityVictoryOrFailEnum = MagmaActivityVictoryOrFailEnum.None;
            Changed();
        }
        OnTime();
    }

    /// <summary>Whether a climb may be offered: one a day, and another after each fall.</summary>
    public bool IsOpen()
    {
        if (!LeadsToTop) return false;
        if (Data.magmaActivityEnum == MagmaActivityEnum.Fail) return Clock.GetTimeLeft(Data.CDDateTime, Pause) == TimeSpan.Zero;
        return (Data.magmaActivityEnum == MagmaActivityEnum.None || IsAtTop) && !Clock.LiesAhead(Data.EndDateTime, Day) && EndOfDay - Now >= ShortestClimb;
    }

    /// <summary>Offers a climb, which the player may join.</summary>
    public void Open()
    {
        Data.magmaActivityEnum = MagmaActivityEnum.Join;
        Data.EndDateTime = EndOfDay;
        Data.CDDateTime = default;
        Data.Falling = FallingNumberOfPeople();
        Changed();
        OnTime();
    }

    /// <summary>The player sets out.</summary>
    public void Join()
    {
        Tracker.This.TrackEvent(ProConst.EXPLORATION_START, $"{CurrentMaxLevel}");
        (Data.magmaActivityEnum, Data.level, Data.magmaActivityVictoryOrFailEnum) = (MagmaActivityEnum.Open, 0, MagmaActivityVictoryOrFailEnum.None);
        Data.magmaActivityHaed = Crowd();
        Changed();
    }

    /// <summary>Draws how many are left at each rock: all at the first, few at the top. Most fall early.</summary>
    public static List<int> FallingNumberOfPeople()
    {
        var random = Scene.Current.Random;
        var rows = ExcelMgr.GetInstance().GetList<Tables.MagmaActivity.Sheet3>() ?? [];
        int finish = int.Parse(rows.ElementAt(WeightedDraw.Next(rows.Select(static row => row.weight)) - 1).id, CultureInfo.InvariantCulture);
        float others = Math.Max(Climbers - finish, 0), part = 0;
        int left = finish;
        List<int> falling = [finish];
        // From the top down. Two rocks together always cost the same part.
        for (int i = 1; i < Top; i++)
        {
            part = i switch { 1 or 3 => random.Between(0.07f, 0.1f), 5 => random.Between(0.15f, 0.2f), 6 => 0.25f - part, _ => 0.15f - part };
            falling.Insert(0, left += (int)(part * others));
        }
        falling.Insert(0, Climbers);
        Log.Info($" 岩浆掉落人数  {string.Join(' ', falling)} ");
        return falling;
    }

    /// <summary>Nobody looks like the player, nor like those who stand next to them.</summary>
    private static List<MagmaActivityHaed> Crowd()
    {
        string own = ServiceMgr.Get<HeadServices>().GetName();
        List<MagmaActivityHaed> crowd = [];
        while (crowd.Count < Faces)
        {
            var next = RandomHead();
            if (next.sprite != own && !crowd.TakeLast(Neighbours).Any(other => other.sprite == next.sprite)) crowd.Add(next);
        }
        return crowd;
    }

    public static MagmaActivityHaed RandomHead()
    {
        var random = Scene.Current.Random;
        return new($"head{random.Between(1, Pictures + 1)}", random.Between(0, 100) <= 20 ? "headRect2" : "headRect1");
    }

    /// <summary>For reading only.</summary>
    public MagmaActivityData GetMagmaActivityData() => _MagmaActivityData;

    /// <summary>As it stood when the level was entered. A fall is shown from there.</summary>
    public MagmaActivityData GetOldMagmaActivityData() => _oldMagmaActivityData;

    public void End() => Leave(MagmaActivityEnum.None, MagmaActivityVictoryOrFailEnum.None);

    /// <summary>The player is told of the fall now.</summary>
    public void SeeFall()
    {
        Data.magmaActivityVictoryOrFailEnum = MagmaActivityVictoryOrFailEnum.None;
        Save();
    }

    private static int Number(string id) => ExcelMgr.GetInstance().Get<Tables.MagmaActivity.common>(id)?.Num ?? 0;

    private static TimeSpan Pause => TimeSpan.FromSeconds(Number("cd"));

    /// <param name="value">Whether it is a new level: only those count.</param>
    private void EnterGame(object? value)
    {
        if (IsAtTop) End(); // the form that ends a won climb was never seen to its end
        if (value is not bool isNew)
        {
            Data.magmaActivityVictoryOrFailEnum = MagmaActivityVictoryOrFailEnum.None;
        }
        else if (isNew && Data.magmaActivityEnum == MagmaActivityEnum.Open)
        {
            Data.magmaActivityVictoryOrFailEnum = MagmaActivityVictoryOrFailEnum.Fail; // until it is won
            _oldMagmaActivityData = Data with { Falling = [.. Data.Falling], magmaActivityHaed = [.. Data.magmaActivityHaed] };
        }
        else if (isNew)
        {
            _oldMagmaActivityData.magmaActivityEnum = MagmaActivityEnum.None;
        }
        Save();
    }

    /// <summary>Whoever leaves from now on hasn't lost.</summary>
    private void StayUp()
    {
        Data.magmaActivityVictoryOrFailEnum = MagmaActivityVictoryOrFailEnum.None;
        Save();
    }

    private void MessageUpdateVictory(object? value)
    {
        if (value is not EliminateData won || Data.magmaActivityEnum != MagmaActivityEnum.Open) return;
        if (won.ClearanceNewLevel)
        {
            using var together = DataMgr.Together();
            Data.magmaActivityVictoryOrFailEnum = MagmaActivityVictoryOrFailEnum.Victory;
            if (++Data.level == Top && Share > 0) GameData.GetInstance().AddData(GameDataEnum.CION, Share, "MagmaActivity", sendMessage: false);
            Changed();
            return;
        }
        Data.magmaActivityVictoryOrFailEnum = MagmaActivityVictoryOrFailEnum.None;
        Changed();
    }

    private void MessageUpdateFail(object? value)
    {
        if (Data.magmaActivityEnum != MagmaActivityEnum.Open) return;
        if (value is EliminateFailData { ClearanceNewLevel: true })
        {
            EnterCD();
        }
        else if (value is bool)
        {
            // A board that no mixing helps is nobody's fault: the next start must not count it either.
            Data.magmaActivityVictoryOrFailEnum = MagmaActivityVictoryOrFailEnum.None;
            Save();
        }
    }

    /// <summary>A fall: the player waits for the next climb. When the day has no time for one, it is the next day's.</summary>
    private void EnterCD()
    {
        bool today = Pause + ShortestClimb <= Clock.GetTimeLeft(Data.EndDateTime, EndOfDay - Now);
        Data.CDDateTime = today ? Now + Pause : Data.EndDateTime;
        Leave(today ? MagmaActivityEnum.Fail : MagmaActivityEnum.None, MagmaActivityVictoryOrFailEnum.Fail);
        OnTime();
    }

    private void Leave(MagmaActivityEnum next, MagmaActivityVictoryOrFailEnum untold)
    {
        Tracker.This.TrackEvent(ProConst.EXPLORATION_FINISH, $"{CurrentMaxLevel}", $"{Data.level}");
        (Data.magmaActivityEnum, Data.level, Data.magmaActivityVictoryOrFailEnum) = (next, 0, untold);
        Changed();
    }

    /// <summary>Waits for the end of the day, or of the pause after a fall.</summary>
    private void OnTime()
    {
        if (!IsAtTop && ended.GoesOn(ref _MagmaActivityData, Data.magmaActivityEnum != MagmaActivityEnum.None)) MessageCenter.Tell(ProConst.MESSAGE_MAGMA_UPDATE);
        if (Data.magmaActivityEnum == MagmaActivityEnum.None) return;
        if (Data.magmaActivityEnum == MagmaActivityEnum.Fail) Clock.WaitUntil(ref _TimerID, Data.CDDateTime, Pause, TimeIsUp);
        else Clock.WaitUntil(ref _TimerID, Data.EndDateTime, EndOfDay - Now, TimeIsUp);
    }

    private void TimeIsUp()
    {
        if (Data.magmaActivityEnum == MagmaActivityEnum.Fail && Clock.GetTimeLeft(Data.EndDateTime, EndOfDay - Now) > TimeSpan.Zero)
        {
            Data.magmaActivityEnum = MagmaActivityEnum.Join;
            MessageCenter.Tell(ProConst.MESSAGE_MAGMA_UPDATE);
            OnTime();
        }
        else if (Data.magmaActivityEnum != MagmaActivityEnum.None && !IsAtTop)
        {
            using var together = DataMgr.Together();
            ended.Keep(Data);
            End();
            OnTime(); // an earlier one may still have time
        }
    }

    private void Save() => DataMgr.SaveObjectData(ProConst.DATA_MAGMA, Data);

    private void Changed()
    {
        Save();
        MessageCenter.Tell(ProConst.MESSAGE_MAGMA_UPDATE);
    }
}
