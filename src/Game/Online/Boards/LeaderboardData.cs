namespace MatchGame;

/// <summary>A row of a leaderboard. Most of it was written by another player's game.</summary>
public sealed class LeaderboardData
{
    /// <summary>By this the server tells players from each other without their ids.</summary>
    public string encryptUserId { get; set; } = "";

    public int Competitiontrophy { get; set; }

    /// <summary>The end of the paid season pass.</summary>
    public DateTime PassCheckVip { get; set; }

    public DateTime CompetitionEndTime { get; set; }

    public int PlayerStars { get; set; }

    public int PlayerLevel { get; set; }

    /// <summary>In Base64.</summary>
    public string? UserNickName { get; set; }

    public string? HeadName { get; set; }

    public string? TeamId { get; set; }

    public string? TeamName { get; set; }

    // Of a team
    public string? id { get; set; }

    public string? name { get; set; }

    public string? logo { get; set; }

    public int curMemberCount { get; set; }

    public int maxMemberCount { get; set; }

    public int score { get; set; }
}
