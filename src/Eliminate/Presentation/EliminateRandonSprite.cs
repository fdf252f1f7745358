using Engine;

namespace EliminateModule;

/// <summary>Takes another of its pictures each time it is shown.</summary>
public sealed class EliminateRandonSprite : Component
{
    public Sprite[] sprites = [];

    protected override void OnEnable()
    {
        if (sprites.Length > 0 && Get<SpriteRenderer>() is { } picture) picture.Sprite = Scene.ShowRandom.Pick(sprites);
    }
}
