using EliminateModule;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The host of the board: leads from the game into a level, and turns what happens there into what it means for the player.</summary>
public sealed partial class EliminateServices
{
    private static readonly (PropType Prop, GameDataEnum Kind, string Unlock)[] boosters =
    [
        (PropType.Hammer, GameDataEnum.HAMMER, ProConst.HAMMER_UNLOCK),
        (PropType.Horizon, GameDataEnum.HORIZ, ProConst.HORIZR_UNLOCK),
        (PropType.Vertical, GameDataEnum.VERT, ProConst.VERT_UNLOCK),
        (PropType.Shuffle, GameDataEnum.DICE, ProConst.DICER_UNLOCK),
    ];

    private static Eliminate Board => Eliminate.instance;

    private static TemporaryData Now => TemporaryData.Current;

    private static AllLevelData Levels => ServiceMgr.Get<AllLevelData>();

    public void Init()
    {
        Board.InitialEliminate(static (_, _) => { });
        ReviseLanguage();
        var program = Scene.Current.Application;
        program.AsksBeforeClosing = AsksBeforeClosing;
        program.Quitting += ForgetWhatWasTold;
        program.Quitting += Board.EndBonusTime; // nobody loses a level that is won; a message would no longer arrive after a soft restart
        EliminateLevelLoader.Initialize(Device.Current.Folder);
        Board.SetLoadLevelABData(EliminateLevelLoader.Load);
        Board.AddGetLocalizationTextEvent(GetLocalizationTextByID);
        Board.AddBonusTimeEvent(static () =>
        {
            SoundMgr.GetInstance().PlayBGAudio("music_won"); // until the map brings its own; before anything slow, as the fanfare keeps time with it
            KeepWin();
            EndQuestion();
            // Read now, the window's opening holds up nothing.
            ResourcesMgr.GetInstance().Preloading("UIForms/" + (Now.LevelEnum == LevelBtnEnum.GoldLevels ? nameof(LevelCoinWinUIForm) : nameof(LevelWinUIForm)));
        });
        Board.AddGameWinnedEvent(bonusCount => GameWinned(bonusCount));
        Board.AddGameLosedEvent(GameLosed);
        Board.AddRefreshTooManyEvent(RefreshTooMany);
        Board.AddSetButtonClickedEvent(SetButtonClicked);
        Board.AddBackButtonClickEvent(BackButtonClick);
        Board.AddBuyPropEvent(BuyProp);
        Board.AddUsedPropEvent(UsedProp);
        Board.AddMusicAndSoundChangedEvent(MusicAndSoundChanged);
        Board.AddLessonEvents(KnowsLesson, LearnLesson);
        UIMgr.GetInstance().Changed += GuardBoard;
        GameData.GetInstance().Changed += ShowStock;
    }

    /// <param name="prePropTypesList">The boosters that the player takes along.</param>
    /// <param name="activityProps">Those that an event gives, brought in in its own way.</param>
    public void EnterGame(int lv, LevelDifficulty levelDifficulty, List<PrePropType> prePropTypesList, ActivityPropSendShowStyle activityPropSendShowStyle, List<PrePropType> activityProps)
    {
        using var together = DataMgr.Together();
        // Nothing that waited on the home screen may open over a level.
        HandOver.DropAll();
        ServiceMgr.Get<PopUpServices>().ClearPopUp();
        SoundMgr.GetInstance().StopSound();

        var record = Levels.GetLevelDic(lv);
        if (record is not null)
        {
            record.EnterNum++;
            Levels.SetLevel(lv, record);
        }
        ResetContinues();
        ReviseLanguage();
        Board.SetBackground(LevelPlaces.Behind(lv, levelDifficulty));
        var state = Board.ShowMatchGame(lv, (record?.WinNum ?? 0) + 1, levelDifficulty);
        bool isNew = lv == Levels.CurrentMaxLevel;
        MessageCenter.Tell(ProConst.MESSAGE_UPDATE_ENTER_GAME, isNew);
        SetStrategy(isNew);
        AddSteps(lv);
        DataMgr.SaveObjectData(ProConst.LEVEL_STAKE, state == LoadingState.OK ? Stake : LevelStake.None);
        Board.AddOnOneInteractionDoneListener(ForgetBoosters);
        if (state == LoadingState.OK) HandOverBoosters(prePropTypesList, activityPropSendShowStyle, activityProps);
        else GiveBack(lv, state);
    }

