using Engine;

namespace MatchGame;

/// <summary>Base of what comes up large on darkened ground when the season pass has brought the player something.</summary>
public abstract class PassCheckMoment : Component
{
    private const float ComingTime = 0.12f, LeavingTime = 0.25f;

    protected void Come()
    {
        Object.KillTweens();
        Object.SetActive(false); // its motions begin anew
        Object.SetActive(true);
        Object.Get<CanvasGroup>()!.Alpha = 0;
        Object.FadeTo(1, ComingTime);
    }

    protected void Leave(Action gone) => Object.FadeTo(0, LeavingTime).Then(gone);
}
