using System.Numerics;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The star of a won level. It flies from where the player has seen it last to the level's stone, and stays there.</summary>
public sealed class WonStar : Component
{
    /// <summary>Seconds until the map has come out of the dark.</summary>
    public const float Dark = 0.38f;

    /// <summary>Seconds of the star at rest, and on its way.</summary>
    private const float Rest = 0.16f, Way = 0.55f;

    /// <summary>Seconds until it lies on the stone.</summary>
    public const float Time = Dark + Rest + Way;

    private const float Large = 4.2f;

    /// <summary>New levels bring one, but not those of coins.</summary>
    public static bool IsWon => TemporaryData.Current is { InNewLevel: true, LevelEnum: not LevelBtnEnum.GoldLevels };

    /// <summary>How far its way swings aside.</summary>
    private const float Swing = 150;

    private Vector3 home;

    public SceneObject star = null!;

    /// <summary>Switched on, it shows the blow.</summary>
    public SceneObject landed = null!;

    /// <param name="stone">Where the level lies on the map.</param>
    /// <param name="from">Where on the screen it starts.</param>
    /// <param name="then">Called when it has landed.</param>
    public void Fly(Vector2 stone, Vector3 from, Action then)
    {
        Object.Area!.AnchoredPosition = stone;
        star.KillTweens();
        landed.SetActive(false);
        star.SetActive(false);
        Object.SetActive(true);
        new Sequence(star).Interval(Dark).Call(() => Leave(from, then));
    }

    protected override void OnCreate() => home = star.LocalPosition;

    private void Leave(Vector3 from, Action then)
    {
        star.SetActive(true);
        star.Position = from;
        star.LocalScale = new Vector3(Large * 0.7f, Large * 0.7f, 1);
        var start = star.LocalPosition;
        var bend = Vector3.Lerp(start, home, 0.45f) + new Vector3(start.X < home.X ? -Swing : Swing, 0, 0);
        new Sequence(star)
            .Append(star.ScaleTo(Large, Rest).Ease(Ease.OutBack))
            .Append(star.MoveAlong([bend, home], Way, local: true).Ease(Ease.InQuad)).Join(star.ScaleTo(0.9f, Way).Ease(Ease.InQuad))
            .Call(() =>
            {
                landed.SetActive(true);
                SoundMgr.GetInstance().PlayAudioEffect("UI_star1");
                then();
            })
            .Append(star.ScaleTo(1.5f, 0.08f)).Append(star.ScaleTo(1, 0.14f))
            .Interval(1).Call(() => landed.SetActive(false)); // or it would play again with the map's next entrance
    }
}
