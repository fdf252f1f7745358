using static Nimbrel.NimbrelSdk;

namespace BackendClientTests;

public sealed class EventTests
{
    [Fact]
    public async Task Events_go_in_batches_of_three_or_when_asked()
    {
        using var peer = new Peer { Answer = Peer.Reply("91 d1 00c8") };
        using var log = new LogLines();
        peer.Configuration.country = "changed after the start";

        foreach (var (name, now) in new[] { ("a", false), ("b", false), ("c", false), ("d", true), ("e", false) }) AddDataEvent("U", name, now);
        AddDataEvent("U", null!, true); // can't be written: its batch is lost, and nobody notices
        AddDataEvent("U", "f", true);

        // Until the answers are read, too: nobody awaits them, and the next test's log would have their lines.
        for (int i = 0; i < 1000 && log.All.Count(static line => line == "### Res_DataEvent Deserialize") < 3; i++) await Task.Delay(20);
        string data = """{"version":"1.2","platform":2,"userCategory":"A","country":"de","origin":"o","campaign":"c"}""";
        Assert.Equal(
            new[] { $"93 {Event("a")} {Event("b")} {Event("c")}", $"91 {Event("d")}", $"91 {Event("f")}" }.Select(written => Convert.ToHexString(Literal.Bytes(written))).Order(),
            peer.Requests.Select(request => Convert.ToHexString(Literal.Scramble(request.Body))).Order());

        string Event(string name) => $"94 a1'P' a1'U' d9 {data.Length:x2} '{data}' a1'{name}'";
    }
}
