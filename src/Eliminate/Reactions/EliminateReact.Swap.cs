using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>Two pieces change places. Only their pictures move: the manager exchanges the cells' contents when that is done.</summary>
public sealed partial class EliminateReact
{
    /// <summary>How much larger the dragged piece is half way.</summary>
    private const float SwapSwell = 0.08f;

    /// <param name="fromG">The cell of the dragged piece.</param>
    /// <param name="toG">The cell that it was dragged to.</param>
    /// <param name="isUniDirection">Two specials: one goes onto the other, or an effect covers their merge.</param>
    /// <param name="delay">Seconds before anything moves.</param>
    /// <param name="isSwitchBack">A refused swap on its way back.</param>
    /// <param name="onComplete">Not called when a piece was lost or appeared on the way; then both are back in their places.</param>
    public void Switch(EliminateGrid fromG, EliminateGrid toG, bool isUniDirection, float delay, bool isSwitchBack, Action? onComplete)
    {
        if (isUniDirection && !isSwitchBack)
        {
            if (fromG.GetMatchItem() is not { enableMatch: false } moved || toG.GetMatchItem() is not { } onto) return;
            string merge = MergeEffect(moved.itemType, onto.itemType);
            if (merge.Length > 0)
            {
                ShowBaseParticle(merge, toG.Object.Position)?.LineBombRotate(fromG, toG);
                onComplete?.Invoke();
                return;
            }
        }
        StartRoutine(SwitchTween(fromG, toG, isUniDirection, delay, isSwitchBack, onComplete));
    }

    private static string MergeEffect(EliminateItemType moved, EliminateItemType onto)
    {
        bool isBomb = moved == EliminateItemType.Bomb, ontoBomb = onto == EliminateItemType.Bomb;
        if (isBomb && ontoBomb) return EliminateConstant.PARTICLE_BIG_BOMB;
        return (isBomb && IsLine(onto)) || (ontoBomb && IsLine(moved)) ? EliminateConstant.PARTICLE_LINE_BOMB : "";

        static bool IsLine(EliminateItemType type) => type is EliminateItemType.Vertical or EliminateItemType.Horizon;
    }

    private IEnumerator<Wait> SwitchTween(EliminateGrid fromG, EliminateGrid toG, bool isUniDirection, float delay, bool isSwitchBack, Action? onComplete)
    {
        var (moved, other) = (new Swapped(fromG), new Swapped(toG));
        switching = true;
        for (; delay > 0; delay -= Scene.Clock.StepTime)
        {
            yield return Wait.Step;
            switching = true;
        }
        if (!isUniDirection && !isSwitchBack) ShowBaseParticle(DirectionEffect(fromG, toG), (fromG.Object.Position + toG.Object.Position) / 2);

        var (start, end) = (fromG.Object.Position, toG.Object.Position);
        var curve = manager.GetMover()!.switchCurve;
        moved.Hold(true);
        other.Hold(true);
        moved.Raise();
        float speed = EliminateMoveConfig.Instance.switchSpeed;
        for (float rate = Scene.Clock.StepTime * speed; rate < 1; rate += Scene.Clock.StepTime * speed)
        {
            var way = (end - start) * curve.Evaluate(rate);
            moved.Place(start + way, 1 + SwapSwell * MathF.Sin(MathF.PI * rate));
            if (!isUniDirection) other.Place(end - way, 1);
            switching = true;
            yield return Wait.Step;
        }

        switching = true;
        moved.Hold(false);
        other.Hold(false);
        bool unchanged = moved.Unchanged && other.Unchanged;
        moved.Place(unchanged ? end : start, 1);
        if (!isUniDirection || !unchanged) other.Place(unchanged ? start : end, 1);
        if (!unchanged || !isUniDirection) moved.Lower();
        if (unchanged) onComplete?.Invoke();
    }

    private static string DirectionEffect(EliminateGrid fromG, EliminateGrid toG) => (toG.hIndex - fromG.hIndex, toG.wIndex - fromG.wIndex) switch
    {
        (-1, 0) => EliminateConstant.PARTICLE_SWITCH_DOWN,
        (0, -1) => EliminateConstant.PARTICLE_SWITCH_LEFT,
        (0, 1) => EliminateConstant.PARTICLE_SWITCH_RIGHT,
        (1, 0) => EliminateConstant.PARTICLE_SWITCH_UP,
        _ => "",
    };

    /// <summary>One side of a swap: a cell and the piece that it held at the start, if any.</summary>
    private readonly struct Swapped(EliminateGrid cell)
    {
        private readonly HeldItem? piece = cell.GetMatchItem() is { } item ? new HeldItem(item) : null;
        private readonly bool wasAlive = cell.GetMatchItem() is { dying: false, Object.ActiveSelf: true };

        public bool Unchanged => cell.GetMatchItem() == piece?.Item && (piece?.Alive ?? false) == wasAlive;

        public void Hold(bool hold)
        {
            if (piece is { Same: true } held) held.Item.SetSwitching(hold);
        }

        public void Place(Vector3 position, float scale)
        {
            if (piece is not { Same: true } held) return;
            held.Item.Object.Position = position;
            held.Item.Object.LocalScale = new Vector3(scale, scale, 1);
        }

        public void Raise()
        {
            if (piece is { Same: true } held) held.Item.Upper();
        }

        public void Lower()
        {
            if (piece is { Same: true } held) held.Item.ResetSwitchShowSortingOrder();
        }
    }
}
