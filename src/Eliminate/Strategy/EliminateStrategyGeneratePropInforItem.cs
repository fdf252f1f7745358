using RehearsalState = EliminateModule.DynamicStrategyGeneratePropInfor.RehearsalState;
using GenerateState = EliminateModule.DynamicStrategyGeneratePropInfor.GenerateState;

namespace EliminateModule;

/// <summary>What became of the specials that the strategy wished for in one move.</summary>
public sealed class EliminateStrategyGeneratePropInforItem
{
    /// <summary>The moves used when it was noted.</summary>
    public int step;

    public string strategyName = "";
    public RehearsalState rehearsalState;
    public GenerateState generateState;

    /// <summary>A special came that ranks below everything wished for.</summary>
    public bool generateLower;

    /// <summary>More of a kind came than wished for.</summary>
    public bool generateExceed;

    /// <summary>A special came that ranks above everything wished for.</summary>
    public bool generateAdvanced;

    public int generateExchangeNumber;
    public int generateBombNumber;
    public int generateHorizonNumber;
    public int generateVerticalNumber;
    public int generateMissileNumber;
    public int matchNumber;
}
