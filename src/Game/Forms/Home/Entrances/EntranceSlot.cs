using System.Numerics;
using Engine;

namespace MatchGame;

/// <summary>An entrance's place in its column, which closes up while the event shows nothing.</summary>
public sealed class EntranceSlot : Component
{
    private const float AppearTime = 0.3f;

    /// <summary>What the event shows and hides.</summary>
    public SceneObject tile = null!;

    /// <summary>The part that hops on it.</summary>
    public SceneObject picture = null!;

    public LayoutItem place = null!;

    /// <summary>Of the tile, and of its height in the column.</summary>
    public float size = 1;

    public bool Shown => tile.ActiveSelf;

    /// <summary>Reminds the player of the entrance.</summary>
    public void Hop()
    {
        if (picture.Parent is not null && picture.ActiveInHierarchy) picture.Hop(picture.LocalPosition.Y);
    }

    protected override void OnStart()
    {
        Object.Area!.SizeDelta *= new Vector2(1, size);
        tile.LocalScale = new Vector3(size, size, 1);
        place.Ignored = !Shown;
        tile.Switched += Fit;
    }

    private void Fit()
    {
        bool appears = Shown && place.Ignored;
        place.Ignored = !Shown;
        if (!appears) return;
        tile.KillTweens();
        tile.LocalScale = new Vector3(0, 0, 1);
        tile.ScaleTo(size, AppearTime).Ease(Ease.OutBack);
    }
}
