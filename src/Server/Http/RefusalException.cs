namespace MatchGame.Server;

/// <summary>The call was understood, and the answer is no.</summary>
internal sealed class RefusalException(int code) : Exception
{
    public int Code => code;
}
