using System.Numerics;
using Engine;
using MatchGame;

namespace UIFramework;

/// <summary>Testers open their panel with Control and G, or by drawing a circle.</summary>
public sealed class JudgeDraw : Component, IUpdate
{
    private const string Panel = "GMUIForm";
    private const float LongestStroke = 1.2f, SampleTime = 0.1f;

    /// <summary>More than so many samples must lie on the circle, none further off than <see cref="num"/>.</summary>
    public int point = 6;

    public float num = 100;

    private readonly List<Vector2> posVector2 = [];
    private Vector2 beginPos;
    private float beginTimer, betweenTimer;

    public void Update()
    {
        if (!TestModeInEditor.GetInstance()._TestModeInEditor) return;
        var input = Scene.Input;
        if (input.IsHeld(Key.Control) && input.WasPressed(Key.G)) Open();
        if (input.PointerPressed) beginPos = input.PointerPosition;
        if (input.PointerHeld) Sample(input.PointerPosition);
        if (!input.PointerReleased) return;
        if (IsCircle(input.PointerPosition)) Open();
        (beginTimer, betweenTimer) = (0, 0);
        posVector2.Clear();
    }

    private static void Open() => UIMgr.GetInstance().ShowUIForms<BaseUIForm>(Panel);

    private void Sample(Vector2 position)
    {
        beginTimer += Scene.Clock.StepTime;
        if (beginTimer > LongestStroke)
        {
            beginTimer = 0;
            return;
        }
        betweenTimer += Scene.Clock.StepTime;
        if (betweenTimer < SampleTime) return;
        posVector2.Add(position);
        betweenTimer = 0;
    }

    private bool IsCircle(Vector2 endPos)
    {
        if (posVector2.Count == 0) return false;
        var furthest = posVector2.MaxBy(sample => Vector2.Distance(sample, beginPos));
        var centre = (beginPos + furthest) / 2;
        float radius = Vector2.Distance(beginPos, furthest) / 2;
        return radius >= Vector2.Distance(beginPos, endPos) && posVector2.Count(sample => MathF.Abs(Vector2.Distance(sample, centre) - radius) < num) > point;
    }
}
