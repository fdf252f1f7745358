using Engine;

namespace EliminateModule;

/// <summary>
/// Scrolls a material, by so much a step. Objects whose templates share one also share its copy here, and scroll together. Only one
/// material scrolls at a time: that of the first component that is updated in a step.
/// </summary>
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
        shared = Scene.Singleton<SharedMaterials>();
        if (Get<Renderer>() is { Material: { } original } renderer) renderer.Material = material = shared.GetSharedInstanceMaterial(original);
    }

    protected override void OnEnable() => Get<TrailRenderer>()?.Clear();

    void IUpdate.Update()
    {
        if (!shared!.MayMove(Scene.Clock.Steps) || !Run || material is null) return;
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
        private long movedAt = -1;

        public Material GetSharedInstanceMaterial(Material original) => copies.TryGetValue(original, out var copy) ? copy : copies[original] = original.Copy();

        /// <summary>True for the first that asks in a step.</summary>
        public bool MayMove(long step)
        {
            if (movedAt == step) return false;
            movedAt = step;
            return true;
        }

        public void ClearInstance() => copies.Clear();
    }
}
