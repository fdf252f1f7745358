/*
 * Plays the gathering before a climb: title, box, a count of climbers and then the faces drop in
 * on staggered delays. OnCreate stores how the faces rest in the scene, and Init starts each
 * animation from those values. A tap opens the volcano form, hands it what this form was holding
 * and closes this one.
 */
using System.Numerics;
using Engine;
using MatchGame;
using UIFramework;

/// <summary>Everybody gathers at the foot of the volcano.</summary>
public sealed class MagmaJoinUIForm : BaseUIForm
{
    private const float Drop = 70, DropTime = 0.15f;

    private Vector3[] scales = [], places = [];

    public SceneObject _Title = null!;
    public SceneObject _Box = null!;
    public SceneObject _NumberPeople = null!;
    public Text _NumberPeopleTxt = null!;
    public SceneObject _effect1 = null!;
    public SceneObject _effect2 = null!;

    /// <summary>The last one is the player.</summary>
    public HeadItem[] _HeadItems = [];
    public SceneObject _TapToCintinue = null!;
    public SceneObject _TapToCintinueTxt = null!;

    /// <param name="action">What follows when the player leaves the volcano.</param>
    public void Init(Action? action)
    {
        OnClick(_TapToCintinue, () =>
        {
            // Taken before CloseUIForm, so that the volcano form can hold it on.
            var next = TakeOver();
            if (UIMgr.GetInstance().ShowUIForms<MagmaUIForm>() is { } volcano)
            {
                volcano.Hold(next);
                volcano.Init(action, MagmaActivityVictoryOrFailEnum.None);
            }
            CloseUIForm();
        });
        _effect1.SetActive(false);
        _effect2.SetActive(false);
        _Title.PopIn(0, 0.1f);
        _Box.PopIn(0.3f, 0.1f).Call(() => _effect2.SetActive(true));
        new Sequence(_effect1).Interval(0.6f).Call(() => _effect1.SetActive(true));
        _NumberPeopleTxt.Content = "0";
        _NumberPeople.PopIn(0.6f, 0.1f)
            .Append(Tween.Number(0, MagmaActivityServices.Climbers, 0.3f, count => _NumberPeopleTxt.Content = $"{(int)count}/{MagmaActivityServices.Climbers}", _NumberPeople));
        _TapToCintinueTxt.PopIn(1.2f, 0.1f);

        var others = ServiceMgr.Get<MagmaActivityServices>().GetMagmaActivityData().magmaActivityHaed;
        for (int i = 0; i < _HeadItems.Length; i++)
        {
            if (i == _HeadItems.Length - 1) _HeadItems[i].Init(redDot: false);
            else _HeadItems[i].Init(others[i].sprite, others[i].headRect);
            // The highest index comes first: with ten faces the player starts at 0.95 seconds and
            // face 0 at 1.4.
            float delay = 0.9f + (_HeadItems.Length - i) * 0.05f;
            var face = _HeadItems[i].Object;
            face.PopFace(scales[i], delay, 0.05f);
            // Set after PopFace, which kills the face's older tweens; otherwise one of those could
            // still move it.
            face.LocalPosition = places[i] + new Vector3(0, Drop, 0);
            face.LocalMoveYTo(places[i].Y, DropTime).Ease(Ease.InQuad).Delay(delay);
        }
    }

    /// <summary>
    /// Must run before Init, which shrinks and lifts the faces and needs their resting values.
    /// </summary>
    protected override void OnCreate()
    {
        scales = [.. _HeadItems.Select(static head => head.Object.LocalScale)];
        places = [.. _HeadItems.Select(static head => head.Object.LocalPosition)];
    }
}
