using Engine;

namespace MatchGame.Tests;

/// <summary>As on a train: some answers come late, some never, although the server has done what it was asked.</summary>
internal sealed class SlowNetwork(GamePlayer player, RandomSource dice)
{
    private readonly List<(Scene Asking, DateTimeOffset Due, byte[]? Reply, TaskCompletionSource<byte[]?> Answer)> late = [];

    public Task<byte[]?> Send(string call, Func<byte[]?> ask)
    {
        byte[]? reply = ask();
        if (dice.Below(2) == 0) return Task.FromResult(reply);
        var answer = new TaskCompletionSource<byte[]?>();
        late.Add((player.Scene, player.Time.GetUtcNow().AddSeconds(dice.Between(0.1f, 9)), dice.Below(6) == 0 ? null : reply, answer));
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
