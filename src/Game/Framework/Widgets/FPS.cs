using System.Globalization;
using System.Numerics;
using Engine;
using MatchGame;

namespace UIFramework;

/// <summary>Shows testers how many pictures a second the game draws.</summary>
public sealed class FPS : Component, IUpdate
{
    private static readonly LabelStyle style = new(50, Bold: true, Italic: true, Border: 10);

    /// <summary>Seconds from one number to the next.</summary>
    public float updateInterval = 1;

    private (long Count, double Seconds) lastSample;
    private float fps = 15;

    public void Update()
    {
        if (!TestModeInEditor.GetInstance()._TestModeInEditor) return;
        var (count, seconds) = Scene.Pictures;
        if (seconds - lastSample.Seconds >= updateInterval)
        {
            fps = (float)((count - lastSample.Count) / (seconds - lastSample.Seconds));
            lastSample = (count, seconds);
        }
        Scene.Labels.Show(new Vector2(Screen.Width - 150, 30), new Vector2(200, 200),
            string.Create(CultureInfo.InvariantCulture, $"<color=#00ff00><size=30>FPS:{fps:f2}</size></color>"), style);
    }

    protected override void OnStart() => lastSample = Scene.Pictures;
}
