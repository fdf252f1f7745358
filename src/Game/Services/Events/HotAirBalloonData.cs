namespace MatchGame;

/// <summary>The balloon race, as the player stands in it. All times are UTC.</summary>
public sealed class HotAirBalloonData
{
    public HotAirBalloonEnum hotAirBalloonEnum { get; set; }

    /// <summary>That of the last race too.</summary>
    public string groupId { get; set; } = "";

    public DateTime startTime { get; set; }

    public DateTime endTime { get; set; }

    /// <summary>0, 1 or 2: how far the race goes.</summary>
    public int Stage { get; set; }

    public HotAirBalloonResultEnum hotAirBalloonResultEnum { get; set; }

    /// <summary>The result has not opened by itself yet.</summary>
    public bool EndPopUp { get; set; }

    /// <summary>The player's wins in a row. While a level runs 0: who never comes back from it has lost it.</summary>
    public int HotAirBalloonLevel { get; set; }

    public DateTime HotAirBalloonDateTime { get; set; }

    /// <summary>Older versions kept here when the player had all wins, and counted on from nothing after a lost level.</summary>
    public DateTime Finished
    {
        set
        {
            if (value != default) (HotAirBalloonLevel, HotAirBalloonDateTime) = (HotAirBalloonSchedule.Target(Stage), value);
        }
    }

    /// <summary>By the digest of their user id, in the order in which they came.</summary>
    public OrderedDictionary<string, PersonHotAirBalloonData> PersonHotAirBalloonData { get; set; } = [];

    /// <summary>As the player saw them last.</summary>
    public OrderedDictionary<string, PersonHotAirBalloonData> _OldPersonHotAirBalloonData { get; set; } = [];
}
