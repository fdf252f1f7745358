using MessagePack;

namespace MatchGame.Server;

/// <summary>The game that is served. Nearly every request begins with its name.</summary>
internal sealed record Project(string Id)
{
    public void Read(ref MessagePackReader request) => Check(request.ReadText());

    public void Check(string? id)
    {
        if (id != Id) throw new RefusalException(ReplyCode.UnknownProject);
    }
}
