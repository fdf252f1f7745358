namespace MatchGame;

/// <summary>An offer that waits in its group for its turn.</summary>
/// <param name="id">A row of the shop's table.</param>
public sealed record ShopDate(int id);
