using Engine;
using MatchGame.Tests;

namespace UIFramework.Tests;

public sealed class CalibratedClockTests : IDisposable
{
    private readonly Player player = new();

    public void Dispose() => player.Dispose();

    [Theory]
    [InlineData("2026-06-01T12:00:00", "2026-06-01T12:03:00.5", -180)]
    [InlineData("2026-06-01T12:00:00", "2026-06-01T11:59:59.5", 0)]
    [InlineData("1956-06-01T12:00:00", "2026-06-01T12:00:00", -2208988800)]
    public void The_game_follows_the_back_ends_time(string device, string server, long offset)
    {
        CalibratedClock.Instance.Init();
        Device.Current.Time = new HandTime(device);
        CalibratedClock.Instance.ServerCalibration(DateTime.SpecifyKind(DateTime.Parse(server), DateTimeKind.Utc));

        player.Restart();
        Device.Current.Time = new HandTime(device);
        CalibratedClock.Instance.Init();
        Assert.Equal(offset, CalibratedClock.Instance.serverTimeOffset);
        Assert.InRange(DateTime.Parse(server) - CalibratedClock.Instance.UtcNow(), TimeSpan.FromSeconds(-0.9), TimeSpan.FromSeconds(0.9));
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
