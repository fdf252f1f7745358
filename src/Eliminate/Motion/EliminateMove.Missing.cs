using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>After the last move: what would have been needed jumps, again and again until there are moves or the level is left, so that the player sees how little it is.</summary>
public sealed partial class EliminateMove
{
    private const float MissingTime = 0.75f;
    private const float MissingRest = 1.5f;
    private const float MissingPart = 0.3f; // of a hint's cycle: its two nudges
    private const float MissingGrowth = 1.6f; // against a hint

    public void ShowMissing()
    {
        HeldItem[] missing = [.. Missing(manager.Cells).Select(item => new HeldItem(item))];
        if (missing.Length > 0) StartRoutine(Show(missing));
    }

    public IEnumerable<EliminateItem> Missing(IEnumerable<EliminateGrid> cells) => cells.SelectMany(grid => grid.items).OfType<EliminateItem>()
        .Where(item => item.GetWaveTransform() is not null && (manager.IsTarget(item.itemType) || manager.IsTarget(item.TargetTypeOnDestroy())));

    private IEnumerator<Wait> Show(HeldItem[] missing)
    {
        do
        {
            for (float rate = 0; rate < 1; rate += Scene.Clock.StepTime / MissingTime)
            {
                float size = 1 + (hintScale.Evaluate(rate * MissingPart) - 1) * MissingGrowth;
                foreach (var held in missing)
                {
                    if (!held.Alive) continue;
                    held.Item.GetWaveTransform()!.LocalScale = new Vector3(size, size, 1);
                    Glow(held.Item, size);
                }
                yield return Wait.Step;
            }
            foreach (var held in missing)
            {
                if (!held.Alive) continue;
                held.Item.ResetWaveTransform();
                held.Item.HidePromptGlow();
            }
            yield return Wait.Seconds(MissingRest);
        } while (manager.isLose);
    }
}
