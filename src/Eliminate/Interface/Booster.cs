using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>One of the boosters that the status bar offers, with its button.</summary>
internal sealed class Booster(PropType type, SceneObject button)
{
    private const float SaleCloses = 0.15f, FlyTime = 0.5f, FlyingSize = 2.4f;

    public readonly PropType Type = type;
    public readonly SceneObject Button = button;

    /// <summary>Until the host has told how many the player owns.</summary>
    public int Count = 5;

    /// <summary>What the host has told last: no number is more than one that nobody knew.</summary>
    public int Known = int.MaxValue;

    /// <summary>Free use for that long; −1 is none.</summary>
    public float FreeSeconds = -1;

    public bool Selected;
    public bool Usable = true;

    /// <summary>On its way to the board. It is paid for when its work is done, but no longer counted.</summary>
    public bool Taken;

    public bool Free => FreeSeconds > 0;

    /// <summary>Shows one badge: taught by a tutorial, free for a while, how many there are, or that more can be bought.</summary>
    public void ShowState(bool taught)
    {
        int left = Taken ? Count - 1 : Count;
        Show("background/icon", Usable);
        Show("background/lock", !Usable);
        Show("free", Usable && taught);
        Show("infinite", Usable && !taught && Free);
        Show("numberBG", Usable && !taught && !Free && left > 0);
        Show("add", Usable && !taught && !Free && left <= 0);
        Write("numberBG/num", left.ToString());
        ShowFreeTime();
    }

    public void ShowFreeTime() => Write("infinite/time", EliminateGamingUI.FreeTime((int)FreeSeconds));

    /// <summary>What was bought comes from the middle of the screen, where it was sold; its number shows when it is there.</summary>
    public void Arrive(SceneObject screen, Action landed)
    {
        var (icon, badge) = (Button.Find("background/icon")!, Button.Find("numberBG")!);
        var flying = icon.Copy(screen); // over its neighbours
        flying.SetActive(true);
        flying.Position = screen.Position;
        flying.LocalScale *= FlyingSize;
        badge.KillTweens();
        badge.LocalScale = new Vector3(0, 0, 1);
        new Sequence(flying).Interval(SaleCloses).Append(flying.MoveTo(icon.Position, FlyTime).Ease(Ease.InBack)).Join(flying.ScaleTo(1, FlyTime).Ease(Ease.InQuad)).Call(() =>
        {
            flying.Destroy();
            landed();
            badge.ScaleTo(1, 0.3f).Ease(Ease.OutBack);
            icon.KillTweens();
            icon.LocalScale = new Vector3(1.35f, 1.35f, 1);
            icon.ScaleTo(1, 0.35f).Ease(Ease.OutBack);
        });
    }

    /// <summary>Says below the lock when it will open.</summary>
    public void ShowUnlock(string text) => Write("background/lock/from", text);

    private void Show(string part, bool shown) => Button.Find(part)!.SetActive(shown);

    private void Write(string part, string text) => Button.Find(part)!.Get<Text>()!.Content = text;
}
