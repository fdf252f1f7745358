/*
 * Makes the cub react when a thing reaches it, with the skin, clip, effect and sounds that belong
 * to the type. Fly calls Care once the thing has arrived, and Care goes through Dress, GiveToy or
 * Please to Finish, whose countdown gives the board back. Each branch of Care reaches Finish once,
 * and a new branch must do so too, or the board stays locked. What is started through After runs
 * on a timer of its own that doesn't mark the cub as busy, so it may happen when the board is
 * already in play again.
 */
using Engine;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>What each thing does for the cub, and what is seen and heard of it.</summary>
public sealed partial class EliminateMiniGame
{
    private const float CooDelay = 0.7f;

    public AudioSource audioBabyHappy = null!, audioBabyNervous = null!, audioMatchSynthetic = null!, audioItemFly = null!, audioItemFly1 = null!, audioSoapBubble = null!,
        audioTowelWipe = null!, audioShine = null!, audioBabySob = null!, audioBabyClap = null!, audioBabyHiHiHi = null!, audioBabyCry = null!, audioBottleDrop = null!,
        audioBabyA = null!, audioBabySurprice = null!, audioOneDrop = null!, audioBabyHeHe = null!, audioOneShine = null!, audioMuchShine = null!;
    public SceneObject soapBubbleEffectGO = null!, towelDoneEffectGO = null!, clothStartEffectGO = null!, unicornDoneEffectGO = null!, diaperDoneEffectGO = null!,
        diaperGasEffectGO = null!, bottlePopHintGO = null!, wantToDrinkMilkTearsGO = null!, bearHatDoneEffectGO = null!, bearSocksDoneEffectGO = null!, bearClothDoneEffectGO = null!;

    /// <summary>The new skin is seen at once.</summary>
    public void ChangeSkin(string skinName)
    {
        babySkeleton.Skin = skinName;
        babySkeleton.Initialize();
        babySkeleton.Pose(Scene.Clock.StepTime);
    }

    /// <summary>What sounds already goes on.</summary>
    public void PlayAudio(AudioSource audio, bool loop)
    {
        // A sound that is playing keeps its old loop setting too: the new value of loop is ignored
        // until it has stopped.
        if (audio.IsPlaying) return;
        (audio.Mute, audio.Loop) = (false, loop);
        audio.Play();
    }

    public void StopAudio(AudioSource audio)
    {
        // The mute outlasts the stop, which is why PlayAudio lifts it before it plays the same
        // source again.
        audio.Mute = true;
        audio.Stop();
    }

