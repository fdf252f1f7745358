/*
 * Packs folders into bundles and splits them again, on real files in the device folder. A bundle
 * is an eight-byte header length, the header, then the contents of the listed files one after
 * another. Tests either pack a folder with CombineFilesAsync or put a bundle together byte by byte
 * through Write, which lets them lie about sizes and names. Both directions report through
 * callbacks, and Wait turns these into a return value. Refused is the common check for a bad
 * bundle: an error came back and nothing but the bundle lies in the folder.
 */
using Engine;
using UIFramework;

namespace MatchGame.Tests;

public sealed class BundleTests : IDisposable
{
    /// <summary>
    /// Field initialisers run before the constructor body, so the player exists by the time the
    /// constructor reads Device.Current.Folder.
    /// </summary>
    private readonly Player player = new();
    private readonly string bundle;
    private readonly string target;

    public BundleTests() => (bundle, target) = (Path.Combine(Device.Current.Folder, "1.levels"), Path.Combine(Device.Current.Folder, "out"));

    public void Dispose() => player.Dispose();

    [Fact]
    public void A_folder_comes_out_as_it_went_in()
    {
        string source = Path.Combine(Device.Current.Folder, "in");
        Directory.CreateDirectory(Path.Combine(source, "main"));
        File.WriteAllText(Path.Combine(source, "main", "12.txt"), "a level");
        File.WriteAllText(Path.Combine(source, "main", "13.txt"), "");
        File.WriteAllText(Path.Combine(source, "LevelManifest.json"), "{}");
        File.WriteAllText(Path.Combine(source, "notes"), "not for players");
        Directory.CreateDirectory(Path.Combine(target, "main"));
        // Longer than the new text (25 characters against 7), so a splitter that wrote over it
        // without cutting it off would leave a tail behind.
        File.WriteAllText(Path.Combine(target, "main", "12.txt"), "an older and longer level");

        var (error, header, _) = Wait((progress, done) => FileCombine.CombineFilesAsync(source, bundle, progress, done, path => !path.EndsWith("notes")));
        Assert.Null(error);
        // Length and hash in the returned header describe the finished bundle file, not the header
        // inside it.
        Assert.Equal((new System.IO.FileInfo(bundle).Length, Utility.GetCRC32Hash(File.ReadAllBytes(bundle))), (header!.length, header.hash));

        (error, header, var steps) = Wait((progress, done) => FileCombine.DeCombineFileAsync(bundle, target, progress, done));
        Assert.Null(error);
        Assert.Equal(["/LevelManifest.json", "/main/12.txt", "/main/13.txt"], header!.files.Select(file => file.name));
        // Progress goes by number of files, not by bytes: the sizes are 2, 7 and 0, so bytes would
        // have given 2/9 after the first file.
        Assert.Equal([0, 1 / 3f, 2 / 3f, 1], steps);
        Assert.Equal(["{}", "a level", ""], header.files.Select(file => File.ReadAllText(target + file.name)));
        // Three files and no more: the filtered notes are missing, and no temporary file is left.
        Assert.Equal(3, Directory.GetFiles(target, "*", SearchOption.AllDirectories).Length);
    }

    /// <summary>Whoever has the old file open reads it to its end, so at no moment is there half a new one.</summary>
    [Fact]
    public void A_file_is_replaced_at_a_stroke()
    {
        string level = Path.Combine(target, "good");
        WholeFile.Write(level, "an older level");
        // FileShare.Delete allows the file to be replaced while this reader holds it open.
        using var old = new StreamReader(new FileStream(level, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete));
        Write(new FileCombineHeader { files = [new FileInfo("good", null, 4)] }.Write());
        Assert.Null(Split().Error);
        // The reader has read nothing until now, so the older text can only come from the old file
        // itself. Writing the new bytes into that file in place would fail here.
        Assert.Equal("an older level", old.ReadToEnd());
        Assert.Equal([level], Directory.GetFiles(target));
        Assert.Equal([1, 2, 3, 4], File.ReadAllBytes(level));
    }

