using System.Text.Json.Nodes;

namespace MatchGame.Server;

/// <summary>What the groups of a category have in common.</summary>
internal abstract class GroupKind
{
    private static readonly GroupKind plain = new Plain();
    private static readonly GroupKind competition = new CrownCompetition();
    private static readonly GroupKind race = new BalloonRace();

    public abstract int Seats { get; }

    /// <summary>How long after its first member others may still join.</summary>
    public abstract TimeSpan Open { get; }

    /// <summary>Whether a member who joins again gets into another group.</summary>
    public virtual bool Repeats => false;

    public static GroupKind Of(int category) => category switch { 2 => competition, 3 => race, _ => plain };

    /// <summary>What the group sees of a user.</summary>
    public virtual string Show(string data, string card) => data;

    /// <summary>From when on the invented players do nothing any more; <paramref name="now"/> as long as they do.</summary>
    public virtual DateTimeOffset End(IReadOnlyList<InventedPlayer> rivals, Group group, DateTimeOffset now) => now;

    /// <summary>What the group sees of an invented player at a moment; null if it has none.</summary>
    public virtual JsonObject? Show(InventedPlayer rival, Group group, DateTimeOffset now) => null;

    private sealed class Plain : GroupKind
    {
        public override int Seats => 30;

        public override TimeSpan Open => TimeSpan.MaxValue;
    }
}
