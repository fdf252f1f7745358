using UIFramework;

/// <summary>The main screen's page for teams. There are none yet, and it says so.</summary>
public sealed class TeamUIForm : BaseItem
{
    public int _MainUIID;
}
