using Engine;

namespace MatchGame;

/// <summary>
/// A lost life, told before the player's eyes, after an advert that covers it: the heart trembles and breaks, what it costs jumps out, and
/// the counter has one less.
/// </summary>
public sealed class LostLife : Component
{
    private const float Before = 0.45f, Tremble = 0.07f, Swell = 0.1f, Settle = 0.3f, Appear = 0.25f;
    private const float Tilt = 9, Swollen = 1.25f;

    public SceneObject whole = null!;
    public SceneObject broken = null!;
    public SceneObject cost = null!;

    /// <param name="counter">The life was taken when the level began, unseen.</param>
    public void Show(LifeColumn counter)
    {
        foreach (var part in (ReadOnlySpan<SceneObject>)[whole, broken, cost]) part.KillTweens();
        Object.KillTweens();
        Break(false);
        whole.LocalAngle = 0;
        cost.LocalScale = new(0, 0, 1);
        counter.ShowBefore();
        new Sequence(Object).Interval(Before).Call(() => TestCard.WhenGone(() => Lose(counter)));
    }

    private void Lose(LifeColumn counter) =>
        new Sequence(Object)
            .Append(whole.TurnTo(Tilt, Tremble)).Append(whole.TurnTo(-Tilt, Tremble)).Append(whole.TurnTo(Tilt, Tremble)).Append(whole.TurnTo(0, Tremble))
            .Call(() =>
            {
                Break(true);
                counter.ShowLoss();
            })
            .Append(broken.ScaleTo(Swollen, Swell)).Append(broken.ScaleTo(1, Settle).Ease(Ease.OutBack))
            .Join(cost.ScaleTo(1, Appear).Ease(Ease.OutBack));

    private void Break(bool isBroken)
    {
        whole.SetActive(!isBroken);
        broken.SetActive(isBroken);
    }
}
