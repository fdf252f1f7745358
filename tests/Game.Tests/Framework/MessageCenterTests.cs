using Engine;

namespace UIFramework.Tests;

public class MessageCenterTests
{
    private readonly List<string> heard = [];

    public MessageCenterTests() => _ = new Scene();

    [Fact]
    public void Handlers_hear_a_message_in_their_order_and_as_often_as_they_were_added()
    {
        MessageCenter.AddMsgListener("coins", First);
        MessageCenter.AddMsgListener("coins", Second);
        MessageCenter.AddMsgListener("coins", First);
        MessageCenter.AddMsgListener("lives", Second);
        MessageCenter.SendMessage("coins", 5);
        Assert.Equal(["first 5", "second 5", "first 5"], heard);

        MessageCenter.RemoveMsgListener("coins", First);
        MessageCenter.RemoveMsgListener("lives", First);
        MessageCenter.RemoveMsgListener("nothing", First);
        heard.Clear();
        MessageCenter.SendMessage("coins");
        Assert.Equal(["first ", "second "], heard);
    }

    [Fact]
    public void Whoever_leaves_or_clears_all_during_a_message_changes_only_later_ones()
    {
        MessageCenter.AddMsgListener("restart", Leave);
        MessageCenter.AddMsgListener("restart", First);
        MessageCenter.AddMsgListener("restart", _ => MessageCenter.ClearALLMsgListener());
        MessageCenter.AddMsgListener("restart", Second);
        MessageCenter.SendMessage("restart");
        MessageCenter.SendMessage("restart");
        Assert.Equal(["leaves", "first ", "second "], heard);
    }

    [Fact]
    public void Nobodys_fault_keeps_the_others_from_hearing_what_is_told()
    {
        using var log = Log.Collect();
        MessageCenter.AddMsgListener("won", First);
        MessageCenter.AddMsgListener("won", _ => throw new InvalidOperationException("on purpose"));
        MessageCenter.AddMsgListener("won", Second);
        MessageCenter.Tell("won", 7);
        MessageCenter.Tell("nobody listens");
        Assert.Equal(["first 7", "second 7"], heard);
        Assert.Contains("on purpose", Assert.Single(log.Lines));
    }

    private void First(object? value) => heard.Add($"first {value}");

    private void Second(object? value) => heard.Add($"second {value}");

    private void Leave(object? value)
    {
        heard.Add("leaves");
        MessageCenter.RemoveMsgListener("restart", Leave);
    }
}
