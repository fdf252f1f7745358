using UIFramework;

/// <summary>A page without content.</summary>
public sealed class NullUIForm : BaseItem
{
    public int _MainUIID;
}
