using MessagePack;

namespace Nimbrel.entry;

public sealed class UserTeamData
{
    public bool isBattleOpen;
    public bool isBattleLessMinMember;
    public bool isBattleBan;
    public bool isTreasureOpen;
    public bool isTreasureChangeTeam;

    internal static UserTeamData Read(ref MessagePackReader reader)
    {
        reader.ReadArrayHeader();
        return new()
        {
            isBattleOpen = reader.ReadBoolean(),
            isBattleLessMinMember = reader.ReadBoolean(),
            isBattleBan = reader.ReadBoolean(),
            isTreasureOpen = reader.ReadBoolean(),
            isTreasureChangeTeam = reader.ReadBoolean(),
        };
    }
}
