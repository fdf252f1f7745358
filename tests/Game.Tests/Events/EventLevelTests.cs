using UIFramework;

namespace MatchGame.Tests;

public sealed class EventLevelTests
{
    /// <summary>Nobody is asked to win new levels, or to pay for what they bring, where the map ends.</summary>
    [Theory]
    [InlineData(400, true)]
    [InlineData(401, false)]
    public void Events_begin_while_there_is_a_new_level(int level, bool begin)
    {
        using var player = new GamePlayer(level);
        player.Until(static () => ServiceMgr.Get<PassCheckServices>()?.passCheck is not null);
        Assert.Equal(
            (begin, begin, begin, begin, begin),
            (ServiceMgr.Get<MagmaActivityServices>().GetMagmaActivityData().magmaActivityEnum == MagmaActivityEnum.Join, // it has the first turn
                ServiceMgr.Get<PassCheckServices>().IsPopUp(), ServiceMgr.Get<HotAirBalloonScervices>().IsOpen(),
                ServiceMgr.Get<IndividualCompetitionServices>().IsOpenActivity(), ServiceMgr.Get<CollectActivityServices>().IsPopUp()));

        DataMgr.SaveObjectData(ProConst.DATA_PASS_CHECK_PAID_AHEAD, true);
        Assert.True(ServiceMgr.Get<PassCheckServices>().IsPopUp(), "what is paid for must come"); // its lives too
    }
}
