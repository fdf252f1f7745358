using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>The board camera, the interface and the backgrounds.</summary>
public sealed partial class EliminateManager
{
    // The board hovers a little before the landscape. Pixels of the screen.
    private const float BoardShadowBlur = 22;
    private static readonly Vector2 boardShadowOffset = new(0, 21);
    private static readonly Color boardShadow = Color.Parse("#200a30a0");

    /// <summary>Half the visible height for a screen's width over its height: narrow screens see more above and below.</summary>
    internal static float BaseCameraSize(float aspect) => aspect switch
    {
        > 0.6725f => Math.Clamp((aspect - 0.6725f) * 0.30534324f + 6.9f, 6.9f, 7),
        > 0.53f => Math.Clamp((aspect - 0.53f) * 1.6842117f + 6.66f, 6.66f, 6.9f),
        _ => (1 / aspect - 1.8867924f) * 3.56f + 6.66f,
    };

    internal LevelDress Dress => levelDifficulty switch
    {
        LevelDifficulty.Hard => LevelDress.Hard,
        LevelDifficulty.SuperHard => LevelDress.SuperHard,
        _ => State.CollectsCoins ? LevelDress.Gold : LevelDress.Normal,
    };

    /// <summary>What the names of templates for the level's dress end with.</summary>
    internal string Skin => Dress switch { LevelDress.Hard => "_hard", LevelDress.SuperHard => "_super", LevelDress.Gold => "_gold", _ => "" };

    private Color BackgroundTint => Dress switch
    {
        LevelDress.Hard => Color.Parse("#e08ac0"),
        LevelDress.SuperHard => Color.Parse("#b49cff"),
        _ => Color.White,
    };

    /// <summary>Pages slide over the landscape; nothing may bring back the still picture of the old one.</summary>
    private bool backgroundMoves;

    private void InitialBaseCamera()
    {
        if (baseCamera.Exists()) return;
        baseCamera = Required<Camera>(GetInstance(EliminateConstant.BaseCamera), EliminateConstant.BaseCamera);
        baseCamera.Object.SetParent(Object, keepWorld: false);
        baseCamera.Object.Rest(new Vector3(0, 0, -100));
        baseCamera.Size = BaseCameraSize(baseCamera.Aspect);
        BindRelay(baseCamera.Object);
        baseCamera.Get<EliminateMessager>()?.AddOnAnimationDoneEvent(ShakeScreenComplete);
    }

    internal void InitialUI()
    {
        var whole = GetInstance(EliminateConstant.UI_WHOLE) ?? throw new InvalidOperationException($"The template '{EliminateConstant.UI_WHOLE}' is missing.");
        whole.SetParent(Object, keepWorld: false);
        whole.Rest();
        uiCover = whole.Find("cover")!;
        uiRoot = whole.Find("gaming")!;
        uiCamera = uiRoot.GetAll<Camera>().First();
        maskCamera = whole.Find("maskCamera")!.Get<Camera>()!;
        foreach (var camera in whole.GetAll<Camera>()) camera.Size = baseCamera!.Size;
        foreach (var canvas in whole.GetAll<Canvas>())
            if (canvas.Object.Parent!.Area is null) canvas.Object.LocalScale = new Vector3(new Vector2(2 * baseCamera!.Size / Canvas.Size.Y), 1);
        State = new LevelState(currentLevelData!.targets, currentLevelData.countDown, CoinsForWinning);
        State.Counted += target =>
        {
            if (target.Done) OnTargetCollectDone(target.Type);
        };
        gamingUI = uiRoot.Find("gaming")!.Get<EliminateGamingUI>()!;
        gamingUI.Initialize(currentLevelData.targets, currentLevelData.countDown, this, uiCamera, uiCover.Get<EliminateCoverUI>()!);
    }

    private void InitialBackground()
    {
        if (!backgroundGO.Exists())
        {
            backgroundGO = Background(EliminateConstant.LEVEL_BACKGROUND, baseCamera!.Object);
            if (backgroundGO.Find("photograph")?.Get<QuadRenderer>() is { } photograph) photograph.Material = photograph.Material?.Copy(); // boards may run side by side
            backgroundCover = Background(EliminateConstant.LEVEL_BACKGROUND_COVER, Object);
            BindRelay(backgroundCover);
            backgroundStaticGO = GetInstance(EliminateConstant.BACKGROUND_GRIDS_STATIC)!;
        }
        var backgrounds = backgroundStaticGO!.Get<EliminateBackground>()!;
        string place = Dress == LevelDress.Gold ? backgrounds.gold : backgroundName;
        var sprite = backgroundSprite ?? backgrounds.BackgroundSprite(place);
        foreach (var background in new[] { backgroundGO, backgroundCover! })
        {
            var picture = background.Find("show")!.Get<SpriteRenderer>()!;
            (picture.Sprite, picture.Color) = (sprite, BackgroundTint);
            if (sprite is not null) background.LocalScale = Vector3.One * CoverFactor(sprite.Size);
        }
        baseCamera!.Object.GetOrAdd<Beside>().Sprite = backgroundSprite ?? backgrounds.WideSprite(place);
        var things = ShowThings(backgroundSprite is null ? backgrounds.Things(place) : []);
        PhotographBackground();
        things.Destroy();
        backgroundCover!.SetActive(true);
        backgroundCover.Get<Animator>()?.Play("show");
        backgroundGO.SetActive(true);
        backgroundStaticGO!.SetActive(false);

        SceneObject Background(string name, SceneObject parent)
        {
            var item = GetInstance(name) ?? throw new InvalidOperationException($"The template '{name}' is missing.");
            item.SetParent(parent, keepWorld: false);
            item.Rest(new Vector3(0, 0, 100));
            return item;
        }
    }

