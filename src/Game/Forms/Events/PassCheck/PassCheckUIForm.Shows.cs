using Engine;
using MatchGame;
using UIFramework;

/// <summary>What plays when the form opens. Touches are kept away meanwhile.</summary>
public sealed partial class PassCheckUIForm
{
    private const float TourTime = 5, TourEnd = 0.5f, LessonTime = 0.4f;

    /// <summary>Room above the row that the list goes to.</summary>
    private const float Above = 226;

    /// <summary>How many rows fit above the step under way when presents wait there.</summary>
    private const int MostAbove = 3;

    /// <summary>The record of the first step: the heads of the columns come before it.</summary>
    private const int FirstStep = 1;

    private Sequence? show;
    private bool occluded;

    /// <summary>The first visit: the list runs from its end to its beginning, and then a present is taken. A touch ends the ride.</summary>
    private void Introduce()
    {
        Occlude(Arrive);
        ScrollTo(m_Content.Height);
        show = new Sequence(Object).Append(m_Content.Object.LocalMoveYTo(PlaceOf(0), TourTime).Ease(Ease.InOutCubic)).Interval(TourEnd).Call(Arrive);
    }

    private void Arrive()
    {
        if (!occluded) return;
        StopShow();
        ScrollTo(PlaceOf(0));
        SendMessage(ProConst.MESSAGE_GUIDE_NEXT);
        show = new Sequence(Object).Interval(LessonTime).Call(LetTakePresent);
    }

    /// <summary>The lesson shows the first present again, above the dark. Who taps it there takes the real one: a welcome, before any badge.</summary>
    private void LetTakePresent()
    {
        if (UIMgr.GetInstance().GetCurrentShowUIForm("Guide7") is not GuideWindow lesson) return;
        var present = m_Content.Object.GetAll<PassCheckBox>().FirstOrDefault(static row => row.Show);
        foreach (var copy in lesson.Copies)
            foreach (var listener in copy.GetAll<EventTriggerListener>())
                listener.onClick = ClaimFirst + listener.onClick;

        void ClaimFirst(SceneObject tapped) => present?.ClaimFree();
    }

    private void CollectAnimations(PassCheckStage from)
    {
        Occlude(ShowAllBadges);
        ScrollTo(PlaceOf(from.Index));
        Animation(Pass.GetStageProgressBar(from, Data.obtainBadge - Data.badge), 0);
    }

    /// <summary>Plays one stretch after the other. What has been seen is recorded at once: a killed game shows the rest next time.</summary>
    private void Animation(List<PassCheckProgressBar> way, int i)
    {
        if (i == way.Count)
        {
            Free();
            return;
        }
        var now = way[i];
        var next = way[Math.Min(i + 1, way.Count - 1)];
        int size = Pass.SizeOf(now.index), id = IdOf(now.index);
        MessageCenter.Tell(ProConst.MESSAGE_PASSCHECK_ANIMATION + id, now);
        show = new Sequence(Object).Append(Tween.Number(now.min, now.max, now.time, badges => ShowBadges(badges, size)));
        if (next.index != now.index) show.Join(m_Content.Object.LocalMoveYTo(PlaceOf(next.index), now.time));
        show.Call(() =>
        {
            Pass.RecordBadge((int)now.max - (int)now.min);
            MessageCenter.Tell(ProConst.MESSAGE_PASSCHECK_REFRESHDATA + id, now);
            ShowStage(next.index);
            Animation(way, i + 1);
        });
    }

    /// <summary>A touch: who wants a present needn't watch every badge come in.</summary>
    private void ShowAllBadges()
    {
        StopShow();
        Pass.RecordBadge(Data.obtainBadge - Data.badge);
        var stage = Pass.GetStage(Data.badge);
        ShowStage(stage.Index);
        ShowBadges(stage.Start, stage.Size);
        ScrollTo(PlaceOf(stage.Index));
        m_ScrollView.AllRefresh();
    }

    private static int IdOf(int step) => step == PassCheckStage.Bank ? PassCheckStage.Bank : PassCheckServices.Steps[step].id;

    /// <summary>
    /// Where the content stands when that step lies near the upper edge, below the one before it or below the first present that waits a little
    /// further up. The list's ends stay at its edges, and the heads of the columns are seen whole or not at all.
    /// </summary>
    private float PlaceOf(int step)
    {
        int waiting = Array.IndexOf(Data.claim, false);
        if (waiting >= 0 && step > waiting && step - waiting <= MostAbove) step = waiting + 1;
        int record = step == PassCheckStage.Bank ? PassCheckServices.Steps.Count + FirstStep : step + FirstStep;
        float passed = m_ScrollView.AppointItemH(record - 1) - Above;
        return Within(passed < m_ScrollView.AppointItemH(0) ? 0 : passed);
    }

    private float Within(float passed)
    {
        var view = m_Content.Object.Parent!.Area!;
        return view.Rect.Top + Math.Clamp(passed, 0, Math.Max(0, m_Content.Height - view.Height));
    }

    private void ScrollTo(float place)
    {
        m_Content.Object.LocalPosition = m_Content.Object.LocalPosition with { Y = Math.Min(place, Within(float.MaxValue)) };
        m_ScrollView.UpdateH();
    }

    private void Occlude(Action? hurry = null)
    {
        OccludeUIForm.Show(nameof(PassCheckUIForm), hurry);
        occluded = true;
    }

    private void Free()
    {
        if (!occluded) return;
        occluded = false;
        OccludeUIForm.Close(nameof(PassCheckUIForm));
    }

    private void StopShow()
    {
        show?.Kill();
        show = null;
        Free();
    }
}