    /// <summary>A bundle that lies is refused as a whole.</summary>
    [Theory]
    [InlineData("../evil", 4)]
    [InlineData("a/../../evil", 4)]
    [InlineData(@"a\..\..\evil", 4)]
    [InlineData("C:/evil", 4)]
    [InlineData("a/", 4)]
    [InlineData("", 4)]
    [InlineData("evil", 5)]
    [InlineData("evil", -1)]
    [InlineData("evil", long.MaxValue)]
    public void Nothing_is_written_outside_the_folder_or_beyond_the_bundle(string name, long length)
    {
        // Four content bytes follow the header, so a length of 4 fits and just the name is wrong,
        // while 5 is one byte too many and long.MaxValue overflows if added to a position. The
        // sound entry comes first on purpose: the whole list must be checked before anything is
        // written, or its file would be found.
        Write(new FileCombineHeader { files = [new FileInfo("good", null, 0), new FileInfo(name, null, length)] }.Write());
        Refused();
    }

    [Fact]
    public void A_damaged_header_is_refused()
    {
        byte[] good = new FileCombineHeader { files = [new FileInfo("good", "12345678", 4)] }.Write();
        Write(good);
        // The undamaged bundle passes first, so the refusals below are due to the damage. Its
        // output must go again, because Refused accepts nothing beside the bundle.
        Assert.Null(Split().Error);
        Directory.Delete(target, recursive: true);

        // The file ends at good.Length + 4, so + 5 claims a header that reaches one byte past the
        // end.
        foreach (long size in new[] { 0, -1, good.Length - 1, good.Length + 5, long.MaxValue }) Refused(size);
        for (int i = 0; i < good.Length; i++)
        {
            // Whatever one wrong byte makes of it, there is an answer, and at most a harmless file.
            byte[] bad = [.. good];
            // Flips four bits, so the byte is sure to differ.
            bad[i] ^= 0x55;
            Write(bad);
            // The result is open, since a changed letter in the name still makes a valid bundle.
            // What counts is that Wait gets its callback.
            Split();
            if (Directory.Exists(target)) Directory.Delete(target, recursive: true);
        }
        // No changed name has led to a file beside the target folder.
        Assert.Equal(["1.levels"], Directory.GetFileSystemEntries(Device.Current.Folder).Select(Path.GetFileName));

        void Refused(long size)
        {
            Write(good, size);
            // The local function hides the method of the same name, hence "this".
            this.Refused();
        }
    }

    [Fact]
    public void A_missing_bundle_is_reported()
    {
        var (error, header, steps) = Split();
        Assert.Equal(($"文件{bundle}不存在。", null), (error, header));
        Assert.Equal([0], steps);
    }

    /// <summary>
    /// Without a size the prefix tells the true header length; a given size replaces it and may be
    /// false. The four bytes at the end are the content that the header's entries share out.
    /// </summary>
    private void Write(byte[] header, long? size = null) =>
        File.WriteAllBytes(bundle, [.. BitConverter.GetBytes(size ?? header.Length), .. header, 1, 2, 3, 4]);

    private void Refused()
    {
        Assert.NotNull(Split().Error);
        Assert.Equal([bundle], Directory.GetFileSystemEntries(Device.Current.Folder));
    }

    private (string? Error, FileCombineHeader? Header, List<float> Progress) Split() =>
        Wait((progress, done) => FileCombine.DeCombineFileAsync(bundle, target, progress, done));

    /// <summary>
    /// The result is a nullable tuple, because a null error means success and could not also mean
    /// "not finished yet".
    /// </summary>
    private static (string? Error, FileCombineHeader? Header, List<float> Progress) Wait(Action<FileCombine.Progress, FileCombine.Completed> work)
    {
        (string?, FileCombineHeader?)? result = null;
        var steps = new List<float>();
        work(steps.Add, (error, header) => result = (error, header));
        Steps.Until(() => result is not null);
        return (result!.Value.Item1, result.Value.Item2, steps);
    }
}
