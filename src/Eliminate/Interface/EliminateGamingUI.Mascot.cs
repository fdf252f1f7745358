using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>The bear looks on, and feels for the player.</summary>
public sealed partial class EliminateGamingUI
{
    private const float NoIdle = -1, FirstIdle = 15;

    // How much one move has to clear for him to smile, to throw up his paws, and not to get over it.
    private const int Nice = 12, Great = 20, Overwhelming = 36;

    // Set by the template.
    public SceneObject? bearRootGO;

    private Skeleton? bearSkeleton;
    private float bearIdleRandomTime = FirstIdle;
    private bool bearCheersWin;

    /// <summary>With coins to collect there is nothing to lose.</summary>
    private bool Worries => state.Moves <= interactionPromptThreshold && !state.CollectsCoins;

    private string Mood => Worries ? "nervous_2" : "idle";

    private void InitializeBear()
    {
        var scale = bearRootGO!.Find("scale")!;
        float shape = Screen.Height / (float)Screen.Width;
        if (shape < 1.7777778f) scale.LocalScale = new Vector3(new Vector2((shape - 1.7777778f) * 0.5657143f + 1), 1);
        bearSkeleton = scale.Find("skeleton")!.Get<Skeleton>()!;
        bearSkeleton.Skin = manager.Dress switch { LevelDress.Hard => "red", LevelDress.SuperHard => "purple", LevelDress.Gold => "gold", _ => "blue" };
        bearSkeleton.Initialize();
        bearCheersWin = false;
    }

    private void BearIdle()
    {
        if (Worries || bearCheersWin) return;
        bearIdleRandomTime -= Scene.Clock.StepTime;
        if (bearIdleRandomTime >= 0) return;
        if (Scene.ShowRandom.Below(2) == 1) Play("idle3", "idle", 1.667f);
        else Play("idle2", "idle", 2.767f);
        bearIdleRandomTime = 30 + Scene.ShowRandom.Between(0f, 20f);
    }

    /// <summary>His joy grows with a move, while it still goes on.</summary>
    /// <param name="cleared">By the move so far; told piece by piece.</param>
    public void BearFollow(int cleared)
    {
        switch (cleared)
        {
            case Nice when bearSkeleton!.Current(0) != "victory": Rejoice("smile", 1.3f); break;
            case Great: BearCheer(1); break;
            case Overwhelming: BearCheer(3); break;
        }
    }

    public void BearCheer(int times) => Rejoice("victory", times * 0.9f);

    /// <summary>Also with few moves left, and then he worries on. With none he has given up.</summary>
    private void Rejoice(string clip, float time)
    {
        if (state.Moves == 0 || bearCheersWin) return;
        bearSkeleton!.Set(0, clip, loop: true);
        bearSkeleton.Queue(0, Mood, loop: true, time);
        bearIdleRandomTime = Math.Max(bearIdleRandomTime, time); // nothing else comes in between
    }

    private void BearLessSteps()
    {
        if (state.Moves != interactionPromptThreshold || !Worries || bearCheersWin) return;
        bearSkeleton!.Initialize();
        Play("nervous_1", "nervous_2", 0.667f);
        bearIdleRandomTime = NoIdle;
    }

    private void BearLose()
    {
        if (state.Moves != 0 || !Worries || bearCheersWin) return;
        Play("fail1", "fail2", 0.4f);
        bearIdleRandomTime = NoIdle;
    }

    /// <summary>
    /// Nobody worries any more once the last target is ticked, though pieces may fall for a while before the level counts as won. Should
    /// they bring more of a target, he has cheered too soon.
    /// </summary>
    private void BearSeeTargets()
    {
        if (manager.isWin || state.IsWon == bearCheersWin) return;
        WarnWhenOut();
        if (state.IsWon)
        {
            interactionCountDownAnimator?.Play(interactionIdleAnimaName);
            BearWin();
        }
        else BearCalmDown();
    }

    private void BearWin()
    {
        if (bearCheersWin) return;
        bearCheersWin = true;
        bearSkeleton!.Initialize();
        bearSkeleton.Set(0, "victory", loop: true);
        bearIdleRandomTime = NoIdle;
    }

    private void BearCalmDown()
    {
        bearCheersWin = false;
        bearSkeleton!.Initialize();
        bearSkeleton.Set(0, state.Moves == 0 ? "fail2" : Mood, loop: true);
        bearIdleRandomTime = FirstIdle;
    }

    private void Play(string clip, string then, float after)
    {
        bearSkeleton!.Set(0, clip, loop: false);
        bearSkeleton.Queue(1, then, loop: true, after);
    }
}
