using EliminateModule;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Base of the two windows from which a level begins. It takes a life and the chosen boosters.</summary>
public abstract class LevelStartForm : LevelForm
{
    private const float WholeWidth = 450;
    private float besideAdvert, place;

    public SceneObject _Goal = null!;
    public SceneObject _SelectBoosters = null!;
    public SceneObject _Play = null!;
    public SceneObject _ADPlay = null!;
    public LevelFrontProp[] PropList = [];

    /// <summary>How often its pieces count for the collection.</summary>
    public CollegeDoubleLabel _CollegeDoubleLabel = null!;

    /// <summary>What the level asks for, or what a defeat costs.</summary>
    public SceneObject _Target = null!;

    /// <summary>In its place while the winning streak runs.</summary>
    public LevelFrontThirdOrderActivity _LevelFrontThirdOrderActivity = null!;

    protected int _Lv { get; set; }

    protected LevelDifficulty levelEnum { get; set; }

    /// <summary>Who spends, for the statistics.</summary>
    private string Name => GetType().Name;

    protected static EliminateServices Host => ServiceMgr.Get<EliminateServices>();

    public override void Display()
    {
        base.Display();
        foreach (var prop in PropList) prop.Init();
    }

    protected override void OnCreate() => (besideAdvert, place) = (_Play.Area!.Width, _Play.Area.AnchoredPosition.X);

    protected void SetLevel(int level, LevelBtnEnum type)
    {
        _Lv = level;
        levelEnum = type switch
        {
            LevelBtnEnum.Normal or LevelBtnEnum.GoldLevels => LevelDifficulty.Normal,
            LevelBtnEnum.Hard => LevelDifficulty.Hard,
            LevelBtnEnum.SuperHard => LevelDifficulty.SuperHard,
            _ => levelEnum,
        };
    }

    protected void Difficulty(LevelBtnEnum type)
    {
        Dress(type, _Goal, _SelectBoosters);
        _CollegeDoubleLabel.Init(_Lv, type);
        if (type == LevelBtnEnum.GoldLevels) Write(_Title, 161);
        else Write(_Title, 111, _Lv);
        Write(_SelectBoosters, type switch { LevelBtnEnum.Hard => 104, LevelBtnEnum.SuperHard => 105, _ => 103 });
    }

    /// <param name="animation">Whether the jar fills before the player's eyes.</param>
    protected void ShowStreak(bool animation)
    {
        var streak = ServiceMgr.Get<ThirdOrderActivityServices>();
        bool runs = streak.IsStart();
        _Target.SetActive(!runs);
        _LevelFrontThirdOrderActivity.Object.SetActive(runs);
        if (runs) _LevelFrontThirdOrderActivity.Stage(streak.GetStage(), animation);
    }

    /// <summary>Not before a booster that was just bought is there: that touch was the second half of a double click on its price.</summary>
    protected void OnStart(SceneObject button, Action action) => OnClick(button, () =>
    {
        if (!Scene.Pointers.IsHasty && !Array.Exists(PropList, static prop => prop.Arrives)) action();
    });

    /// <summary>An advert brings a bomb and a missile along.</summary>
    protected void OfferAdvert(string page, bool allowed, Action watch)
    {
        bool offers = allowed && ServiceMgr.Get<AdvertisingServices>().HasVideo(page);
        _ADPlay.SetActive(offers);
        _Play.Area!.SetWidth(offers ? besideAdvert : WholeWidth);
        _Play.Area.AnchoredPosition = _Play.Area.AnchoredPosition with { X = offers ? place : 0 };
        OnStart(_ADPlay, watch);
        if (offers) Tracker.This.TrackAdShowButton(page);
    }

    /// <summary>The advert has paid: whoever leaves now finds both at the next start.</summary>
    protected void Bring(Action<List<PrePropType>> play)
    {
        EliminateServices.KeepBoosters([GameDataEnum.BOMB, GameDataEnum.PLANES]);
        TestCard.WhenGone(() => // the player sees the level open
        {
            if (HasLife()) play([PrePropType.Bomb, PrePropType.Missle]);
            else EliminateServices.ReturnBoosters(); // unlimited lives have ended meanwhile: both can be chosen for the next level
        });
    }

    /// <returns>False when the player has none. The window that brings more is open then.</returns>
    protected bool HasLife()
    {
        if (ServiceMgr.Get<LifeServices>().IsUnlimited || GameData.GetInstance().GetData<LifeData>(GameDataEnum.LIFE) is { num: > 0 }) return true;
        UIMgr.GetInstance().ShowUIForms<MoreLivesUIForm>();
        return false;
    }

    /// <param name="given">Boosters for free; the chosen ones are added.</param>
    protected void Begin(List<PrePropType> given, Action<int, LevelDifficulty, List<PrePropType>, ActivityPropSendShowStyle, List<PrePropType>> enter)
    {
        using var together = DataMgr.Together();
        Host.TakeLife(Name);
        // The forms about to close must not open others any more.
        HandOver.DropAll();
        Dissolve.Place();
        var presents = Host.TakeBoosters([.. PropList.Select(static prop => prop.GetProp())], given, Name);
        CloseALLUIForms();
        var streak = ServiceMgr.Get<ThirdOrderActivityServices>();
        int stage = streak.IsStart() ? (int)streak.GetStage() : 0;
        var rewards = stage == 0 ? [] : streak.GetReward();
        streak.Fail(); // until the level is won
        enter(_Lv, levelEnum, presents, stage is >= 1 and <= 3 ? (ActivityPropSendShowStyle)stage : ActivityPropSendShowStyle.None, [.. rewards.SelectMany(AsEventProp)]);
    }

    private static PrePropType[] AsEventProp(GameDataEnum kind) => kind switch
    {
        GameDataEnum.BOMB => [PrePropType.Bomb],
        GameDataEnum.LINE => [PrePropType.Line],
        GameDataEnum.CUBE => [PrePropType.Exchange],
        GameDataEnum.PLANES => [PrePropType.Missle],
        _ => [],
    };
}
