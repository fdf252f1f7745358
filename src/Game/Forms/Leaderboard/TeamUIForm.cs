using UIFramework;

/// <summary>The main screen's page for teams. There are none yet: it is the house of the creatures who cheer for the player.</summary>
public sealed class TeamUIForm : BaseItem
{
    public int _MainUIID;
}
