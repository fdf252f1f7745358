/*
 * Counts how many continues for adverts a player gets in one level and in one day, depending on
 * country, payments, coins and level. All of these are set before the service is created; Watch
 * then takes continues until it is refused. A message of a newly entered game opens the next
 * level's share, and the clock opens the next day's.
 */
using UIFramework;
using UIFramework.Tests;

namespace MatchGame.Tests;

public sealed class LevelResurreclServicesTests
{
    /// <param name="inLevel">Adverts for which one level may go on, as long as the day allows.</param>
    [Theory]
    [InlineData("DE", 0, 2200, 200, 1, 1)]
    [InlineData("DE", 0, 2201, 200, 0, 0)]
    [InlineData("DE", 0, 2200, 201, 3, 10)]
    [InlineData("DE", 1, 9999, 300, 1, 1)]
    [InlineData("TR", 0, 4000, 9, 3, 20)]
    [InlineData("TR", 0, 4001, 9, 0, 0)]
    public void A_player_gets_so_many_continues_for_adverts(string country, int paid, int coins, int level, int inLevel, int inDay)
    {
        using var player = new Player();
        var time = new HandTime("2026-06-01 08:00:00");
        player.StartServices(time);
        Engine.Scene.Current.Application.Locale = ("en", country);
        player.OpenLevels(level);
        GameData.GetInstance().AddData(GameDataEnum.CION, coins, "test");
        GameTrackData.PayAmount = paid;
        var limits = new LevelResurreclServices();
        limits.Init();
        Assert.Equal(inLevel, Watch());
        int all = inLevel;
        // Twenty more levels are enough to reach the largest daily limit in the rows. With 3 a
        // level and 10 a day the shares are 3, 3, 3, 1 and then 0.
        for (int i = 0; i < 20; i++)
        {
            MessageCenter.SendMessage(ProConst.MESSAGE_UPDATE_ENTER_GAME, false);
            all += Watch();
        }
        Assert.Equal(inDay, all);

        // No new level is entered here, so a passed day by itself must give back the level's share
        // too.
        for (int day = 1; day <= 2; day++)
        {
            time.Pass(24 * 3600);
            Engine.Scene.Current.Step();
            Assert.Equal(inLevel, Watch());
        }

        // Uses up what is allowed now and returns the number. It ends because each AddAD brings
        // IsAD nearer to false.
        int Watch()
        {
            int count = 0;
            for (; limits.IsAD(); count++) limits.AddAD();
            return count;
        }
    }
}
