namespace MatchGame;

/// <summary>Takes what a transfer brings for its download.</summary>
public sealed class DownloadHandler(Download download)
{
    /// <summary>The reply begins at that byte of the file. False ends the transfer, here and below.</summary>
    public bool ReceiveStart(long position) => download.Rewind(position);

    public bool ReceiveData(byte[]? buffer, int dataLength)
    {
        if (buffer is null || dataLength == 0) return false;
        return download.canceled || download.Write(buffer, 0, dataLength);
    }

    public void CompleteContent() => download.isFinished = true;
}
