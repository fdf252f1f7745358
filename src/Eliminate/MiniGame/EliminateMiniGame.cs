/*
 * Runs the cub's part of a level, from its first look to the use of each thing that was cleared
 * for it. Initialize must come first, since the rest needs the manager and the Pascal triangle it
 * stores; StartPage may then replace the clip it chose. GenerateAndFly locks the board and starts
 * a chain: Gather draws the copies together, Fly carries one thing to the cub, Care uses it, and
 * CountDown unlocks the board. The waits of these routines go through Busy, which stamps busyStep
 * for IsBusy to read.
 */
using System.Numerics;
using Engine;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>
/// A bear cub beside the board that wants to be washed, dressed, fed and given toys. The first match of each thing it needs gathers,
/// flies to it and is used; the board waits meanwhile. <see cref="EliminateManager.AttachMiniGame"/> lets a level have it.
/// </summary>
public sealed partial class EliminateMiniGame : Component
{
    /// <summary>
    /// Has to equal the number of points in the path that Fly builds, because the Pascal triangle
    /// is made for this count.
    /// </summary>
    private const int besierPointNumber = 3;
    /// <summary>
    /// Share of the way per second, so gathering takes about 1 / 5 = 0.2 seconds whatever the
    /// distance.
    /// </summary>
    private const float GatherSpeed = 5;
    private const float PathHeight = 1.52f;

    // Skins and clips of the cub; a clip's time is when the next one follows it.
    public string babySkinDirtyWholeBody = "stain", babySkinDirtyOnlyDiaper = "clean2", babySkinOnlyDiaper = "clean", babySkinClothNighty = "clothing",
        babySkinClothBearCloth = "bear1", babySkinClothBearSocks = "bear2", babySkinClothBearHat = "bear3";
    public string babyAnimaHappyClap = "bear_applaud", babyAnimaHappyHandFoot = "bear_happy1", babyAnimaHappyUnicorn = "happy", babyAnimaHappy = "happy2",
        babyAnimaSurprise = "bear_idle_stay", babyAnimaBlink = "bear_single_blink", babyAnimaDrink = "drink_milk", babyAnimaNormal = "idle_normal1",
        babyAnimaNormalUnicorn = "idle_normal2", babyAnimaNervous = "nervous", babyAnimaUnhappy = "bear_unhappy", babyAnimaUnhappyTear = "unhappy", babyAnimaCry = "cry";
    /// <summary>
    /// Please queues the next clip after these times, so one that is changed without its clip cuts
    /// the clip short or leaves a gap. The clap time also ends the clapping sound.
    /// </summary>
    public float babyAnimaHappyClapTime = 2.067f, babyAnimaHappyHandFootTime = 2.5f, babyAnimaHappyUnicornTime = 3.167f, babyAnimaHappyTime = 3.167f,
        babyAnimaSurpriceTime = 1.567f, babyAnimaBlinkTime = 1.333f, babyAnimaDrinkTime = 6.967f;

    // Seconds
    public float flySpeed = 1, shakeToFlyTime = 1, endDelayTime = 1, soapTime = 1, soapChangeCleanSkinTime = 2, towelTime = 1, towelBabyHappyTime = 1,
        clothTime = 1, unicornTime = 2, diaperTime = 2, drinkMilkTime = 2, bearHatTime = 2, bearSocksTime = 2, bearClothTime = 2, toyTime = 2;

    public Skeleton babySkeleton = null!;
    public Curve? flyPositionRateCurve;
    public SceneObject babyBodyPositoin = null!, clothFlyTargetPosition = null!, unicornFlyTargetPosition = null!, diaperFlyTargetPosition = null!,
        bottleFlyTargetPosition = null!, bearHatFlyTargetPosition = null!, bearSocksFlyTargetPosition = null!, bearClothFlyTargetPosition = null!;
    /// <summary>
    /// Each toy is both the place its flying copy heads for and the object that GiveToy then shows,
    /// so its position must be right even while it is hidden.
    /// </summary>
    public SceneObject toyBearAnimaGO = null!, toyCarAnimaGO = null!, toyDoughnutAnimaGO = null!, toyPandaAnimaGO = null!, toyRabbitAnimaGO = null!, toyGiftBoxAnimaGO = null!;

    /// <summary>
    /// Types that have had their flight. Nothing is taken out again, so a second flight needs a new
    /// component.
    /// </summary>
    private readonly HashSet<EliminateItemType> generatedItemType = [];
    private EliminateManager manager = null!;
    private int[] pascalTriangle = [];
    /// <summary>
    /// The last step in which a routine of the cub was waiting.
    /// </summary>
    private long busyStep = -1;
    private int toyCount;

