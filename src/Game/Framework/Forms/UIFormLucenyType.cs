namespace UIFramework;

/// <summary>What lies behind a pop-up.</summary>
public enum UIFormLucenyType
{
    /// <summary>Nothing to see, but touches end there.</summary>
    Lucency,
    Translucence,
    ImPenetrable,

    /// <summary>No mask: touches reach what lies below.</summary>
    Pentrate,
}
