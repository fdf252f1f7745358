/*
 * Writes the bodies of the team event requests as bare values behind the project id. The requests
 * for the current battle, the current treasure and the user's team data have the same layout, so
 * only the path chosen in NimbrelSdk tells them apart.
 */
using MessagePack;
using Nimbrel.config;

namespace Nimbrel.request;

internal sealed record Req_QueryTeamBattleInfo(string userId) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(userId);
}

internal sealed record Req_QueryHistoryTeamBattleInfo(string battleId, string userId) : ICustomSerialize
{
    /// <summary>
    /// The battle comes before the user; both are texts, so a swap would still give a well-formed
    /// body.
    /// </summary>
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(battleId).Text(userId);
}

internal sealed record Req_QueryTeamTreasureInfo(string userId) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(userId);
}

internal sealed record Req_QueryHistoryTeamTreasureInfo(string treasureId, string userId) : ICustomSerialize
{
    /// <summary>
    /// Laid out like the query for a past battle, with the event's id first.
    /// </summary>
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(treasureId).Text(userId);
}

/// <summary>Sends the user first, unlike the query for a past treasure.</summary>
internal sealed record Req_CompleteTeamTreasure(string treasureId, string userId) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(userId).Text(treasureId);
}

internal sealed record Req_QueryUserTeamData(string userId) : ICustomSerialize
{
    public void Serialize(ref MessagePackWriter writer) => writer.Project().Text(userId);
}
