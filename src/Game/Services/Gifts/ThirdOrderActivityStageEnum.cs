namespace MatchGame;

/// <summary>How full the jar of the winning streak is.</summary>
public enum ThirdOrderActivityStageEnum
{
    NoStage,
    OneStage,
    TwoStage,
    ThreeStage,
}
