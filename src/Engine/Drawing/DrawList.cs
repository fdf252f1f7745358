using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Everything that is seen in a scene, in drawing order. Sorting groups and canvases are lists inside the list:
/// a group's entries go by order, then farther z first, then older first; a canvas's graphics go in tree order, and with them whatever
/// else lies in the canvas and has no order of its own.
/// </summary>
public sealed class DrawList
{
    private readonly Scene scene;
    private readonly List<Entry> entries = [];
    private readonly List<int> starts = [];
    private int[] sorted = [];
    private ulong[] keys = [];
    private readonly List<Renderer> renderers = [];
    private readonly List<Camera> cameras = [];
    private int version = -1;
    private int sequence;

    internal DrawList(Scene scene) => this.scene = scene;

    /// <summary>What is active now, lowest first, whichever camera sees it.</summary>
    public IReadOnlyList<Renderer> Renderers
    {
        get
        {
            Refresh();
            return renderers;
        }
    }

    /// <summary>The cameras that draw on the screen, lowest first.</summary>
    public IReadOnlyList<Camera> Cameras
    {
        get
        {
            Refresh();
            // Depths change while the game runs, and there are only a few.
            for (int i = 1; i < cameras.Count; i++)
                for (int j = i; j > 0 && cameras[j].Depth < cameras[j - 1].Depth; j--)
                    (cameras[j], cameras[j - 1]) = (cameras[j - 1], cameras[j]);
            return cameras;
        }
    }

    /// <summary>
    /// What the screen shows, the topmost first: the order in which a touch asks for its target. The camera leads from the
    /// screen to the world, the renderer's object from there to its own coordinates.
    /// </summary>
    public IEnumerable<(Renderer Renderer, Camera Camera)> TopDown()
    {
        var cameras = Cameras;
        for (int i = cameras.Count - 1; i >= 0; i--)
            for (int j = renderers.Count - 1; j >= 0; j--)
                if (cameras[i].Sees(renderers[j])) yield return (renderers[j], cameras[i]);
    }

    internal ReadOnlySpan<Renderer> Span
    {
        get
        {
            Refresh();
            return CollectionsMarshal.AsSpan(renderers);
        }
    }

    private void Refresh()
    {
        if (version == scene.OrderVersion) return;
        version = scene.OrderVersion;
        entries.Clear();
        starts.Clear();
        renderers.Clear();
        cameras.Clear();
        sequence = 0;
        starts.Add(0);
        Collect(scene.Root, new Around(0, null, -1, -1, 0, ""));
        Sort();

        var first = CollectionsMarshal.AsSpan(starts);
        first.Fill(-1);
        for (int i = entries.Count - 1; i >= 0; i--) first[entries[sorted[i]].List] = i;
        Emit(0);
    }

    /// <summary>By plain numbers, which takes a fraction of the time of a comparing function: first by list and order, then what is equal there.</summary>
    private void Sort()
    {
        int count = entries.Count;
        if (keys.Length < count) (keys, sorted) = (new ulong[count * 2], new int[count * 2]);
        var all = CollectionsMarshal.AsSpan(entries);
        for (int i = 0; i < count; i++) (keys[i], sorted[i]) = (all[i].Major, i);
        SortByKeys(0, count);

        for (int start = 0, end; start < count; start = end)
        {
            ulong major = keys[start];
            for (end = start + 1; end < count && keys[end] == major; end++) { }
            if (end == start + 1) continue;
            for (int i = start; i < end; i++) keys[i] = all[sorted[i]].Minor;
            SortByKeys(start, end - start);
        }
    }

    private void SortByKeys(int start, int count)
    {
        var part = keys.AsSpan(start, count);
        for (int i = 1; i < count; i++)
            if (part[i] < part[i - 1])
            {
                part.Sort(sorted.AsSpan(start, count));
                return;
            }
    }

    private void Collect(SceneObject item, Around around)
    {
        if (!item.ActiveSelf || item.Destroyed) return;
        var components = item.Components;
        int count = components.Count;
        for (int i = 0; i < count; i++)
        {
            if (!components[i].Running) continue;
            switch (components[i])
            {
                case SortingGroup inner:
                    if (inner.AtRoot) around = around with { List = 0, Tree = -1 };
                    around = around with { List = Open(around, inner.SortingOrder, inner), Group = inner, Tree = -1 };
                    break;
                case Canvas inner:
                    if (item.Layer.Length > 0) around = around with { Layer = item.Layer };
                    if (around.Keeps(inner.SortingOrder)) break;
                    int canvas = Open(around, inner.SortingOrder, inner);
                    around = around with { Canvas = canvas, Tree = canvas, Order = inner.SortingOrder };
                    break;
                case Camera { Target: null } camera:
                    cameras.Add(camera);
                    break;
            }
        }
        for (int i = 0; i < count; i++)
        {
            if (components[i] is not Renderer { Running: true } renderer) continue;
            renderer.SeenLayer = item.Layer.Length > 0 ? item.Layer : around.Layer;
            renderer.Group = around.Group;
            renderer.InInterface = renderer is Graphic || around.Canvas >= 0;
            int canvas = renderer is Graphic ? around.Canvas : around.Keeps(renderer.SortingOrder) ? around.Tree : -1;
            entries.Add(canvas >= 0
                ? new Entry(canvas, 0, 0, sequence++, renderer, 0)
                : new Entry(around.List, renderer.SortingOrder, item.Position.Z, renderer.Age, renderer, 0));
        }

        var children = item.Children;
        count = children.Count;
        for (int i = 0; i < count; i++) Collect(children[i], around);
    }

    private int Open(in Around around, int order, Component component)
    {
        int list = starts.Count;
        starts.Add(0);
        entries.Add(around.Keeps(order)
            ? new Entry(around.Tree, 0, 0, sequence++, null, list)
            : new Entry(around.List, order, component.Object.Position.Z, component.Age, null, list));
        return list;
    }

    private void Emit(int list)
    {
        int at = starts[list];
        if (at < 0) return;
        for (; at < entries.Count && entries[sorted[at]] is var entry && entry.List == list; at++)
        {
            if (entry.Renderer is { } renderer) renderers.Add(renderer);
            else Emit(entry.Inner);
        }
    }

    /// <param name="List">The list of the nearest sorting group.</param>
    /// <param name="Group">That group itself.</param>
    /// <param name="Canvas">That of the nearest canvas, for its graphics; -1 outside of all.</param>
    /// <param name="Tree">The same, unless a sorting group stands between.</param>
    /// <param name="Order">The canvas's order.</param>
    private readonly record struct Around(int List, SortingGroup? Group, int Canvas, int Tree, int Order, string Layer)
    {
        /// <summary>No order, or that of the canvas around it, leaves a thing at its place in the canvas's tree.</summary>
        public bool Keeps(int order) => Tree >= 0 && (order == 0 || order == Order);
    }

    private readonly struct Entry(int list, int order, float z, int age, Renderer? renderer, int inner)
    {
        public readonly ulong Major = (ulong)(uint)list << 32 | (uint)order ^ 0x80000000u;
        public readonly ulong Minor = (ulong)~Sortable(z) << 32 | (uint)age;
        public readonly Renderer? Renderer = renderer;
        public readonly int Inner = inner;

        public int List => (int)(Major >> 32);

        /// <summary>The bits of a number so turned that whole numbers compare as it does.</summary>
        private static uint Sortable(float value)
        {
            uint bits = BitConverter.SingleToUInt32Bits(value + 0f); // no negative zero
            return (bits & 0x80000000u) != 0 ? ~bits : bits | 0x80000000u;
        }
    }
}