    /// <summary>Shows what the level's targets say of the cub's state.</summary>
    public void Initialize(EliminateManager manager)
    {
        this.manager = manager;
        pascalTriangle = EliminateUtility.CountPascalTriangle(besierPointNumber);
        // The earliest need decides: a level that asks for both soap and diaper starts with the
        // stained cub, not with the dirty diaper. Without soap, diaper or toy bear the cub is
        // calm, and wears the nighty if the bear's body is still to come.
        var (skin, clip) = manager.IsTarget(MiniGameSoap) ? (babySkinDirtyWholeBody, babyAnimaNervous)
            : manager.IsTarget(MiniGameDiaper) ? (babySkinDirtyOnlyDiaper, babyAnimaUnhappyTear)
            : manager.IsTarget(MiniGameToyBear) ? (babySkinClothBearHat, babyAnimaUnhappy)
            : (manager.IsTarget(MiniGameClothBearBody) ? babySkinClothNighty : babySkinOnlyDiaper, babyAnimaNormal);
        ChangeSkin(skin);
        babySkeleton.Set(0, clip, true);
        if (clip != babyAnimaNormal) PlayAudio(audioBabySob, false);
        diaperGasEffectGO.SetActive(skin == babySkinDirtyOnlyDiaper);
    }

    public void StartPage()
    {
        // A page without the bottle leaves the cub as it was. Otherwise the crying goes on until
        // Care handles the bottle.
        if (!manager.IsCurrentPageTarget(MiniGameBottle)) return;
        bottlePopHintGO.SetActive(true);
        wantToDrinkMilkTearsGO.SetActive(true);
        babySkeleton.Set(0, babyAnimaCry, true);
        PlayAudio(audioBabyCry, true);
    }

    /// <summary>Something plays.</summary>
    public bool IsBusy() => Scene.Clock.Steps <= busyStep + 1;

    /// <summary>Things of a type were cleared. Each type flies once in a level.</summary>
    /// <param name="position">The middle of their cells.</param>
    /// <param name="delay">Seconds before they gather there.</param>
    public void GenerateAndFly(EliminateItemType itemType, Vector3 position, EliminateGrid[] itemGrids, float delay)
    {
        // Add is false for a type that is already in the set. The call then ends before the board
        // is locked, as no countdown would follow to unlock it.
        if (!generatedItemType.Add(itemType)) return;
        manager.EnableInteraction(false);
        StartRoutine(Gather(itemType, position, itemGrids, delay));
    }

    /// <summary>A touch that has just begun lies on the object.</summary>
    public bool GetInteractInfo(SceneObject clickGO) =>
        Scene.Input.Touches is [{ Phase: TouchPhase.Began } touch, ..] && manager.baseCamera is { } camera
        && Vector2.Distance(Flat(camera.ScreenToWorld(touch.Position)), Flat(clickGO.Position)) < EliminateConstant.GRID_SIDE_SIZE;

    public void Release() { }

    private IEnumerator<Wait> Gather(EliminateItemType type, Vector3 middle, EliminateGrid[] cells, float delay)
    {
        var copies = new List<(SceneObject Copy, Vector3 Start)>();
        foreach (var cell in cells)
        {
            // A cell for which no copy is to be had is left out; even with no copies at all the
            // routine goes on to the flight.
            if (manager.GetEffect(GatheringName(type), shouldActive: true) is not { } copy) continue;
            copy.Position = cell.Object.Position;
            copies.Add((copy, copy.Position));
        }
        // Counted step by step rather than with one long wait, so that each step is marked as
        // busy.
        for (; delay > 0; delay -= Scene.Clock.StepTime) yield return Busy();
        for (float rate = 0; rate < 1; rate += GatherSpeed * Scene.Clock.StepTime)
        {
            foreach (var (copy, start) in copies) copy.Position = Vector3.Lerp(start, middle, rate);
            yield return Busy();
        }
        foreach (var (copy, _) in copies) manager.ReleaseEffect(copy);
        StartRoutine(Fly(type, middle));
    }

