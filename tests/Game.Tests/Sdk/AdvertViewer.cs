namespace MatchGame.Tests;

internal static class AdvertViewer
{
    /// <summary>Sees the advert that was asked for to its end and closes it.</summary>
    public static void WatchAdvert(this GamePlayer player)
    {
        player.Until(() => TestCard.IsOpen, "An advert", 5);
        player.Play(5);
        player.Press("front/accept");
        player.Step(5);
    }
}
