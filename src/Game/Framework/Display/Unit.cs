using Engine;

namespace UIFramework;

/// <summary>Writes times and amounts in the game's short forms.</summary>
public static partial class Unit
{
    /// <summary>1D:2H:3M, 1H:2M:3S, 2M:3S.</summary>
    public static void ShowTime(Text text, int num) => Show(text, num, static time => time switch
    {
        { Days: > 0 } => $"{time.Days}D:{time.Hours}H:{time.Minutes}M",
        { Hours: > 0 } => $"{time.Hours}H:{time.Minutes}M:{time.Seconds}S",
        _ => $"{time.Minutes}M:{time.Seconds}S",
    });

    /// <summary>1d 2h, 1h 2m, 02:03.</summary>
    public static void ShowTime2(Text text, int num) => Show(text, num, static time => time switch
    {
        { Days: > 0 } => $"{time.Days}d {time.Hours}h",
        { Hours: > 0 } => $"{time.Hours}h {time.Minutes}m",
        _ => $"{time.Minutes:00}:{time.Seconds:00}",
    });

    /// <summary>1d 2h, 1h 2m, 2m 3s, 3s.</summary>
    public static void ShowTimeChat(Text text, int num) => Show(text, num, static time => time switch
    {
        { Days: > 0 } => $"{time.Days}d {time.Hours}h",
        { Hours: > 0 } => $"{time.Hours}h {time.Minutes}m",
        { Minutes: > 0 } => $"{time.Minutes}m {time.Seconds}s",
        _ => $"{time.Seconds}s",
    });

    /// <summary>Minutes and seconds, however many: 62:05.</summary>
    public static void ShowFrontTime(Text text, int num) => Show(text, num, static time => $"{(int)time.TotalMinutes:00}:{time.Seconds:00}");

    private static void Show(Text text, int seconds, Func<TimeSpan, string> write) =>
        text.Content = seconds < 0 ? "--" : write(TimeSpan.FromSeconds(seconds));
}