    private IEnumerator<Wait> Fly(EliminateItemType type, Vector3 position)
    {
        if (manager.GetInstance(FlyingName(type)) is not { } copy)
        {
            manager.EnableInteraction(true); // or the board would wait for ever
            yield break;
        }
        // The place is set after the new parent, because the copy doesn't keep its world position
        // when it changes parents.
        copy.SetParent(Object, keepWorld: false);
        copy.Position = position;
        PlayAudio(audioMatchSynthetic, false);
        for (float left = shakeToFlyTime; left > 0; left -= Scene.Clock.StepTime) yield return Busy();

        PlayAudio(type is MiniGameCloth or MiniGameDiaper or MiniGameClothBearHat or MiniGameClothBearBody or MiniGameClothBearSocks ? audioItemFly : audioItemFly1, false);
        var show = copy.Find("show")?.Get<Animator>();
        show?.Play("fly");
        // The target is read once, at the start: the path doesn't follow it if it moves during the
        // flight.
        var (start, end) = (Flat(position), Flat(TargetOf(type).Position));
        // The middle point lies 30% of the way across and PathHeight above the start. From (0, 0)
        // to (2, -3) it is (0.6, 1.52), so the thing rises first and then drops.
        Vector2[] path = [start, new(start.X + 0.3f * (end.X - start.X), start.Y + PathHeight), end];
        // Here flySpeed is a share of the flight per second, not a duration: at 2 the flight takes
        // about half a second.
        for (float rate = 0; rate < 1; rate += flySpeed * Scene.Clock.StepTime)
        {
            // The curve turns the share of time into a share of the path; without a curve the two
            // are equal.
            copy.Position = new Vector3(EliminateUtility.GetBesierPoint(pascalTriangle, path, flyPositionRateCurve?.Evaluate(rate) ?? rate), 0);
            yield return Busy();
        }
        show?.Play(type is MiniGameSoap or MiniGameTowel ? "wipe" : "hide");
        Care(type);
    }

    /// <summary>The board takes moves again when the cub is done.</summary>
    private IEnumerator<Wait> CountDown(float time)
    {
        // On the last page the board stays locked longer: a toy takes 2 + 1 = 3 seconds by
        // default.
        if (manager.IsLastPage()) time += endDelayTime;
        for (; time > 0; time -= Scene.Clock.StepTime) yield return Busy();
        manager.EnableInteraction(true);
    }

    /// <summary>
    /// Marks the current step and waits for the next. IsBusy accepts one step more than the mark:
    /// marked in step 40, the cub is busy in 40 and 41 and free in 42. So the answer in step 41 is
    /// the same whether or not the routine has had its turn yet.
    /// </summary>
    private Wait Busy()
    {
        busyStep = Scene.Clock.Steps;
        return Wait.Step;
    }

    private static Vector2 Flat(Vector3 place) => new(place.X, place.Y);

    /// <summary>
    /// Soap, towel and types without a place of their own go to the body.
    /// </summary>
    private SceneObject TargetOf(EliminateItemType type) => type switch
    {
        MiniGameCloth => clothFlyTargetPosition,
        MiniGameUnicorn => unicornFlyTargetPosition,
        MiniGameDiaper => diaperFlyTargetPosition,
        MiniGameBottle => bottleFlyTargetPosition,
        MiniGameClothBearHat => bearHatFlyTargetPosition,
        MiniGameClothBearBody => bearClothFlyTargetPosition,
        MiniGameClothBearSocks => bearSocksFlyTargetPosition,
        >= MiniGameToyBear and <= MiniGameToyGiftBox => ToyOf(type),
        _ => babyBodyPositoin,
    };

    /// <summary>
    /// The toy bear is the fallback, so a toy added to the enum needs its own line here, or the
    /// bear appears instead.
    /// </summary>
    private SceneObject ToyOf(EliminateItemType type) => type switch
    {
        MiniGameToyPanda => toyPandaAnimaGO,
        MiniGameToyCar => toyCarAnimaGO,
        MiniGameToyDoughnut => toyDoughnutAnimaGO,
        MiniGameToyRabbit => toyRabbitAnimaGO,
        MiniGameToyGiftBox => toyGiftBoxAnimaGO,
        _ => toyBearAnimaGO,
    };

    /// <summary>The pieces are called em_…, what gathers ems_…, what flies emf_….</summary>
    private static string GatheringName(EliminateItemType type) => Obstacles.Of(type).Template.Replace("em_", "ems_");

    /// <summary>
    /// Replace changes each em_ in the name, not just a leading one, so a template should contain
    /// it once.
    /// </summary>
    private static string FlyingName(EliminateItemType type) => Obstacles.Of(type).Template.Replace("em_", "emf_");
}
