namespace MatchGame;

/// <summary>How the climb's last level ended, as long as the player hasn't seen it.</summary>
public enum MagmaActivityVictoryOrFailEnum
{
    None = 0,
    Victory = 1,
    Fail = 2,
}