    private void Care(EliminateItemType type)
    {
        switch (type)
        {
            case MiniGameTowel:
                PlayAudio(audioTowelWipe, false);
                // No loop, no room for particles and five times the speed: the foam that the soap
                // switched on runs out quickly instead of vanishing at once.
                foreach (var bubbles in soapBubbleEffectGO.GetAll<ParticleSystem>()) (bubbles.Loop, bubbles.MaxParticles, bubbles.SimulationSpeed) = (false, 0, 5);
                StartRoutine(After(towelBabyHappyTime, () => Please(towelDoneEffectGO, babyAnimaHappy, babyAnimaHappyTime, babyAnimaNormal, audioBabyHappy, audioShine)));
                Finish(towelTime);
                break;
            case MiniGameCloth:
                Dress(babySkinClothNighty, clothStartEffectGO, babyAnimaHappy, babyAnimaHappyTime, clothTime, audioBabyHappy, audioShine);
                break;
            case MiniGameUnicorn:
                // The skin stays as it is, and the cub falls back to an idle clip of its own, so
                // Dress doesn't fit here.
                Please(unicornDoneEffectGO, babyAnimaHappyUnicorn, babyAnimaHappyUnicornTime, babyAnimaNormalUnicorn, audioBabyHappy, audioShine);
                Finish(unicornTime);
                break;
            case MiniGameDiaper:
                // Initialize switched this on together with the skin of the dirty diaper, so it
                // has to go when that skin does.
                diaperGasEffectGO.SetActive(false);
                Dress(babySkinOnlyDiaper, diaperDoneEffectGO, babyAnimaHappyClap, babyAnimaHappyClapTime, diaperTime, audioBabyClap, audioBabyHiHiHi);
                // The clapping sound is cut when the clip hands over to the idle one, after 2.067
                // seconds by default.
                StartRoutine(After(babyAnimaHappyClapTime, () => StopAudio(audioBabyClap)));
                break;
            case MiniGameBottle:
                // This and the next two steps undo what StartPage began; the crying loops and
                // wouldn't end by itself.
                bottlePopHintGO.Get<Animator>()?.SetBool("hide", true);
                wantToDrinkMilkTearsGO.SetActive(false);
                StopAudio(audioBabyCry);
                Please(null, babyAnimaDrink, babyAnimaDrinkTime, babyAnimaNormal, audioBottleDrop);
                StartRoutine(After(CooDelay, () => PlayAudio(audioBabyA, false)));
                // By default the board is free after 2 seconds, while the drinking clip goes on to
                // 6.967.
                Finish(drinkMilkTime);
                break;
            case MiniGameClothBearHat:
                Dress(babySkinClothBearHat, bearHatDoneEffectGO, babyAnimaHappyHandFoot, babyAnimaHappyHandFootTime, bearHatTime, audioBabyHappy);
                break;
            case MiniGameClothBearBody:
                Dress(babySkinClothBearCloth, bearClothDoneEffectGO, babyAnimaSurprise, babyAnimaSurpriceTime, bearClothTime, audioBabySurprice);
                break;
            case MiniGameClothBearSocks:
                Dress(babySkinClothBearSocks, bearSocksDoneEffectGO, babyAnimaBlink, babyAnimaBlinkTime, bearSocksTime, audioOneDrop, audioBabyHeHe);
                break;
            // The range relies on the order of the enum: the toys must stay together, with the
            // bear first and the gift box last.
            case >= MiniGameToyBear and <= MiniGameToyGiftBox:
                GiveToy(ToyOf(type));
                break;
            default:
                soapBubbleEffectGO.SetActive(true);
                PlayAudio(audioSoapBubble, false);
                // By default the skin turns clean after 2 seconds but the board is free after 1;
                // only on the last page does endDelayTime make both 2.
                StartRoutine(After(soapChangeCleanSkinTime, () =>
                {
                    ChangeSkin(babySkinOnlyDiaper);
                    StopAudio(audioBabyNervous);
                    babySkeleton.Set(0, babyAnimaNormal, true);
                }));
                Finish(soapTime);
                break;
        }
    }

    private void GiveToy(SceneObject toy)
    {
        toy.SetActive(true);
        // The first toy gets the applause. A later one starts the happy clip only if that isn't
        // running already, so a toy that arrives in the middle of it merely appears, without a
        // sound. The countdown runs in either case.
        if (++toyCount == 1)
        {
            Please(null, babyAnimaHappyClap, babyAnimaHappyClapTime, babyAnimaNormal, audioOneShine, audioBabyHiHiHi, audioBabyClap);
            StartRoutine(After(babyAnimaHappyClapTime, () => StopAudio(audioBabyClap)));
        }
        else if (babySkeleton.Current(0) != babyAnimaHappy) Please(null, babyAnimaHappy, babyAnimaHappyTime, babyAnimaNormal, audioMuchShine, audioBabyHappy);
        Finish(toyTime);
    }

    /// <summary>
    /// The time of the clip and the time until the board is free are separate: the clip may still
    /// run when moves are taken again.
    /// </summary>
    private void Dress(string skin, SceneObject effect, string clip, float clipTime, float time, params ReadOnlySpan<AudioSource> sounds)
    {
        ChangeSkin(skin);
        Please(effect, clip, clipTime, babyAnimaNormal, sounds);
        Finish(time);
    }

    /// <summary>One clip once, then the other for good.</summary>
    private void Please(SceneObject? effect, string clip, float clipTime, string then, params ReadOnlySpan<AudioSource> sounds)
    {
        effect?.SetActive(true);
        babySkeleton.Set(0, clip, false);
        babySkeleton.Queue(0, then, true, clipTime);
        foreach (var sound in sounds) PlayAudio(sound, false);
    }

    private void Finish(float time) => StartRoutine(CountDown(time));

    /// <summary>
    /// The action runs once and can't be called off, so it must still be right for whatever the cub
    /// is doing by then.
    /// </summary>
    private static IEnumerator<Wait> After(float seconds, Action act)
    {
        yield return Wait.Seconds(seconds);
        act();
    }
}
