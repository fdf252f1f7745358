namespace MatchGame;

/// <summary>The collection as it stands. It is saved as it is.</summary>
public sealed class CollectActivityDate
{
    /// <summary>The piece that is collected: up to 6 a colour, above a special.</summary>
    public int id { get; set; } = 1;

    public CollectActivityEnum collectActivityEnum { get; set; }

    /// <summary>Stages done, and so the place of the one that is being filled.</summary>
    public int index { get; set; }

    /// <summary>Stages whose gifts were given.</summary>
    public int oldIndex { get; set; }

    /// <summary>Pieces in the stage that is being filled.</summary>
    public int Num { get; set; }

    /// <summary>What a level has brought whose goals are met, until its win is counted.</summary>
    public int Kept { get; set; }

    /// <summary>UTC.</summary>
    public DateTime EndTime { get; set; }

    /// <summary>The stages, by their rows.</summary>
    public List<int> tabulation { get; set; } = [];

    public int failTitle { get; set; }

    public int failDescribe { get; set; }

    public int introduceTitle { get; set; }

    public int introduceDescribe { get; set; }

    public int quitDescribeCollectAndThirdOrder { get; set; }

    public int quitDescribeCollect { get; set; }

    /// <summary>The player has not been told of it yet.</summary>
    public bool popup { get; set; }
}
