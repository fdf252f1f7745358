using Engine;

namespace MatchGame;

/// <summary>Base of what comes up large before the darkened season pass when the player has got something.</summary>
public abstract class PassCheckMoment : Component
{
    private const float ComingTime = 0.12f, LeavingTime = 0.25f;

    public void Leave() => Object.FadeTo(0, LeavingTime).Then(() => Object.SetActive(false));

    protected void Come()
    {
        Object.KillTweens();
        Object.SetActive(false); // its motions begin anew
        Object.SetActive(true);
        Object.Get<CanvasGroup>()!.Alpha = 0;
        Object.FadeTo(1, ComingTime);
    }
}
