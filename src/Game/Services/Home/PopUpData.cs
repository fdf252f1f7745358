namespace MatchGame;

/// <param name="Priority">The highest comes first. 999 and 0 always have room.</param>
/// <param name="Position">Where on the way to the home screen it may open.</param>
/// <param name="Judge">Whether it is due; asked each time, for its side effects too.</param>
/// <param name="MustPoPUp">Always has room.</param>
public sealed record PopUpData(int Priority, string Position, Func<string, bool> Judge, Action<string> TurnOn, bool MustPoPUp)
{
    public bool HasRoom => MustPoPUp || Priority is 0 or 999;
}
