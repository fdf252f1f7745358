namespace MatchGame;

/// <summary>What a row of the season pass shows.</summary>
public sealed record PassCheckData(Tables.PassCheck.Sheet1 Sheet1);
