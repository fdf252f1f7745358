using Engine;

namespace EliminateModule;

public sealed partial class EliminateItem
{
    internal const string LifeChangeShow = "lifeChangeShow";

    private EliminateAnimator? animator;
    private EliminateSkeleton? skeletonAnimator;
    private Animator? lifeAnimator;
    private SpriteRenderer? lifeAnimatorShow;
    private SpriteRenderer? promptGlowRenderer;
    private SortingGroup? sortingGroup;
    private List<EliminateSortingOrder>? sortingOrders;

    /// <summary>None before the first set-up, and for what only takes hits.</summary>
    private Obstacle? obstacle;

    private EliminateManager Manager => parentGrid!.manager;

    /// <summary>Grows each time the object becomes another piece. Copies are pooled: whoever waits with a piece in hand compares it.</summary>
    public int Generation { get; private set; }

    /// <summary>Lives left minus one. Setting it shows that life's picture and number.</summary>
    public int LifeIndex
    {
        get => lifeIndex;
        set
        {
            lifeIndex = value;
            if (spriteRenderer is not null && !oneType && GetLifeSprite(lifeIndex) is { } picture) spriteRenderer.Sprite = picture;
            if (lifeText is not null) lifeText.Text = (lifeIndex + 1).ToString();
        }
    }

    /// <summary>
    /// Gives a used copy back what the piece before changed: lives, colours, who may hit it. It may lie in wait for its cell for a while;
    /// what still reaches for the piece before must not find it.
    /// </summary>
    public void Renew(EliminateItem template)
    {
        ComponentValues.Restore(template, this);
        Generation++;
    }

    /// <summary>Sets the item up in a cell, each time it comes from the pool.</summary>
    public void InitialItem(EliminateGrid? cell)
    {
        Generation++;
        exchangeShine = conveying = isPoped = itemDestroyedOneRound = falling = switching = dying = animating = bornFallLock = itemLock = false;
        isWaterBalloonSyntheticDestroy = false;
        (reactionIndex, dyeType, carrier) = (-1, EliminateItemType.None, null);
        (BubbleItem, bubbleGO, listenerGrids) = (null, null, []);
        oneRoundControllerDestroyReactionMap.Clear();
        if (enableDye is not { Length: > 0 }) enableDye = new bool[totalLifeCount];
        sortingGroup ??= Object.Get<SortingGroup>();
        ShowOnly(null);
        sortingOrders ??= Object.GetAll<EliminateSortingOrder>();

        parentGrid = null;
        if (cell is not null)
        {
            Object.SetParent(cell.GetLayerRoot(layer), keepWorld: false);
            Object.Rest();
            parentGrid = cell;
        }
        waveTransform = Object.Find("wave");
        ResetWaveTransform();
        showGO = waveTransform?.Find("show");
        if (showGO is not null && cell is not null) InitialShow(showGO);
        var kind = Obstacles.Of(itemType);
        obstacle = kind.Behaviour?.Invoke();
        if (obstacle is not null) obstacle.Item = this;
        obstacle?.SetUp();
        if (!kind.KeepsTemplateLife) LifeIndex = totalLifeCount - 1;
        ChangeSkeletonAnimator(lifeIndex, false, false);
        ChangeLifeShowGO(lifeIndex, false);
        SetLifeDestroySprite();
        if (showGO is not null && cell is not null) obstacle?.SetUpShow(showGO);
        foreach (var display in lifeShowGOs ?? []) display?.Get<EliminateMessager>()?.SetItem(this);
        initialized = true;
    }

    private void InitialShow(SceneObject show)
    {
        if (show.Get<Animator>() is { } machine)
        {
            animator ??= new EliminateAnimator();
            animator.InitialAnimator(Manager, machine);
            animator.SetLife(lifeIndex);
        }
        animator?.PlayDefaultIdle();

        if (show.Find(LifeChangeShow) is { } display)
        {
            lifeAnimator = display.Get<Animator>();
            if (lifeAnimator is not null)
            {
                lifeAnimator.Enabled = true;
                lifeAnimator.Play("idle");
            }
            display.Get<EliminateMessager>()?.SetItem(this);
            lifeAnimatorShow = display.Get<SpriteRenderer>();
            InitialSkeleton(display);
        }
        InitialSkeleton(show);

        promptGlowRenderer = show.Find("glow")?.Get<SpriteRenderer>();
        HidePromptGlow();
        show.Get<EliminateMessager>()?.SetItem(this);
        spriteRenderer ??= show.Get<SpriteRenderer>();
        // Read once: later a swap or a forming special may have raised or lowered it.
        if (spriteRenderer is not null && originShowSortingOrder < -1000) originShowSortingOrder = spriteRenderer.SortingOrder;
    }

    /// <summary>What the level's record says of a piece that stands in its cells. False when the record's number of lives holds.</summary>
    internal bool Read(EliminateItemData record) => obstacle?.Read(record) == true;

    /// <summary>From now on its obstacle is told when the level needs no more of them.</summary>
    internal void HearOfTargets()
    {
        if (!initialized) Manager.AddTargetCollectDoneListener(OnTargetCollectDone);
    }

    private void InitialSkeleton(SceneObject parent)
    {
        if (parent.Find("skeleton")?.Get<EliminateSkeleton>() is not { } found) return;
        skeletonAnimator = found;
        found.InitialSkeleton(Manager);
        found.InitializeFall();
    }

    public SceneObject? GetWaveTransform() => waveTransform;

    public void ResetWaveTransform()
    {
        waveTransform?.Rest();
    }

    private bool ChangeSkeletonAnimator(int index, bool shouldActive, bool isDying)
    {
        if (skeletonAnimator is null || !skeletonAnimator.LifeChanged(oneType ? 0 : index, isDying)) return false;
        if (shouldActive) skeletonAnimator.ActiveAnimator(true);
        return true;
    }

    private void ChangeSkeletonSkin(int index, bool shouldActive)
    {
        if (skeletonAnimator is null) return;
        skeletonAnimator.ChangeSkin(index);
        if (shouldActive) skeletonAnimator.ActiveAnimator(true);
    }

    /// <summary>Shows the display object of that life alone.</summary>
    internal void ChangeLifeShowGO(int lifeIndex, bool isLoopDestroy)
    {
        if (lifeShowGOs is not { Length: > 0 } displays) return;
        for (int i = 0; i < displays.Length; i++) displays[i]?.SetActive(i == lifeIndex);
        obstacle?.OnLifeShown(isLoopDestroy);
    }

    private void SetLifeDestroySprite()
    {
        if (lifeAnimatorShow is not null && !oneType && GetLifeSprite(lifeIndex) is { } picture) lifeAnimatorShow.Sprite = picture;
    }

    internal void LifeChangeShowAnimation(string stateName)
    {
        if (lifeAnimator is not null)
        {
            lifeAnimator.Enabled = true;
            lifeAnimator.Play(stateName);
        }
        SetLifeDestroySprite();
    }

    /// <summary>With the usual flags, items higher up and further left are drawn first.</summary>
    public void SetSortingOrder(int h, int w)
    {
        int row = isSortingOrderHAscending ? h : EliminateConstant.MAX_GRID_HEIGHT - h;
        int column = isSortingOrderWAscending ? w : EliminateConstant.MAX_GRID_WIDTH - w;
        int order = row * EliminateConstant.MAX_GRID_WIDTH + column;
        if (sortingGroup is not null) sortingGroup.SortingOrder = order;
        foreach (var part in sortingOrders ?? []) part.SetSortingOrder(order);
    }
}
