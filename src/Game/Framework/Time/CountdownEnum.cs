namespace UIFramework;

/// <summary>How a timer's text shows the seconds that are left.</summary>
public enum CountdownEnum
{
    /// <summary>Not at all.</summary>
    NORMAL,

    /// <summary>As an end that is days away.</summary>
    UpperLimitDay,

    /// <summary>As an end that is minutes away.</summary>
    UpperLimitMinute,
}
