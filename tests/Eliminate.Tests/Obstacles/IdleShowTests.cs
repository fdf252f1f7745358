using System.Numerics;
using Engine;
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

/// <summary>What items do by themselves while they wait.</summary>
public class IdleShowTests
{
    [Theory]
    [InlineData(None, "5 25 45")]
    [InlineData(Locker, "")]
    public void A_panda_claps_unless_it_is_covered(EliminateItemType cover, string claps)
    {
        var board = new TestBoard("p", page => page.Legend('p', cover == None ? [DoughNut1] : [DoughNut1, cover]));
        Assert.Equal(claps, Starts(board, board.Page.Object.GetAll<Skeleton>()[0], "clap", 50));
    }

    [Fact]
    public void Clips_of_a_group_follow_one_another_and_a_group_comes_only_as_often_as_it_should()
    {
        var board = new TestBoard("0");
        var snail = new SceneObject("snail", board.Page.Object);
        snail.SetActive(false);
        var skeleton = snail.Add(new Skeleton { Data = BoardAssets.Shared.Load<SkeletonData>("animations/skeletons/snail") });
        var gap = new Vector2(2, 2);
        snail.Add(new EliminateRandomSkeleton
        {
            loop = true,
            groups = [new() { clips = ["hide", "peep"], timeGap = gap }, new() { clips = ["creep"], timeGap = gap, infinite = false, playTimes = 1 }],
        });
        snail.SetActive(true);
        // 0.8 s, 0.9 s and the gap; once 3 s and the gap
        Assert.Equal("0 9 12 16", Starts(board, skeleton, "hide", 18));
    }

    /// <summary>The seconds at which a clip begins.</summary>
    private static string Starts(TestBoard board, Skeleton skeleton, string clip, int seconds)
    {
        var starts = new List<int>();
        float time = 0, length = skeleton.Data!.Clips.First(one => one.Name == clip).Length;
        skeleton.Completed += (_, ended) =>
        {
            if (ended == clip) starts.Add((int)MathF.Round(time - length));
        };
        for (; time < seconds; time += board.Scene.Clock.StepTime) board.Step();
        return string.Join(' ', starts);
    }
}
