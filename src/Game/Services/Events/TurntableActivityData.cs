namespace MatchGame;

/// <summary>The prize wheel's day.</summary>
public sealed class TurntableActivityData
{
    /// <summary>Which day it is.</summary>
    public DateOnly updateDateTime { get; set; }

    /// <summary>Turns for adverts.</summary>
    public int ADNum { get; set; }

    /// <summary>No advert is offered before.</summary>
    public DateTime ADTime { get; set; }

    public int FreeNum { get; set; }

    /// <summary>Turns since the last box.</summary>
    public int BoxNum { get; set; }

    /// <summary>Boxes of this day.</summary>
    public int BoxReward { get; set; }

    /// <summary>1 once the wheel has opened by itself.</summary>
    public int popUp { get; set; }
}
