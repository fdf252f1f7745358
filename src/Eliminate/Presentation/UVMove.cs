using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>Scrolls a material. Objects whose templates share one also share its copy here, and scroll together.</summary>
public sealed class UVMove : Component, IUpdate
{
    public bool Run = true;
    public bool horizontal = true;
    public float horizontalSpeed = 0.01f;
    public bool vertical = true;
    public float verticalSpeed = 0.01f;

    private SharedMaterials? shared;
    private Material? material;

    protected override void OnStart()
    {
        if (Get<Renderer>() is not { Material: { } original } renderer) return;
        shared = Scene.Singleton<SharedMaterials>();
        renderer.Material = material = shared.Get(original);
    }

    protected override void OnEnable() => Get<TrailRenderer>()?.Clear();

    void IUpdate.Update()
    {
        if (!Run || material is null || !shared!.MayMove(material, Scene.Clock.Steps)) return;
        var offset = material.MainTextureOffset;
        if (horizontal) offset.X = Next(offset.X, horizontalSpeed);
        if (vertical) offset.Y = Next(offset.Y, verticalSpeed);
        material.MainTextureOffset = offset;
        Scene.Changed();

        static float Next(float at, float speed) => at is > 2 or < 0 ? 1 : at + speed;
    }

    /// <summary>The copies of the materials that scroll, for as long as a level lasts.</summary>
    public sealed class SharedMaterials
    {
        private readonly Dictionary<Material, Material> copies = [];
        private readonly Dictionary<Material, long> moved = [];

        public Material Get(Material original) => copies.TryGetValue(original, out var copy) ? copy : copies[original] = original.Copy();

        /// <summary>Only the first of those that share a material moves it in a step.</summary>
        public bool MayMove(Material material, long step)
        {
            if (moved.GetValueOrDefault(material, -1) == step) return false;
            moved[material] = step;
            return true;
        }

        public void Clear()
        {
            copies.Clear();
            moved.Clear();
        }
    }
}
