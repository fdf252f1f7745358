using System.Numerics;
using Engine;

namespace MatchGame;

/// <summary>
/// An entrance's place in its column. It is small while nothing in it waits for the player, and while its event shows nothing the column
/// closes up.
/// </summary>
public sealed class EntranceSlot : Component
{
    private const float AppearTime = 0.3f, Calm = 0.8f;

    private SceneObject[] calls = [];
    private float size, height;

    /// <summary>What the event shows and hides.</summary>
    public SceneObject tile = null!;

    /// <summary>The part that hops on it.</summary>
    public SceneObject picture = null!;

    public LayoutItem place = null!;

    /// <summary>Parts of the tile that show when something waits.</summary>
    public string[] signs = [];

    public bool Shown => tile.ActiveSelf;

    /// <summary>Reminds the player of the entrance.</summary>
    public void Hop()
    {
        if (picture.Parent is not null && picture.ActiveInHierarchy) picture.Hop(picture.LocalPosition.Y);
    }

    protected override void OnStart()
    {
        calls = [.. signs.Select(tile.Find).OfType<SceneObject>()];
        height = Object.Area!.Height;
        place.Ignored = !Shown;
        foreach (var part in calls.Prepend(tile)) part.Switched += Fit;
        Fit();
    }

    private void Fit()
    {
        bool appears = Shown && place.Ignored;
        place.Ignored = !Shown;
        float wanted = Array.Exists(calls, static sign => sign.ActiveSelf) ? 1 : Calm;
        if (!appears && size == wanted) return;
        size = wanted;
        Object.Area!.SizeDelta = Object.Area.SizeDelta with { Y = height * size };
        tile.KillTweens();
        if (appears) tile.LocalScale = new Vector3(0, 0, 1);
        tile.ScaleTo(size, AppearTime).Ease(Ease.OutBack);
    }
}
