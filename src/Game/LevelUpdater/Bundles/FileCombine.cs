namespace MatchGame;

/// <summary>
/// Many files in one: the header's size in eight bytes, the header, then the files one after the other. Packing and unpacking run on
/// threads of their own; their callbacks come on the game's thread, the completion last.
/// </summary>
public static partial class FileCombine
{
    private const int SizeBytes = sizeof(long);

    /// <summary>From 0 to 1.</summary>
    public delegate void Progress(float progress);

    /// <summary>The error's text, or null when all went well.</summary>
    public delegate void Completed(string? error, FileCombineHeader? header);

    public static void InvokeProgressOnMainThread(Progress? action, float progress) => Dispatcher.Run(() => action?.Invoke(progress));

    public static void InvokeCompletedOnMainThread(Completed? action, string? error, FileCombineHeader? header) =>
        Dispatcher.Run(() => action?.Invoke(error, header));

    public static void CopySteam(Stream source, Stream target, byte[] buffers, long length)
    {
        while (length > 0)
        {
            int read = source.Read(buffers, 0, (int)Math.Min(buffers.Length, length));
            if (read == 0) throw new EndOfStreamException($"The bundle ends {length} bytes too early.");
            target.Write(buffers, 0, read);
            length -= read;
        }
    }

    private static void RunOnThread(string what, Action work, Completed? onCompleted)
    {
        try
        {
            new Thread(() => work()) { IsBackground = true }.Start();
        }
        catch (Exception fault) when (fault is OutOfMemoryException or ThreadStartException)
        {
            onCompleted?.Invoke($"{what}文件失败。error:{fault.Message}\r\n{fault.StackTrace}", null);
        }
    }
}
