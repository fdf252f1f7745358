/*
 * Holds the launch reply, whose body is a map from section number to section. Deserialize reads
 * the code, stops on nil or a code other than 200, and otherwise hands each key to ReadSection.
 * That method must consume the whole section, because the next key is read right behind it.
 * Sections may come in any order, and one that isn't sent leaves its fields as they were.
 */
using MessagePack;
using Nimbrel.config;
using Nimbrel.entry;

namespace Nimbrel.response;

/// <summary>The sections that the server sent; what it didn't send is null or 0.</summary>
public sealed class Res_Launch : ICustomDeserialize
{
    public int code;

    /// <summary>Milliseconds since 1970, UTC.</summary>
    public long serverTime;

    public List<UserEmail>? userEmailsList;
    public Dictionary<int, List<TopInfo>>? topInfoDictionary;
    public Dictionary<int, List<TeamTopInfo>>? teamTopInfoDictionary;
    public List<UserStrategy>? userStrategyList;

    /// <summary>Until the server makes the leaderboards anew.</summary>
    public int refreshSecond;

    public ServerUserInfo? serverUserInfo;
    public string? userTeamId;
    public List<ConfigInfo>? configInfoList;
    public List<SeniorGroupInfo>? seniorGroupInfoList;

    public void Deserialize(ref MessagePackReader reader)
    {
        if (!reader.HasMore(out code) || code != Constants.code_200) return;
        for (int left = reader.ReadMapHeader(); left > 0; left--) ReadSection(reader.ReadInt32(), ref reader);
    }

    private void ReadSection(int key, ref MessagePackReader reader)
    {
        switch (key)
        {
            case Constants.launch_key_1_server_time:
                serverTime = reader.ReadInt64();
                break;
            case Constants.launch_key_2_top:
                // The seconds stand bare before the boards; no array head is read here, unlike in
                // the team section.
                refreshSecond = reader.ReadInt32();
                var boards = Boards.Read(ref reader);
                (topInfoDictionary, teamTopInfoDictionary) = (boards.Players, boards.Teams);
                break;
            case Constants.launch_key_3_email:
                // An empty mailbox reads as null and so leaves the field alone. A mailbox whose
                // messages are all nil gives an empty list instead.
                userEmailsList = UserEmail.ReadAll(ref reader) ?? userEmailsList;
                break;
            case Constants.launch_key_4_strategy:
                userStrategyList = Filled(reader.ReadList(UserStrategy.Read)) ?? userStrategyList;
                break;
            case Constants.launch_key_5_user_data:
                serverUserInfo = ServerUserInfo.Read(ref reader);
                break;
            case Constants.launch_key_6_team_info:
                // The team id is wrapped in an array; its head has to be consumed to reach the
                // text, and its count isn't used.
                reader.ReadArrayHeader();
                userTeamId = reader.ReadString();
                break;
            case Constants.launch_key_7_config_info:
                configInfoList = Filled(reader.ReadList(ConfigInfo.Read)) ?? configInfoList;
                break;
            case Constants.launch_key_8_senior_group:
                seniorGroupInfoList = Filled(reader.ReadList(SeniorGroupInfo.Read)) ?? seniorGroupInfoList;
                break;
            default:
                // Steps over one whole value, nested ones included, so that a section with an
                // unknown number doesn't upset the keys behind it.
                reader.Skip();
                break;
        }
    }

    /// <summary>
    /// Turns an empty list into null, so that callers see an empty section just like one that
    /// wasn't sent.
    /// </summary>
    private static List<T>? Filled<T>(List<T> list) => list is [] ? null : list;
}
