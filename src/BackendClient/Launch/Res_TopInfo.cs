/*
 * Reads the leaderboard reply: the seconds, the boards of players and teams, then the server's
 * time. Unless the code is 200 and a body follows, both dictionaries stay empty and the numbers
 * stay 0.
 */
using MessagePack;
using Nimbrel.config;
using Nimbrel.entry;

namespace Nimbrel.response;

public sealed class Res_TopInfo : ICustomDeserialize
{
    public int code;
    public Dictionary<int, List<TopInfo>> topInfoDictionary = [];
    public Dictionary<int, List<TeamTopInfo>> teamTopInfoDictionary = [];

    /// <summary>Until the server makes the leaderboards anew.</summary>
    public int refreshSecond;

    /// <summary>Milliseconds since 1970, UTC.</summary>
    public long curServerTime;

    public void Deserialize(ref MessagePackReader reader)
    {
        if (!reader.HasMore(out code) || code != Constants.code_200) return;
        refreshSecond = reader.ReadInt32();
        var boards = Boards.Read(ref reader);
        (topInfoDictionary, teamTopInfoDictionary) = (boards.Players, boards.Teams);
        // Comes out right only if Boards.Read has consumed exactly the boards.
        curServerTime = reader.ReadInt64();
    }
}
