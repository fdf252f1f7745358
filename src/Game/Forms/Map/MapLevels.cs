using UIFramework;

namespace MatchGame;

/// <summary>What the map and its buttons want to know of levels.</summary>
internal static class MapLevels
{
    /// <summary>The highest level that is open.</summary>
    public static int Current => ServiceMgr.Get<AllLevelData>().CurrentMaxLevel;

    public static int Count => ExcelMgr.GetInstance().GetCount<Tables.Level.Sheet1>();

    public static bool AllDone => ServiceMgr.Get<AllLevelData>().AllDone;

    public static Tables.Level.Sheet1? Row(int level) => ExcelMgr.GetInstance().Get<Tables.Level.Sheet1>(level);

    /// <summary>A level that was never reached counts as locked.</summary>
    public static LevelData Record(int level) => ServiceMgr.Get<AllLevelData>().GetLevelDic(level) ?? new LevelData();

    /// <summary>Opens the door to the highest level that is open, if there is one left.</summary>
    public static void ShowNext()
    {
        if (!AllDone) UIMgr.GetInstance().ShowUIForms<LevelFrontUIForm>()?.Init(Current, null);
    }

    /// <summary>Opens the door to a level. Gold ones are won once.</summary>
    public static void Choose(int level)
    {
        SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        if (Row(level) is not { } row) return;
        if (row.Type != (int)LevelBtnEnum.GoldLevels || Record(level).Type == LevelBtnType.Unlock)
            UIMgr.GetInstance().ShowUIForms<LevelFrontUIForm>()?.Init(level, null);
    }
}
