/*
 * Writes the bodies of the start-up requests as bare values, so the order of the calls in each
 * Serialize is the wire layout, and moving one changes how the values behind it are read. Every
 * body begins with the project id; the rest comes from the SDK's configuration and the record's
 * own parameters.
 */
using MessagePack;
using Nimbrel.config;
using Nimbrel.entry;

namespace Nimbrel.request;

internal sealed record Req_Launch(string? userId, LaunchParams launchParams) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer)
    {
        writer.Project().Text(userId).Language().Platform().Channel().Ints(launchParams.keyList);
        // The line above has by then written a count of 0 for a null or empty list, and the body
        // ends with it.
        if (launchParams.keyList is null or []) return; // nothing else belongs to a request without sections
        writer.Ints(launchParams.topCategoryList).Pairs(launchParams.configMd5Dict ?? []);
    }
}

internal sealed record Req_TopInfo(string? userId, List<int>? topCategoryList) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(userId).Platform().Ints(topCategoryList);
}

internal sealed record Req_FameInfo : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Platform();
}

internal sealed record Req_QueryConfigInfo(string? userId, OrderedDictionary<int, string>? configMd5Dict) : ICustomSerialize
{
    /// <summary>
    /// Unlike Req_Launch, which sends a missing map as an empty array, this throws while the body
    /// is being written.
    /// </summary>
    public void Serialize(ref MessagePackWriter writer) =>
        writer.Project().Platform().Channel().Version().Text(userId).Language().Pairs(configMd5Dict ?? throw new ArgumentNullException(nameof(configMd5Dict)));
}

internal sealed record Req_QueryServerTime : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project();
}

internal sealed record Req_QueryVersionUpdateInfo(string? userId) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Platform().Channel().Version().Text(userId).Language();
}
