using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Base of an event's windows that show the time left and lead on when they are closed.</summary>
public abstract class EventWindow : BaseUIForm
{
    private int _tagCount = -1;

    public Text _Time = null!;
    public SceneObject _Finished = null!;

    /// <summary>What follows when the player has seen enough.</summary>
    protected Action? Next { get; private set; }

    public override void OnClose()
    {
        Next?.Invoke();
        CloseUIForm();
    }

    public override void Hiding()
    {
        base.Hiding();
        TimeMgr.GetInstance().ClearTimer(_tagCount);
    }

    /// <param name="ended">Called when time is up under the player's eyes.</param>
    protected void Begin(DateTime end, Action? next, Action? ended = null)
    {
        Next = next;
        TimeLeft.Show(ref _tagCount, _Time, _Finished, end, ended);
    }

    /// <summary>Nobody joins an event that is no longer on offer: the button leads on then, as the others do.</summary>
    protected void OnPlay(SceneObject button, Func<bool> isOffered, Action join) => OnClick(button, () =>
    {
        if (isOffered()) join();
        else OnClose();
    });
}
