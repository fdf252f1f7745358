namespace UIFramework;

public enum UIFormShowMode
{
    /// <summary>Over the others.</summary>
    Normal,

    /// <summary>On a stack; the one before stays visible.</summary>
    ReverseChange,

    /// <summary>All others hide meanwhile.</summary>
    HideOther,
}
