using EliminateModule;

namespace MatchGame;

/// <summary>Leads from the game into a level and out again.</summary>
public sealed class EliminateServices
{
    public void Init() { }

    public void EnterGame(int lv, LevelDifficulty levelDifficulty, List<PrePropType> prePropTypesList, ActivityPropSendShowStyle activityPropSendShowStyle, List<PrePropType> activityProps) { }

    public void Retry(int lv, LevelDifficulty levelDifficulty, List<PrePropType> prePropTypesList, ActivityPropSendShowStyle activityPropSendShowStyle, List<PrePropType> activityProps) { }

    public void BackButtonClick() { }
}