    /// <summary>The same level from the start, on the board that still shows it.</summary>
    public void Retry(int lv, LevelDifficulty levelDifficulty, List<PrePropType> prePropTypesList, ActivityPropSendShowStyle activityPropSendShowStyle, List<PrePropType> activityProps)
    {
        Board.Close();
        EnterGame(lv, levelDifficulty, prePropTypesList, activityPropSendShowStyle, activityProps);
    }

    public string GetLocalizationTextByID(int id) => LanguageMgr.GetInstance().GetLanguageStr(id);

    public void ReviseLanguage() => Board.SetFont(LanguageMgr.GetInstance().GetFont(), LanguageMgr.GetInstance().GetFont());

    public void OnStrategyGame(string rise_fall, int stragety) => Tracker.This.TrackEvent(ProConst.TRACK_DUNGEON_STRATEGY, $"{Now.InLevel}", rise_fall, $"{stragety}");

    /// <summary>The board asks its own cells for touches, whatever lies above them: it rests as long as any form is shown.</summary>
    private static void GuardBoard()
    {
        if (Now.IsInLevel) Board.SetInteraction(UIMgr.GetInstance().ShowCurrentUIFormsCount() == 0);
    }

    /// <summary>A lesson is given once, however often its level is lost.</summary>
    private static bool KnowsLesson(int level, int page) => DataMgr.GetObjectData<List<string>>(ProConst.LESSONS_LEARNT)?.Contains($"{level}.{page}") == true;

    private static void LearnLesson(int level, int page) =>
        DataMgr.SaveObjectData(ProConst.LESSONS_LEARNT, (List<string>)[.. DataMgr.GetObjectData<List<string>>(ProConst.LESSONS_LEARNT) ?? [], $"{level}.{page}"]);

    private static void ResetContinues() => (Now.CoinResurrec, Now.ADResurrec) = (1, 0);

    /// <summary>Only a new level leans; replays are what they are.</summary>
    private void SetStrategy(bool isNew)
    {
        var strategy = isNew ? ServiceMgr.Get<LevelStrategyServices>().LevelStrategy() : null;
        var (leaning, difficulty) = strategy is { num: > 0 } ? (strategy.dynamicStrategy, strategy.difficulty) : (DynamicStrategy.None, 0);
        Board.SetDynamicStrategy(leaning, difficulty, null);
        if (!isNew) return;
        OnStrategyGame(leaning switch { DynamicStrategy.Hard => "rise", DynamicStrategy.Easy => "fall", _ => "" }, difficulty);
        MessageCenter.Tell(ProConst.MESSAGE_UPDATE_LEVEL_STRATEGY_CONSUME, LevelStrategyEndEnum.enter);
    }

    /// <summary>After the strategy, which may have taken moves away.</summary>
    private static void AddSteps(int level)
    {
        int steps = ExcelMgr.GetInstance().Get<Tables.Level.Control>(level)?.reduceStep ?? 0;
        Log.Info($"表格 Level.Control 额外步数{steps}");
        Board.AddSteps(Levels.GetSteps(level) + steps);
    }

    private static void HandOverBoosters(List<PrePropType> preProps, ActivityPropSendShowStyle style, List<PrePropType> activityProps)
    {
        Board.SetMatchGamePreProps([.. preProps], false, style, [.. activityProps]);
        bool[] usable = [.. boosters.Select(booster => DataMgr.GetObjectData<bool>(booster.Unlock))];
        Board.SetUIPropUsable(usable[0], usable[1], usable[2], usable[3]);
        Board.SetMusicAndSound(SoundMgr.GetInstance().GetVoice(), SoundMgr.GetInstance().GetMusic());
        foreach (var booster in boosters)
        {
            ShowStock(booster.Kind);
            Board.SetUIPropUnlock(booster.Prop, ServiceMgr.Get<GuideMrg>().GetUnlockText(booster.Unlock));
        }
    }
}
