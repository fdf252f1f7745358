/*
 * Puts the player at a chosen level as if the earlier ones had been played. SetProgress opens the
 * levels and passes the level and the star total on, then marks the earlier lessons as heard, and
 * finally opens the events and offers whose own checks allow it. The level field of the panel
 * calls it, with numbers above 0 only.
 */
using MatchGame;
using UIFramework;

public sealed partial class GMUIForm
{
    /// <summary>The player stands there as somebody who has played so far, and has met on the way what opens before.</summary>
    private static void SetProgress(int level)
    {
        // The levels are opened before the stars are summed, because the total that is saved comes
        // from these same records.
        var records = ServiceMgr.Get<AllLevelData>();
        records.OpenUpTo(level);
        ServiceMgr.Get<AdvertisingServices>().SetLevel(level);
        ServiceMgr.Get<ServerService>().UserSaveData(new Dictionary<string, object> { ["PlayerStars"] = records.GetTotalStars() }, isUserData: true, SaveObjectData: true);
        HearLessons(level);
        MeetEvents();
        MeetOffers();
    }

    private static void HearLessons(int level)
    {
        // Strictly below: for level 10 a lesson of level 9 counts as heard, while one of level 10
        // is still to come.
        var heard = ExcelMgr.GetInstance().GetIntDic<Tables.Guide.Sheet1>()!.Values.Where(lesson => lesson.level < level).ToArray();
        // Replaces the whole list, so going to a lower level shortens it. The unlock keys below
        // are only ever set to true, and a lower level withdraws none of them.
        DataMgr.SaveObjectData(ProConst.GUIDE_STEP, heard.Select(static lesson => lesson.id).ToList());
        foreach (var lesson in heard)
            if (lesson.Unlock.Length > 0) DataMgr.SaveObjectData(lesson.Unlock, true);
    }

    /// <summary>
    /// Each event but the turntable is asked first whether it may open.
    /// </summary>
    private static void MeetEvents()
    {
        var pass = ServiceMgr.Get<PassCheckServices>();
        if (pass.IsPopUp())
        {
            pass.OpenPopUp();
            pass.TutorialEnd();
        }
        if (ServiceMgr.Get<CollectActivityServices>() is var collection && collection.IsPopUp()) collection.OpenPopUp();
        if (ServiceMgr.Get<IndividualCompetitionServices>() is var competition && competition.IsOpenActivity()) competition.OpenActivity();
        if (ServiceMgr.Get<HotAirBalloonScervices>() is var race && race.IsOpen()) race.Open();
        if (ServiceMgr.Get<MagmaActivityServices>() is var climb && climb.IsOpen()) climb.Open();
        ServiceMgr.Get<TurntableActivityServices>().PopUp();
    }

    private static void MeetOffers()
    {
        if (ServiceMgr.Get<BeginnerPackServices>() is var pack && pack.IsOpen()) pack.OpenActivity();
        if (ServiceMgr.Get<FreeAdvertisingServices>() is var presents && presents.IsTurnOn())
        {
            presents.Open();
            presents.TurnOn();
        }
        if (ServiceMgr.Get<RemoveAdsServices>() is var noAdverts && noAdverts.IsTurnOn()) noAdverts.Open();
        var treasure = ServiceMgr.Get<EndlessTreasureServices>();
        // Leaves the method, so an offer added after this line would depend on the treasure being
        // open; put new ones above.
        if (!treasure.IsOpenActivity()) return;
        treasure.OpenActivity();
        treasure.SetPopUpTime(TimeMgr.GetInstance().Today);
    }
}
