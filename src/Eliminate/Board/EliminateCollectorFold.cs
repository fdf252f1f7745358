using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>Folds a collector's blanket up when it has everything.</summary>
public sealed class EliminateCollectorFold : Component, IUpdate
{
    private const float speed = 2;

    // Set by the template.
    public SceneObject?[] hideGOs = [];
    public FoldItem[] foldItems = [];

    private Action? OnComplete;
    private bool folding;
    private float rate;

    /// <summary>A taller blanket folds to a lower place; the template is drawn for two cells.</summary>
    public void SetSpeed(int height)
    {
        foreach (var item in foldItems) item.positionEndY -= (height - 2) * 0.5f * EliminateConstant.GRID_SIDE_SIZE;
    }

    public void StartFold(Action? OnComplete)
    {
        (folding, rate, this.OnComplete) = (true, 1, OnComplete);
        foreach (var item in hideGOs) item?.SetActive(false);
        foreach (var item in foldItems) item.Start();
    }

    void IUpdate.Update()
    {
        if (!folding) return;
        if (rate > 0)
        {
            foreach (var item in foldItems) item.Fold(rate);
            rate -= Scene.Clock.StepTime * speed;
            return;
        }
        folding = false;
        foreach (var item in foldItems) item.go?.SetActive(false);
        OnComplete?.Invoke();
    }

    /// <summary>A part that moves and, when it shrinks too, shows the blanket getting shorter.</summary>
    public sealed class FoldItem : ITemplateData
    {
        public SceneObject? go;
        public bool shouldScale;
        public float positionEndY;

        private SpriteRenderer? renderer;
        private Vector2 size;
        private Vector3 position;

        internal void Start()
        {
            renderer = go?.Get<SpriteRenderer>();
            (size, position) = (renderer?.Size ?? default, go?.LocalPosition ?? default);
        }

        internal void Fold(float rate)
        {
            if (shouldScale && renderer is not null) renderer.Size = size with { Y = size.Y * rate };
            if (go is not null) go.LocalPosition = new Vector3(position.X, positionEndY + (position.Y - positionEndY) * rate, 0);
        }
    }
}
