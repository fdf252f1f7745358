using System.Numerics;

namespace EliminateModule;

public sealed partial class EliminateMove
{
    /// <summary>
    /// The shape of a multi-cell item, recorded once, so that it falls as one block. The lead is its lowest and leftmost part; the fall
    /// moves the lead itself, and the rest through this record.
    /// </summary>
    public sealed class ControllerMove
    {
        public EliminateItem[] items = [];
        public Vector3[] offsets = [];

        /// <summary>The part right below each one, or -1.</summary>
        public int[] nextItemIndex = [];

        /// <summary>Rows and columns from the lead.</summary>
        public int[,] offsetIndex = new int[0, 2];

        /// <summary>How many parts stand in the column of each one.</summary>
        public int[] columnCount = [];
        public EliminateItem controller = null!;
        public Vector3 controllerOffset;
        public int[] controllerOffsetIndex = [0, 0];

        /// <summary>Records the item to which that part belongs.</summary>
        public void Initialize(EliminateItem item)
        {
            controller = item.itemController!;
            items = [.. controller.itemListeners!];
            Array.Sort(items, SortLeftToRight);
            var lead = items[0];
            offsets = Array.ConvertAll(items, part => part.Object.Position - lead.Object.Position);
            controllerOffset = controller.Object.Position - lead.Object.Position;
            controllerOffsetIndex = [Cell(controller).hIndex - Cell(lead).hIndex, Cell(controller).wIndex - Cell(lead).wIndex];
            offsetIndex = new int[items.Length, 2];
            for (int i = 0; i < items.Length; i++)
                (offsetIndex[i, 0], offsetIndex[i, 1]) = (Cell(items[i]).hIndex - Cell(lead).hIndex, Cell(items[i]).wIndex - Cell(lead).wIndex);
            nextItemIndex = Array.ConvertAll(items, part => Array.FindIndex(items, below =>
                Cell(below).wIndex == Cell(part).wIndex && Cell(below).hIndex == Cell(part).hIndex - 1));
            columnCount = Array.ConvertAll(items, part => items.Count(other => Cell(other).wIndex == Cell(part).wIndex));
        }

        private static EliminateGrid Cell(EliminateItem part) => part.parentGrid!;

        public static int SortLeftToRight(EliminateItem itemA, EliminateItem itemB) =>
            (Cell(itemA).hIndex, Cell(itemA).wIndex).CompareTo((Cell(itemB).hIndex, Cell(itemB).wIndex));

        public EliminateItem ItemToMove() => items[0];

        /// <summary>The part that goes first when the block falls that way; through it the block finds its next cell.</summary>
        internal EliminateItem Head(EliminateDirection direction) => direction switch
        {
            EliminateDirection.Right => FrontItems()[^1],
            EliminateDirection.Up => Array.FindLast(items, part => Cell(part).wIndex == Cell(items[0]).wIndex)!,
            _ => items[0],
        };

        /// <summary>The cells of the lowest row.</summary>
        public EliminateGrid[] FrontGrids() => Array.ConvertAll(FrontItems().ToArray(), Cell);

        internal ReadOnlySpan<EliminateItem> FrontItems()
        {
            int count = 1;
            while (count < items.Length && offsetIndex[count, 0] == 0) count++;
            return items.AsSpan(0, count);
        }

        public void StartFall()
        {
            foreach (var item in items.AsSpan(1)) item.StartFall(false);
        }

        public void LeaveFrom(float speed)
        {
            foreach (var item in items.AsSpan(1)) Cell(item).LeaveFrom(item, speed);
        }

        public void UpdatePosition()
        {
            var lead = items[0].Object.Position;
            for (int i = 1; i < items.Length; i++) items[i].Object.Position = lead + offsets[i];
            controller.Object.Position = lead + controllerOffset;
        }

        public void FinishFall(float speed)
        {
            foreach (var item in items.AsSpan(1)) item.FinishFall(speed);
        }
    }
}
