namespace MatchGame.Server;

/// <summary>What the game understands.</summary>
internal static class ReplyCode
{
    /// <summary>Somebody else was there first; the reply says who, or with what.</summary>
    public const int Taken = 100;

    public const int Done = 200;
    public const int WrongParameters = 1001;
    public const int UnknownUser = 1002;
    public const int AlreadyBound = 1003;
    public const int UnknownProject = 1004;

    // For archives only.
    public const int UploadCodeExpired = 1004;
    public const int NewerArchive = 1005;
}
