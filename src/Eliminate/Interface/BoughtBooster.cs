using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>A booster that was just bought, on its way from where it was sold to its button.</summary>
public static class BoughtBooster
{
    private const float SaleCloses = 0.14f, FlyTime = 0.45f;

    /// <summary>Seconds until it lands.</summary>
    public const float Time = SaleCloses + FlyTime;

    /// <param name="picture">On the button.</param>
    /// <param name="badge">The number beside it, which shows when the booster is there.</param>
    /// <param name="above">What it flies on, over the button's neighbours.</param>
    /// <param name="size">Of the flying picture at the start, as a multiple.</param>
    public static void FlyTo(SceneObject picture, SceneObject badge, SceneObject above, Vector3 from, float size, Action landed)
    {
        var flying = picture.Copy(above);
        flying.SetActive(true);
        flying.Position = from;
        flying.LocalScale *= size;
        badge.KillTweens();
        badge.LocalScale = new Vector3(0, 0, 1);
        new Sequence(flying).Interval(SaleCloses).Append(flying.MoveTo(picture.Position, FlyTime).Ease(Ease.InBack)).Join(flying.ScaleTo(1, FlyTime).Ease(Ease.InQuad)).Call(() =>
        {
            flying.Destroy();
            badge.ScaleTo(1, 0.3f).Ease(Ease.OutBack);
            picture.KillTweens();
            picture.LocalScale = new Vector3(1.35f, 1.35f, 1);
            picture.ScaleTo(1, 0.35f).Ease(Ease.OutBack);
            landed();
        });
    }
}
