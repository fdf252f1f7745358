using System.Net;
using System.Text;

namespace Nimbrel;

/// <summary>
/// The form in which an archive goes up: the file, then three named texts. The file is streamed, and its length is sent ahead.
/// </summary>
internal sealed class ArchiveForm : HttpContent
{
    private const int piece = 4096;
    private readonly Stream archive;
    private readonly byte[] head;
    private readonly byte[] tail;

    public ArchiveForm(Stream archive, string fileName, string userId, string projectId, string uploadCode)
    {
        // A quote or a line break would end the name and begin a header of its own.
        if (fileName.AsSpan().ContainsAny('"', '\r', '\n')) throw new ArgumentException($"An archive can't be named {fileName}.", nameof(fileName));
        this.archive = archive;
        string boundary = TimeProvider.System.GetLocalNow().Ticks.ToString("x");
        head = Encoding.UTF8.GetBytes($"--{boundary}\r\nContent-Disposition: form-data; name=\"file\"; filename=\"{fileName}\"\r\n\r\n");
        tail = Encoding.UTF8.GetBytes($"{Field("userId", userId)}{Field("projectId", projectId)}{Field("uploadCode", uploadCode)}\r\n--{boundary}--");
        Headers.TryAddWithoutValidation("Content-Type", $"multipart/form-data; boundary={boundary}");

        string Field(string name, string text) => $"\r\n--{boundary}\r\nContent-Disposition: form-data; name=\"{name}\"\r\n\r\n{text}";
    }

    protected override bool TryComputeLength(out long length)
    {
        length = head.Length + archive.Length + tail.Length;
        return true;
    }

    protected override async Task SerializeToStreamAsync(Stream stream, TransportContext? context)
    {
        await stream.WriteAsync(head);
        await archive.CopyToAsync(stream, piece);
        await stream.WriteAsync(tail);
    }
}
