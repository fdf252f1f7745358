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

    /// <summary>For logs.</summary>
    public override string ToString() => $"""
        第 <b>{step}</b> 步，策略 <b>{strategyName}</b>， 预演状态 <b>{rehearsalState}</b>， 实际生成状态 <b>{generateState}</b>
        是否生成了比需求更高级别的道具？ {generateAdvanced}
        是否生成了比需求更底级别的道具？ {generateLower}
        是否生成的指定类型道具超出期望数量？ {generateExceed}
        实际生成的彩球数 = {generateExchangeNumber}
        实际生成的炸弹数 = {generateBombNumber}
        实际生成的横消数 = {generateHorizonNumber}
        实际生成的竖消数 = {generateVerticalNumber}
        实际生成的飞机数 = {generateMissileNumber}
        实际纯三消数 = {matchNumber}
        """;
}
