/*
 * Pins down the formats that the updater shares with servers and saved data: CRC32 and MD5 as
 * lower-case hex, names in Base64, and the manifest as JSON.
 */
namespace MatchGame.Tests;

public sealed class DigestTests
{
    [Theory]
    [InlineData("123456789", "cbf43926", "25f9e794323b453885f5181f1b624d0b")]
    [InlineData("", "00000000", "d47674ac2c7e54972b55dccb0338e717")]
    public void Digests_are_the_usual_ones(string text, string crc, string md5)
    {
        Assert.Equal((crc, md5), (Utility.GetCRC32Hash(text), Utility.GetMD5Hash(text)));
        using var stream = new MemoryStream([7, .. System.Text.Encoding.UTF8.GetBytes(text)]);
        // Hashing starts at the stream's position, so the leading 7 does not count.
        stream.Position = 1;
        Assert.Equal(crc, Utility.GetCRC32Hash(stream));
        // The first call has read to the end and left the stream open there, so the second hashes
        // nothing.
        Assert.Equal("00000000", Utility.GetCRC32Hash(stream));
    }

    [Theory]
    [InlineData("Zoë 熊")]
    [InlineData("")]
    public void Names_survive_Base64(string name) => Assert.Equal(name, Base64Helper.Base64Decode(Base64Helper.Base64Encode(name)));

    /// <summary>
    /// Spaces and "ë" are not in the Base64 alphabet, so decoding falls back to the text as given.
    /// </summary>
    [Fact]
    public void A_name_that_was_never_encoded_stays() => Assert.Equal("Zoë the bear", Base64Helper.Base64Decode("Zoë the bear"));

    [Fact]
    public void A_manifest_is_read_as_servers_write_it()
    {
        string file = Path.GetTempFileName();
        new LevelManifest { major = 1, minor = 2, revision = 3, build = 4, levelInfos = { new LevelInfo { level = 12, type = 2, branch = "main" } } }.Save(file);
        // Field order and the written defaults, such as a null hash, are part of what is checked.
        Assert.StartsWith("""{"major":1,"minor":2,"revision":3,"build":4,"length":0,"hash":null,"levelInfos":[{"level":12,"type":2,"branch":"main"}],""", File.ReadAllText(file));
        var manifest = LevelManifest.Load(file);
        File.Delete(file);
        Assert.Equal(("1.2.3.4", 2), (manifest.Version, manifest.GetLevelInfo(12)!.type));
    }
}
