namespace Engine;

/// <summary>The program's log. Lines go to the standard error stream unless a host sets another place.</summary>
public static class Log
{
    [ThreadStatic] private static List<string>? captured;

    /// <summary>Receives every line with its level; may be called from any thread.</summary>
    public static Action<LogLevel, string> Sink { get; set; } = ConsoleLog.Write;

    public static void Info(string text) => Write(LogLevel.Info, text);

    public static void Warning(string text) => Write(LogLevel.Warning, text);

    public static void Error(string text) => Write(LogLevel.Error, text);

    public static void Error(Exception error) => Write(LogLevel.Error, error.ToString());

    /// <summary>Collects this thread's warnings and errors instead of writing them, until disposed: for tests and checks.</summary>
    public static Capture Collect() => new();

    private static void Write(LogLevel level, string text)
    {
        if (captured is not null && level != LogLevel.Info) captured.Add($"{level}: {text}");
        else if (captured is null) Sink(level, text);
    }

    public sealed class Capture : IDisposable
    {
        private readonly List<string>? outer = captured;

        internal Capture() => captured = Lines;

        public List<string> Lines { get; } = [];

        public void Dispose() => captured = outer;
    }
}
