namespace EliminateModule;

/// <summary>A level text that cannot be played. It names the faulty record and where in the level it stands.</summary>
public sealed class LevelDataException(string record, string problem, string place = "") : Exception
{
    public string Record => record;

    public override string Message =>
        place.Length == 0 ? $"{record}: {problem}" : $"{record} at {place}: {problem}";

    internal LevelDataException Within(string parent) =>
        new(record, problem, place.Length == 0 ? parent : parent + "." + place);
}
