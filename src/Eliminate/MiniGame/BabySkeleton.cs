using Engine;

namespace EliminateModule;

/// <summary>
/// The cub's wardrobe: pictures take the place of what hangs on the parts that clothes are for. A picture is meant for the part whose
/// name it bears. It also plays the cub's expressions. Does nothing before <see cref="Initialize"/>.
/// </summary>
public sealed class BabySkeleton : Component, IUpdate
{
    /// <summary>In the order of the skeleton's clips.</summary>
    public enum BabyExpression
    {
        BlowBubble = 0,
        DrinkMilk = 1,
        Sad = 2,
        HappyGood = 3,
        HappyClap = 4,
        HappyLaugh = 5,
        IdleCupid = 6,
        IdleLook = 7,
        IdleLookButterfly = 8,
        IdleNormal = 9,
        IdleStay = 10,
        NervousStart = 11,
        NervousContinue = 12,
        NervousEnd = 13,
        DozeOffStart = 14,
        DozeOffContinue = 15,
        DozeOffEnd = 16,
        None = 17,
    }

    private const float SecondsBetweenChecks = 5;

    private static readonly string[] allWearPartName =
    [
        "Back_01", "Clothing_01", "Clothing_L_01", "Clothing_L_02", "Clothing_R_01", "Clothing_R_02", "Pants_01", "Pants_L_01", "Pants_R_01", "Glasses_01",
        "Hat_01", "Hat_Back_01", "Braces_01", "Overalls_01", "Overalls_L_01", "Overalls_R_01", "Sock_L_01", "Sock_L_02", "Sock_R_01", "Sock_R_02", "Skirt_01",
        "Overalls_00", "Clothing_L_00", "Clothing_L_03", "Clothing_R_03", "Skirt_00", "Skirt_03", "Sock_L_01_01", "Sock_L_02_02", "Sock_R_01_01", "Sock_R_02_02",
        "Teat_01", "Wing_L_01", "Wing_R_01",
    ];

    private readonly Dictionary<string, SkeletonAttachment> bare = []; // what hangs on a part without clothes
    private Skeleton? skeletonComponent;
    private Material? clothMaterial;
    private float[] animateDelays = [];
    private Sprite?[]? clothSprites;
    private float CD;

    public static string[] GetAllWearPartNames() => allWearPartName;

    /// <summary>False without a skeleton that has clips.</summary>
    /// <param name="isEliminateModule">On the board clothes can be masked; elsewhere the cub gets an order of its own.</param>
    public bool Initialize(int sortingOrder, bool isEliminateModule)
    {
        if (Get<Skeleton>() is not { Data.Clips: { Count: > 0 } clips } skeleton) return false;
        skeletonComponent = skeleton;
        clothMaterial = new Material(isEliminateModule ? "screen mask" : "plain");
        animateDelays = [.. clips.Select(clip => clip.Length)];
        bare.Clear();
        foreach (string part in allWearPartName) Remember(part);
        if (!isEliminateModule) StartRoutine(SetOrder(sortingOrder));
        return true;
    }

    /// <summary>The clothes are seen where this picture of the whole screen is filled. Null: everywhere.</summary>
    public void SetScreenMask(RenderTexture? mask) => clothMaterial?.SetTexture("_MaskTex", mask);

    /// <summary>Takes off what the cub wears and puts these on. Whatever it plays ends.</summary>
    public void ChangeCloth(Sprite?[]? clothSprites)
    {
        if (skeletonComponent is null) return;
        (this.clothSprites, CD) = (clothSprites, SecondsBetweenChecks);
        if (clothSprites is null)
        {
            Log.Info("The cub has no clothes to change into.");
            return;
        }
        skeletonComponent.Initialize();
        if (Array.IndexOf(clothSprites, null) is >= 0 and var missing)
        {
            Log.Warning($"Piece {missing} of the cub's clothes is missing.");
            return;
        }
        var clothes = clothSprites.ToDictionary(sprite => sprite!.Name[(sprite.Name.LastIndexOf('#') + 1)..]);
        var skin = new SkeletonSkin("babyCustomSkin");
        foreach (string part in allWearPartName)
        {
            if (!bare.ContainsKey(part)) Remember(part);
            if (clothes.TryGetValue(part, out var cloth)) skin.Set(part, new SkeletonAttachment(cloth, clothMaterial));
            else if (bare.TryGetValue(part, out var attachment)) skin.Set(part, attachment);
        }
        skeletonComponent.Wear(skin);
    }

    /// <summary>Clips one after the other, by their places in the skeleton's file.</summary>
    public void Play(int[] indexes, bool[] enableLoop)
    {
        if (skeletonComponent is null) return;
        skeletonComponent.Set(0, NameOf(indexes[0]), enableLoop[0]);
        for (int i = 1; i < indexes.Length; i++) skeletonComponent.Queue(0, NameOf(indexes[i]), enableLoop[i], animateDelays[indexes[i - 1]]);
    }

    public bool IsPlaying(BabyExpression expression) =>
        (int)expression < animateDelays.Length && skeletonComponent?.Current(0) == NameOf((int)expression);

    /// <summary>How long each clip lasts, in seconds.</summary>
    public float[] GetAnimateDelays() => animateDelays;

    /// <summary>Dresses the cub again when its skeleton lacked a part for clothes.</summary>
    void IUpdate.Update()
    {
        if (skeletonComponent is null || bare.Count == allWearPartName.Length) return;
        CD -= Scene.Clock.StepTime;
        if (CD > 0) return;
        Log.Warning($"The cub's skeleton has no part {string.Join(", ", allWearPartName.Where(part => !bare.ContainsKey(part)))}.");
        ChangeCloth(clothSprites);
    }

    protected override void OnDestroy() => SetScreenMask(null);

    private void Remember(string part)
    {
        if (skeletonComponent!.Attachment(part) is { } attachment) bare[part] = attachment;
    }

    private string NameOf(int clip) => skeletonComponent!.Data!.Clips[clip].Name;

    /// <summary>Whoever has put the cub somewhere may give it an order too; this one comes later and holds.</summary>
    private IEnumerator<Wait> SetOrder(int sortingOrder)
    {
        yield return Wait.Step;
        yield return Wait.Step;
        skeletonComponent!.SortingOrder = sortingOrder;
    }
}
