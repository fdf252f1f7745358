using System.Globalization;
using System.Numerics;
using Engine;
using MatchGame;

namespace UIFramework;

/// <summary>Shows testers how many pictures a second the game makes.</summary>
public sealed class FPS : Component, IUpdate
{
    private static readonly LabelStyle style = new(50, Bold: true, Italic: true, Border: 10);

    /// <summary>Seconds from one number to the next.</summary>
    public float updateInterval = 1;

    private float accumulated, timeRemaining, fps = 15;
    private int frames;
    private long lastSample;

    public void Update()
    {
        if (!TestModeInEditor.GetInstance()._TestModeInEditor) return;
        var time = Device.Current.Time;
        float passed = (float)time.GetElapsedTime(lastSample).TotalSeconds;
        lastSample = time.GetTimestamp();
        if (passed > 0)
        {
            frames++;
            timeRemaining -= passed;
            accumulated += 1 / passed;
        }
        if (timeRemaining <= 0 && frames > 0)
        {
            fps = accumulated / frames;
            (timeRemaining, accumulated, frames) = (updateInterval, 0, 0);
        }
        Scene.Labels.Show(new Vector2(Screen.Width - 150, 30), new Vector2(200, 200),
            string.Create(CultureInfo.InvariantCulture, $"<color=#00ff00><size=30>FPS:{fps:f2}</size></color>"), style);
    }

    protected override void OnStart() => (timeRemaining, lastSample) = (updateInterval, Device.Current.Time.GetTimestamp());
}
