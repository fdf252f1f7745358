namespace UIFramework;

/// <summary>Which node of the root canvas a form hangs under.</summary>
public enum UIFormType
{
    Normal,
    Fixed,
    PopUp,
}