    /// <summary>Whatever stands in the landscape is seen whole or not at all: the board and its baskets would cut it through.</summary>
    private SceneObject ShowThings(IEnumerable<Sprite> things)
    {
        var landscape = backgroundGO!.Find("show")!;
        var root = new SceneObject("things", landscape);
        var ground = landscape.Get<SpriteRenderer>()!;
        float scale = backgroundGO.LocalScale.X;
        Rect[] covered = [.. pages!.SelectMany(page => page.CoveredPlaces())];
        foreach (var thing in things)
        {
            var size = thing.Size * scale;
            var place = new Rect(-thing.Pivot.X * size.X, -thing.Pivot.Y * size.Y, size.X, size.Y);
            if (covered.Any(place.Overlaps)) continue;
            var shown = new SceneObject("thing", root) { Layer = landscape.Layer }.Add<SpriteRenderer>();
            (shown.Sprite, shown.Color, shown.SortingOrder) = (thing, ground.Color, ground.SortingOrder + root.Children.Count);
        }
        return root;
    }

    /// <summary>Only a photograph of the landscape is seen: scaling it anew for every picture of a shake would take longer than all the rest.</summary>
    private void PhotographBackground()
    {
        if (backgroundGO!.Find("photograph") is not { } photograph || photograph.Get<QuadRenderer>()?.Material is not { } material) return;
        var show = backgroundGO.Find("show")!;
        backgroundGO.SetActive(true);
        show.SetActive(true);
        EliminateUtility.CreateItemMergeTexture(baseCamera!, maskCamera!, ref backgroundPhotograph);
        show.SetActive(false);
        backgroundPhotograph!.Opaque = true;
        material.MainTexture = backgroundPhotograph;
        ScreenScale(out float width, out float height);
        photograph.LocalScale = new Vector3(width / backgroundGO.LocalScale.X, height / backgroundGO.LocalScale.Y, 1);
    }

    /// <summary>How much a picture must grow to fill the view whatever their shapes.</summary>
    private float CoverFactor(Vector2 size)
    {
        ScreenScale(out float width, out float height);
        return width / height > size.X / size.Y ? width / size.X : height / size.Y;
    }

    /// <summary>Merges the page's cells and what lies behind them into one still picture.</summary>
    private void ReplaceGridsBackground(SceneObject root)
    {
        backgroundMoves = false;
        PhotographCells(currentPage!, ref backgroundGridMaskRenderTexture);
        ShowShakingBackground(true);
        EliminateUtility.CreateGridsMaskTexture(baseCamera!, maskCamera!, ref backgroundMergeRenderTexture);
        backgroundMergeRenderTexture!.Opaque = true;
        ShowShakingBackground(false);

        ScreenScale(out float xScale, out float yScale);
        backgroundStaticGO!.Get<EliminateBackground>()!.spriteWithScreenMask?.SetTexture("_MaskTex", backgroundGridMaskRenderTexture);
        backgroundStaticGO.SetParent(root);
        backgroundStaticGO.LocalScale = new Vector3(xScale, yScale, 0);
        backgroundStaticGO.LocalPosition = new Vector3(0, 0, -root.LocalPosition.Z);
        if (backgroundStaticGO.Get<Renderer>() is { Material: { } material }) material.MainTexture = backgroundMergeRenderTexture;
    }

    /// <summary>Merges a page's cells alone, with their shadow: what is seen of them while they move. The page stands in the middle of the view.</summary>
    private void PhotographCells(EliminatePage page, ref RenderTexture? picture)
    {
        backgroundStaticGO!.SetActive(false);
        backgroundGO!.SetActive(false);
        page.ShowPageGridBackground(false);
        page.ShowBackgroundStaticPieces();
        EliminateUtility.CreateGridsMaskTexture(baseCamera!, maskCamera!, ref picture);
        picture!.AddShadow(boardShadowOffset, BoardShadowBlur, boardShadow);
        ScreenScale(out float xScale, out float yScale);
        page.SetGridBackground(picture, xScale, yScale);
        page.HideBackgroundStaticPieces();
    }

    /// <summary>The size of the view in world units.</summary>
    public void ScreenScale(out float xScale, out float yScale)
    {
        yScale = 2 * baseCamera!.Size;
        xScale = yScale * baseCamera.Aspect;
    }

    private void BindRelay(SceneObject item)
    {
        if (item.Get<EliminateMessager>() is { } relay) relay.manager = this;
    }
}
