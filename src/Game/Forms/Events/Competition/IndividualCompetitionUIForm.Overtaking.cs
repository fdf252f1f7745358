using System.Numerics;
using Engine;
using MatchGame;
using UIFramework;

/// <summary>Whose place has changed since the last look moves there, past all others on the way.</summary>
public sealed partial class IndividualCompetitionUIForm
{
    /// <summary>Many places take longer than one, but not as many times as long.</summary>
    private const float Patience = 0.6f, TimeForOne = 0.55f, LiftTime = 0.18f, Lifted = 1.05f;

    private bool overtaking;

    private ScrollArea List => _ScrollView.Get<ScrollArea>()!;

    private void Overtake(int from)
    {
        var row = _IndividualCompetitionItem.Object;
        _IndividualCompetitionItem.Get<PinnedRow>()!.Follow(-1);
        row.SetActive(true);
        overtaking = true;
        List.Interactable = false;
        StandAt(from);
        new Sequence(row).Interval(Patience)
            .Append(row.ScaleTo(Lifted, LiftTime).Ease(Ease.OutQuad))
            .Call(() => SoundMgr.GetInstance().PlayAudioEffect(own < from ? "progress_bar_fill" : "fall"))
            .Append(Tween.Number(from, own, TimeForOne * MathF.Sqrt(Math.Abs(from - own)), StandAt).Ease(Ease.InOutQuad))
            .Append(row.ScaleTo(1, LiftTime).Ease(Ease.InQuad))
            .Call(PinOwnRow).Call(ShowPlaces);
    }

    /// <summary>The player's row between two places, in the middle of the list where that can be. The others make room.</summary>
    private void StandAt(float place)
    {
        var view = _ScrollView.Object.Area!;
        float middle = _ScrollView.AppointItemH(0) + (place - 0.5f) * IndividualCompetitionItem.Pitch;
        _SlideList.AnchoredPosition = _SlideList.AnchoredPosition with { Y = Math.Clamp(middle - view.Height / 2, 0, Math.Max(0, _SlideList.Height - view.Height)) };
        _ScrollView.UpdateH();
        foreach (var item in _SlideList.Object.Children.Select(static child => child.Get<IndividualCompetitionItem>()))
            if (item is { Show: true, obj: int index }) item.Stand(Above(index, place));

        // The row that is usually pinned to the lower edge lies over the one in the list, in front of all others.
        float top = _SlideList.Rect.Top - _ScrollView.AppointItemH(own) + _ScrollView.spacing;
        _IndividualCompetitionItem.Object.Position = _SlideList.Object.ToWorld(new Vector3(0, top + _IndividualCompetitionItem.Object.Area!.Height / 2, 0));
        _IndividualCompetitionItem.Stand(own - place);
    }

    private float Above(int index, float place) =>
        index == own ? own - place : index > own ? Math.Clamp(place - index + 1, 0, 1) : -Math.Clamp(index + 1 - place, 0, 1);

    private void PinOwnRow()
    {
        var row = _IndividualCompetitionItem.Object;
        row.KillTweens();
        row.LocalScale = Vector3.One;
        row.LocalPosition = row.LocalPosition with { Y = State == IndividualCompetitionEnum.Reward ? ownPlace + IndividualCompetitionItem.Pitch : ownPlace };
        _IndividualCompetitionItem.Stand(0);
        overtaking = false;
        List.Interactable = true;
        ShowOwnRow();
    }
}
