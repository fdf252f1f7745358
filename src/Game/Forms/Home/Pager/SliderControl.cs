using Engine;

namespace MatchGame;

/// <summary>Lets a scroll bar come to rest at five stops only.</summary>
public sealed class SliderControl : Component, IPointerDown, IPointerUp, IUpdate
{
    public const float MOVE_SPEED = 1;
    private const float SMOOTH_TIME = 0.2f;
    private const int Stops = 5;
    private const float Arrived = 0.01f;

    private float mTargetValue;
    private float mMoveSpeed;
    private bool mNeedMove;

    public Scrollbar m_Scrollbar = null!;

    public void OnPointerDown(PointerEvent pointer) => mNeedMove = false;

    public void OnPointerUp(PointerEvent pointer)
    {
        // A value halfway between two stops goes down.
        int stop = (int)MathF.Ceiling(m_Scrollbar.Value * (Stops - 1) - 0.5f);
        MoveTo(Math.Clamp(stop, 0, Stops - 1) / (Stops - 1f));
    }

    public void OnButtonClick(int stop)
    {
        if (stop is < 0 or >= Stops) Log.Error("!!!!!");
        else mTargetValue = stop / (Stops - 1f);
        MoveTo(mTargetValue);
    }

    public void Update()
    {
        if (!mNeedMove) return;
        if (MathF.Abs(m_Scrollbar.Value - mTargetValue) < Arrived)
        {
            (m_Scrollbar.Value, mNeedMove) = (mTargetValue, false);
            return;
        }
        // A critically damped spring, exact for any length of a step.
        float pull = 2 / SMOOTH_TIME, step = Scene.Clock.StepTime, part = MathF.Exp(-pull * step);
        float away = m_Scrollbar.Value - mTargetValue, change = (mMoveSpeed + pull * away) * step;
        m_Scrollbar.Value = mTargetValue + (away + change) * part;
        mMoveSpeed = (mMoveSpeed - pull * change) * part;
    }

    private void MoveTo(float target) => (mTargetValue, mMoveSpeed, mNeedMove) = (target, 0, true);
}
