/*
 * Sends bytes that the client library would not produce and checks that the server answers with a
 * plain status instead of failing. OtherDevice builds the bodies from MessagePack values and
 * scrambles them on the way out. The first test goes through chosen mistakes, the second damages
 * valid calls at random. The fixture also fails a test if the server reported a failure of its
 * own.
 */
using System.Net;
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
        // Both texts are balanced, valid JSON, 100 arrays and 40 objects deep, so depth alone is
        // the reason to refuse them.
        string deep = new string('[', 100) + new string(']', 100), far = string.Concat(Enumerable.Repeat("{\"a\":", 40)) + "1" + new string('}', 40);
        // Some bodies announce far more than they hold: 0xdb with four 0xff bytes promises a text
        // of 4,294,967,295 bytes, and 0xdd with 0x7fffffff an array of 2,147,483,647 items. The
        // server must answer 400 without trusting such lengths. The path is compared along with
        // the status so that a failure names its call.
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
            ("v2/userSaveData", 400, Save("""{"a":"\ud800"}""")), // half a character
            ("v2/userSaveData", 400, Save("""{"\ud800":1}""")),
            ("v2/userSaveData", 400, Save("""{"userData":"\ud800"}""")),
            ("v2/userSaveData", 400, Save($$"""{"a":{{deep}}}""")),
            ("v2/userSaveData", 400, Save(far)),
            ("v2/userSaveData", 413, Save($$"""{"a":"{{new string('a', 5_000_000)}}"}""")),
            ("v1/uploadArchive", 400, Plain("no form")),
            ("v1/downloadArchive", 400, Plain("no JSON")),
            ("v1/downloadArchive", 400, Plain("null")),
            ("v1/downloadArchive", 400, Plain("""{"projectId":"\ud800"}""")),
            ("v9/unknown", 404, start),
        })
            Assert.Equal((path, status), (path, (await caller.Post(path, body)).Status));

        using var http = new HttpClient(new SocketsHttpHandler { UseProxy = false });
        // The form stops within the file's content, without the closing boundary --b--.
        using var cutForm = new ByteArrayContent("--b\r\nContent-Disposition: form-data; name=\"file\"; filename=\"/a\"\r\n\r\nhalf"u8.ToArray());
        cutForm.Headers.ContentType = new("multipart/form-data") { Parameters = { new("boundary", "b") } };
        Assert.Equal(HttpStatusCode.BadRequest, (await http.PostAsync(new Uri(Server.Address, "nimbrelServer/v1/uploadArchive"), cutForm)).StatusCode);
        Assert.Equal(HttpStatusCode.MethodNotAllowed, (await http.GetAsync(new Uri(Server.Address, "nimbrelServer/v2/userLogin"))).StatusCode);

        // A record may not grow without end either.
        string half = new('a', 3_000_000);
        // Each save is small enough alone, but saves are merged into one record, and the second
        // would bring it to about 6,000,000 characters.
        Assert.Equal(200, (await caller.Post("v2/userSaveData", Save($$"""{"a":"{{half}}"}"""))).Status);
        Assert.Equal(413, (await caller.Post("v2/userSaveData", Save($$"""{"b":"{{half}}"}"""))).Status);
        // The refused save must not leave a part of itself in the record.
        Assert.Null((await Record(user))["b"]);

        // Post scrambles once more, and the same XOR twice gives back the original, so the server
        // receives this text as it stands. The letter n, 0x6e, becomes 0x34 and then 0x6e again.
        static byte[] Plain(string text) => OtherDevice.Scramble(Encoding.ASCII.GetBytes(text));

        // Project, user, JSON text and a number, the order in which userSaveData expects them.
        byte[] Save(string data) => [.. start, .. Text(data), .. Number(2)];
    }

    [Fact]
    public async Task Damaged_calls_never_break_the_server()
    {
        string user = await Register();
        using var caller = new OtherDevice(Server.Address);
        byte[] name = Text("matchgame"), who = Text(user), two = Number(2), time = [0xd3, 0, 0, 1, 0x9c, 0, 0, 0, 0], save = Text("""{"userData":"{\"PlayerLevel\":7}"}""");
        (string Path, byte[] Body)[] calls =
        [
            ("v1/userRegister", [.. name, .. name, .. two, .. two, .. name, .. name, .. name, .. name]),
            ("v2/userSaveData", [.. name, .. who, .. save, .. two]),
            ("v1/userBind", [.. name, .. who, .. name, .. name, .. name, .. two, .. two]),
            ("v5/launch", [.. name, .. who, .. name, .. two, .. two, 0x92, .. two, .. two, 0x91, .. two, 0x91, 0x92, .. two, .. name]),
            ("v3/joinGroup", [.. name, .. two, .. who, .. time, .. time, .. Text("{}"), .. two, .. two]),
            ("v1/dataEvent", [0x91, 0x94, .. name, .. who, .. name, .. name]),
        ];
        // The fixed seed repeats the same sequence of choices, so a failure can be reproduced.
        var random = new Random(1);
        foreach (var (path, body) in calls)
        {
            // The whole call must succeed first. Otherwise the damaged copies would only show that
            // a wrong body stays wrong.
            Assert.Equal((path, 200), (path, (await caller.Post(path, body)).Status));
            for (int i = 0; i < 200; i++)
            {
                byte[] damaged = [.. body];
                // Next(3) gives 0 to 2 and the loop includes 0, so one to three bytes are
                // overwritten.
                for (int damage = random.Next(3); damage >= 0; damage--) damaged[random.Next(damaged.Length)] = (byte)random.Next(256);
                // Keeps between half and all of the body: 5 to 10 bytes of 10, since the upper
                // limit of Next is excluded.
                int status = (await caller.Post(path, damaged[..random.Next(damaged.Length / 2, damaged.Length + 1)])).Status;
                // Damage may hit only the content of a text, which leaves a valid call, so 200 is
                // as good as 400.
                Assert.True(status is 200 or 400, $"{path}: {status}");
            }
        }
    }
}
