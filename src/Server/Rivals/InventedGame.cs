namespace MatchGame.Server;

/// <summary>A level that an invented player has played.</summary>
/// <param name="Luck">The less the better.</param>
internal readonly record struct InventedGame(DateTimeOffset End, double Luck)
{
    public bool Won => Luck < 1;

    /// <summary>All that a player has played since a moment. What was true once stays true: later calls only add levels.</summary>
    /// <param name="shortestPause">Between the levels of the keenest players, on average.</param>
    /// <param name="longestPause">Between those of the laziest.</param>
    /// <param name="leastSkill">The share of levels that the weakest players win; the best win 35 % more.</param>
    /// <param name="first">By when the first level has been played. By default one pause, whatever it is for the player.</param>
    public static IEnumerable<InventedGame> Of(InventedPlayer player, DateTimeOffset from, DateTimeOffset until, TimeSpan shortestPause, TimeSpan longestPause, double leastSkill = 0.5, TimeSpan? first = null)
    {
        var fate = player.Fate();
        double skill = leastSkill + 0.35 * fate.NextDouble();
        var pause = shortestPause * Math.Pow(longestPause / shortestPause, fate.NextDouble());
        for (var end = from + (first ?? pause) * fate.NextDouble(); end <= until; end += pause * (0.2 + 1.6 * fate.NextDouble()))
            yield return new(end, fate.NextDouble() / skill);
    }
}
