using MessagePack;

namespace MatchGame.Server;

/// <summary>The forms of requests and replies. Requests are bare values; replies are arrays that begin with a code.</summary>
internal static class Packing
{
    public static string ReadText(this ref MessagePackReader request) => request.ReadString() ?? throw new InvalidDataException("A text is missing.");

    public static List<int> ReadInts(this ref MessagePackReader request)
    {
        List<int> values = [];
        for (int left = request.ReadArrayHeader(); left > 0; left--) values.Add(request.ReadInt32());
        return values;
    }

    /// <summary>Values are known by their places alone: when some are left over, all may have been misunderstood.</summary>
    public static void ReadEnd(this ref MessagePackReader request)
    {
        if (!request.End) throw new InvalidDataException("The request is too long.");
    }

    /// <summary>The whole reply, when there is nothing to say but the code.</summary>
    public static void Code(this ref MessagePackWriter reply, int code)
    {
        reply.Begin(2, code);
        reply.WriteNil();
    }

    public static void Begin(this ref MessagePackWriter reply, int count, int code)
    {
        reply.WriteArrayHeader(count);
        reply.Write(code);
    }
}
