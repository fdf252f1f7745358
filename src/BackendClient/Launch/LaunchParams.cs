namespace Nimbrel.entry;

public sealed class LaunchParams
{
    /// <summary>The wanted sections, by their keys in <see cref="Constants"/>.</summary>
    public List<int>? keyList;

    public List<int>? topCategoryList;

    /// <summary>By category, the digest of the configuration text that the caller already has.</summary>
    public OrderedDictionary<int, string>? configMd5Dict;
}
