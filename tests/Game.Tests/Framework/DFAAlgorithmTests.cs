using Engine;
using Engine.Tests;

namespace UIFramework.Tests;

public sealed class DFAAlgorithmTests : IDisposable
{
    private readonly AssetFixture files = new();
    private readonly DFAAlgorithm filter = new();

    public DFAAlgorithmTests()
    {
        files.Write("Excel/Censorship_Sheet1.csv", "id,content\nint,text\n1,abc\n2,ab\n3,\n4,Bad\n5,ab");
        _ = new Scene { Assets = files.Assets() };
        filter.InitFilter();
    }

    public void Dispose() => files.Dispose();

    [Theory]
    [InlineData("abcd", 3, "***d")]
    [InlineData("abd", 2, "**d")]
    [InlineData("xBADy", 0, "x***y")]
    [InlineData("badBAD", 3, "******")]
    [InlineData("ba Name", 0, "ba name")]
    [InlineData("", 0, "")]
    public void The_longest_word_is_found_and_masked(string text, int lengthAtStart, string masked)
    {
        Assert.Equal(lengthAtStart, filter.SensitiveWordsLength(text, 0));
        Assert.Equal(masked, filter.StringCheckAndReplace(text));
        Assert.Equal(masked.Contains('*'), filter.IsSensitiveWords(text));
        Assert.Equal(0, filter.SensitiveWordsLength(text, text.Length + 1));
    }
}
