using Engine;
using MatchGame.Tests;

namespace UIFramework.Tests;

public sealed class CalibratedClockTests : IDisposable
{
    private readonly Player player = new();

    public void Dispose() => player.Dispose();

    /// <summary>The last case: summer time ends at 01:00 UTC, between what a device two hours ahead shows and the right moment.</summary>
    [Theory]
    [InlineData("2026-06-01T12:00:00", "2026-06-01T12:03:00.5", -180, "2026-06-01T14:03:00")]
    [InlineData("2026-06-01T12:00:00", "2026-06-01T11:59:59.5", 0, "2026-06-01T14:00:00")]
    [InlineData("1956-06-01T12:00:00", "2026-06-01T12:00:00", -2208988800, "2026-06-01T14:00:00")]
    [InlineData("2026-10-25T02:30:00", "2026-10-25T00:30:00", 7200, "2026-10-25T02:30:00")]
    public void The_game_follows_the_back_ends_time(string device, string server, long offset, string local)
    {
        CalibratedClock.Instance.Init();
        Device.Current.Time = new HandTime(device);
        CalibratedClock.Instance.ServerCalibration(DateTime.SpecifyKind(DateTime.Parse(server), DateTimeKind.Utc));

        player.Restart();
        Device.Current.Time = new HandTime(device);
        CalibratedClock.Instance.Init();
        Assert.Equal(offset, CalibratedClock.Instance.serverTimeOffset);
        Assert.Equal((DateTime.Parse(local), DateTimeKind.Local), (CalibratedClock.Instance.Now(), CalibratedClock.Instance.Now().Kind));
    }

    [Fact]
    public void Calls_from_other_threads_come_in_order_and_in_time()
    {
        var scene = Scene.Current;
        var calls = new List<string>();
        void Call(object? name) => calls.Add($"{name} {scene.Clock.Steps} {Scene.Current == scene}");
        var worker = new Thread(() =>
        {
            Loom.QueueOnMainThread(Call, "later", 0.1f);
            Loom.QueueOnMainThread(_ => throw new InvalidOperationException("one that fails"), null);
            Loom.QueueOnMainThread(_ => Loom.QueueOnMainThread(Call, "again"), null);
            Loom.QueueOnMainThread(Call, "first");
        });
        worker.Start();
        worker.Join();
        using (Log.Collect())
            for (int i = 0; i < 10; i++) scene.Step();
        Assert.Equal(["first 1 True", "again 2 True", "later 6 True"], calls);
    }
}
