using Engine;

namespace MatchGame.Tests;

/// <summary>
/// As on a train: some answers come late, some never, although the server has done what it was asked. In a tunnel most are lost, and
/// the others may come in the next level.
/// </summary>
internal sealed class SlowNetwork(GamePlayer player, RandomSource dice)
{
    private readonly List<(Scene Asking, DateTimeOffset Due, byte[]? Reply, TaskCompletionSource<byte[]?> Answer)> late = [];

    private bool inTunnel;
    private int callsToNextEnd = 30;

    /// <summary>The player is at home: every answer comes at once.</summary>
    public bool IsGood { get; set; }

    public Task<byte[]?> Send(string call, Func<byte[]?> ask)
    {
        byte[]? reply = ask();
        if (IsGood) return Task.FromResult(reply);
        if (callsToNextEnd-- == 0)
        {
            inTunnel = !inTunnel;
            callsToNextEnd = inTunnel ? dice.Between(3, 20) : dice.Between(10, 60);
        }
        if (!inTunnel && dice.Below(2) == 0) return Task.FromResult(reply);
        var answer = new TaskCompletionSource<byte[]?>();
        late.Add((player.Scene, player.Time.GetUtcNow().AddSeconds(dice.Between(0.1f, inTunnel ? 50 : 9)), dice.Below(6) < (inTunnel ? 4 : 1) ? null : reply, answer));
        return answer.Task;
    }

    /// <summary>Brings what is due, unless the process that asked is gone.</summary>
    public void Step()
    {
        late.RemoveAll(call => call.Asking != player.Scene);
        foreach (var call in late.FindAll(call => call.Due <= player.Time.GetUtcNow()))
        {
            late.Remove(call);
            call.Answer.SetResult(call.Reply);
        }
    }
}
