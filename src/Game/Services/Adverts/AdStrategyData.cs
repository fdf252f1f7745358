namespace MatchGame;

/// <summary>When a placement may show adverts.</summary>
/// <param name="OpenLevel">From that highest open level.</param>
/// <param name="CDs">Seconds to wait, by the number of adverts seen today; the last one holds from there on.</param>
/// <param name="Frequency">So many chances passed over make up for an interstitial's waiting time.</param>
/// <param name="TheDailyLimit">Less than 0 for none.</param>
public sealed record AdStrategyData(int OpenLevel, int[] CDs, int Frequency, int TheDailyLimit);
