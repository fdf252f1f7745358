namespace Engine;

/// <summary>Writes log lines to the standard error stream, in their colours where somebody sees them.</summary>
internal static class ConsoleLog
{
    private static readonly (string Mark, string Code)[] marks =
    [
        ("</color>", "\e[0m"), ("<color=red>", "\e[31m"), ("<color=green>", "\e[32m"), ("<color=orange>", "\e[33m"), ("<color=yellow>", "\e[93m"), ("<color=blue>", "\e[34m"),
    ];

    public static void Write(LogLevel level, string text)
    {
        if (text.Contains("</color>"))
            foreach (var (mark, code) in marks) text = text.Replace(mark, Console.IsErrorRedirected ? "" : code);
        Console.Error.WriteLine(level == LogLevel.Info ? text : $"{level}: {text}");
    }
}
