using System.Text;
using static ServerTests.OtherDevice;

namespace ServerTests;

public sealed class MalformedCallTests : ServerFixture
{
    [Fact]
    public async Task What_makes_no_sense_gets_a_plain_error()
    {
        string user = await Register();
        using var caller = new OtherDevice(Server.Address);
        byte[] start = [.. Text("matchgame"), .. Text(user)];
        string deep = new string('[', 100) + new string(']', 100), far = string.Concat(Enumerable.Repeat("{\"a\":", 40)) + "1" + new string('}', 40);
        foreach (var (path, status, body) in new (string, int, byte[])[]
        {
            ("v2/userLogin", 400, []),
            ("v2/userLogin", 400, start), // cut off
            ("v2/userLogin", 400, [.. start, .. Text("1.0"), .. Number(2), 0]), // one value too many
            ("v2/userLogin", 400, [.. start, .. Number(2), .. Number(2)]), // a number in place of a text
            ("v2/userLogin", 400, [.. start, 0xc0, .. Number(2)]),
            ("v2/userLogin", 400, [0xdb, 0xff, 0xff, 0xff, 0xff]),
            ("v5/launch", 400, [.. start, .. Text(""), .. Number(2), .. Number(1), 0xdd, 0x7f, 0xff, 0xff, 0xff]),
            ("v5/launch", 400, [.. start, .. Text(""), .. Number(2), .. Number(1), 0x91, .. Number(1), 0x90, 0x91, .. Enumerable.Repeat((byte)0x91, 1_000_000)]),
            ("v2/userSaveData", 400, Save("no JSON")),
            ("v2/userSaveData", 400, Save("[1]")),
            ("v2/userSaveData", 400, Save("""{"a":1,"a":2}""")),
            ("v2/userSaveData", 400, Save("""{"userData":"[]"}""")),
            ("v2/userSaveData", 400, Save("""{"userData":5}""")),
            ("v2/userSaveData", 400, Save($$"""{"a":{{deep}}}""")),
            ("v2/userSaveData", 400, Save(far)),
            ("v2/userSaveData", 413, Save($$"""{"a":"{{new string('a', 5_000_000)}}"}""")),
            ("v1/uploadArchive", 400, Encoding.ASCII.GetBytes("no form")),
            ("v1/downloadArchive", 400, Encoding.ASCII.GetBytes("no JSON")),
            ("v9/unknown", 404, start),
        })
            Assert.Equal((path, status), (path, (await caller.Post(path, body)).Status));

        // A record may not grow without end either.
        string half = new('a', 3_000_000);
        Assert.Equal(200, (await caller.Post("v2/userSaveData", Save($$"""{"a":"{{half}}"}"""))).Status);
        Assert.Equal(413, (await caller.Post("v2/userSaveData", Save($$"""{"b":"{{half}}"}"""))).Status);
        Assert.Null((await Record(user))["b"]);

        byte[] Save(string data) => [.. start, .. Text(data), .. Number(2)];
    }
}
