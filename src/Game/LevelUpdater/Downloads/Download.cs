using System.Text.RegularExpressions;
using UIFramework;

namespace MatchGame;

/// <summary>
/// One file that comes through the net: first into a partial file, named after its checksum, from which a cut transfer goes on; to its
/// own place only when length and checksum are right.
/// </summary>
public partial class Download
{
    private HttpTransfer? _request;
    private FileStream? _stream;
    private long furthest;

    public required string url { get; init; }

    public required string filename { get; init; }

    /// <summary>CRC32 as eight hexadecimal digits.</summary>
    public required string hash { get; init; }

    public required long len { get; init; }

    /// <summary>Otherwise the file stays at <see cref="tempPath"/>.</summary>
    public bool CopyAfterDownloadFinished { get; set; } = true;

    public string tempPath => Path.Combine(Device.Current.CacheFolder, hash.ToLowerInvariant());

    /// <summary>Bytes in the partial file.</summary>
    public long position { get; private set; }

    public string? error { get; private set; }

    /// <summary>What has come so far is right as far as anyone can tell, so the next try goes on from there.</summary>
    public bool resumable { get; private set; }

    /// <summary>Tries in a row that a lost connection ended. They count anew once more has come than ever before; an answer alone says nothing.</summary>
    public int losses { get; private set; }

    public bool isFinished { get; internal set; }

    public bool isCopying { get; internal set; }

    public bool canceled { get; private set; }

    public static bool IsChecksum(string? text) => text is not null && Digits().IsMatch(text);

    /// <summary>The list of versions comes from outside, and the hash becomes a file's name.</summary>
    public void Check()
    {
        if (!IsChecksum(hash)) throw new ArgumentException($"'{hash}' is no checksum.");
        if (len < 0) throw new ArgumentException($"A file cannot be {len} bytes long.");
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || address.Scheme is not ("https" or "http")) throw new ArgumentException($"'{url}' is no web address.");
        position = File.Exists(tempPath) ? new System.IO.FileInfo(tempPath).Length : 0;
    }

    public virtual void Start()
    {
        (error, resumable, isFinished, canceled) = (null, false, false, false);
        try
        {
            Directory.CreateDirectory(Device.Current.CacheFolder);
            _stream = new FileStream(tempPath, FileMode.OpenOrCreate, FileAccess.Write, FileShare.Read, bufferSize: 0);
            position = _stream.Seek(0, SeekOrigin.End);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Fail(fault);
            return;
        }
        if (position < len) _request = HttpTransfer.Start(url, position, new DownloadHandler(this));
        else isFinished = true;
    }

    public void Cancel(bool save)
    {
        canceled = true;
        _request?.Abort();
        Close();
        if (save) return;
        File.Delete(tempPath);
        furthest = 0;
    }

    public void Pause() => Cancel(save: true);

    public void UnPause() => Start();

    public void Retry()
    {
        Cancel(save: false);
        Start();
    }

    /// <summary>The transfer has ended, well or not.</summary>
    public void Finish()
    {
        if (_request?.HttpError is var (status, text)) error = $"Error downloading [{url}]: [{(int)status}] [{text}]";
        if (_request?.NetworkError is { } fault) (error, resumable, losses) = ($"Error downloading [{url}]: [{fault}]", true, losses + 1);
        else losses = 0;
        Close();
    }

    public bool IsValid()
    {
        if (!File.Exists(tempPath)) return false;
        using var file = File.OpenRead(tempPath);
        if (file.Length != len)
        {
            error = $"文件长度校验不通过，期望值:{len}，实际值:{file.Length}";
            return false;
        }
        string found = Utility.GetCRC32Hash(file);
        if (found.Equals(hash, StringComparison.OrdinalIgnoreCase)) return true;
        error = $"文件hash校验不通过，期望值:{hash}，实际值:{found}";
        return false;
    }

    /// <summary>The reply begins at that byte: at 0 when the server sends the whole file again.</summary>
    public bool Rewind(long from)
    {
        if (from > position) return false;
        if (from == position) return true;
        _stream!.SetLength(from);
        position = from;
        return true;
    }

    /// <summary>False when there is no use in more.</summary>
    public bool Write(byte[] buffer, int index, int dataLength)
    {
        try
        {
            _stream!.Write(buffer, index, dataLength);
            position += dataLength;
            if (position > furthest) (furthest, losses) = (position, 0);
            return position <= len;
        }
        catch (IOException fault)
        {
            Fail(fault);
            return false;
        }
    }

    /// <summary>Takes the verified file to its place.</summary>
    public virtual bool Copy()
    {
        Close();
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(filename))!);
        File.Move(tempPath, filename, overwrite: true);
        isCopying = false;
        return true;
    }

    public override string ToString() => $"{url}, size:{len}, hash:{hash}";

    private void Fail(Exception fault) => (error, resumable, isFinished) = (fault.Message, true, true);

    private void Close()
    {
        _stream?.Dispose();
        (_stream, _request) = (null, null);
    }

    [GeneratedRegex(@"\A[0-9a-fA-F]{8}\z")]
    private static partial Regex Digits();
}
