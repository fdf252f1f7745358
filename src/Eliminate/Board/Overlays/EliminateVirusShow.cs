using Engine;

namespace EliminateModule;

/// <summary>A corner of what creeps over the board. It may bear one of several bubbles, the same for the whole level.</summary>
public sealed class EliminateVirusShow : CornerShow
{
    public SceneObject[] bubbles = [];

    private int randBubbleIndex = -1;

    public int RandomBubbleIndex => randBubbleIndex >= 0 ? randBubbleIndex : randBubbleIndex = Scene.ShowRandom.Below(bubbles.Length);

    public void SetVirus(int state) => Show(state);

    public override void HideAll()
    {
        base.HideAll();
        HideBubble();
    }

    public void ShowBubble()
    {
        if (bubbles.Length > 0) bubbles[RandomBubbleIndex].SetActive(true);
    }

    public void HideBubble()
    {
        foreach (var bubble in bubbles) bubble.SetActive(false);
    }
}
