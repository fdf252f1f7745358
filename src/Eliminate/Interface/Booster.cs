using Engine;

namespace EliminateModule;

/// <summary>One of the boosters that the status bar offers, with its button.</summary>
internal sealed class Booster(PropType type, SceneObject button)
{
    private const float FlyingSize = 2.4f;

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

    /// <summary>While it waits for the board.</summary>
    public void Breathe(double time)
    {
        float size = 1 + 0.12f * MathF.Abs(MathF.Sin(5 * (float)time));
        Button.Find("background/icon")!.LocalScale = new(size, size, 1);
    }

    /// <summary>What was bought comes from the middle of the screen, where it was sold.</summary>
    public void Arrive(SceneObject screen, Action landed) => BoughtBooster.FlyTo(Button.Find("background/icon")!, Button.Find("numberBG")!, screen, screen.Position, FlyingSize, landed);

    /// <summary>Says below the lock when it will open.</summary>
    public void ShowUnlock(string text) => Write("background/lock/from", text);

    private void Show(string part, bool shown) => Button.Find(part)!.SetActive(shown);

    private void Write(string part, string text) => Button.Find(part)!.Get<Text>()!.Content = text;
}
