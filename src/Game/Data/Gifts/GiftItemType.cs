namespace MatchGame;

/// <param name="Path">The picture; empty when the thing has none.</param>
/// <param name="Reward">The picture on cells that show a reward.</param>
/// <param name="num">Seconds for what runs out.</param>
public sealed record GiftItemType(GameDataEnum typeID, string Path, string Reward, int num);
