namespace Engine;

/// <summary>All tweens of a scene, oldest first. Their callbacks may start and kill others: a new one moves from the next step on.</summary>
internal sealed class TweenRunner
{
    private readonly List<Tween> tweens = [];

    public void Add(Tween tween) => tweens.Add(tween);

    public void KillAllOf(SceneObject target)
    {
        foreach (var tween in tweens) tween.KillAllOf(target);
    }

    public void Step(float step)
    {
        int count = tweens.Count;
        for (int i = 0; i < count; i++)
        {
            var tween = tweens[i];
            if (tween.Ended || tween.Inner) continue;
            try
            {
                tween.Advance(step);
            }
            catch (Exception error)
            {
                Log.Error(error);
                tween.Kill();
            }
        }
        tweens.RemoveAll(static tween => tween.Ended || tween.Inner);
    }
}
