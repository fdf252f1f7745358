/*
 * Shows the player's share of the pot and the others who reached the top. Init schedules all of it
 * by delays: parts pop in, coins leap from the box to the player's head while the share counts up,
 * then the other faces appear. A tap runs Fly, which sends the share to the coin counter and ends
 * in OnClose. The field waiting holds the share until then; if the form hides first, Hiding books
 * it in instead.
 */
using System.Numerics;
using Engine;
using MatchGame;
using UIFramework;

/// <summary>Those who have reached the top share the pot. The player's share was paid with the last win; here it flies.</summary>
public sealed class MagmaRewardUIForm : BaseUIForm
{
    private const int Others = 3543;
    private const float Settle = 0.16f, FirstFace = 0.8f, NextFace = 0.1f;

    /// <summary>Where the faces of the others stand.</summary>
    private const int LongestRow = 6;
    private const float NextPlace = 98, UpperRow = 48, LowerRow = -40;

    /// <summary>Coins that leap from the chest to the player, while the share counts up.</summary>
    private const int Coins = 10;
    private const float FirstCoin = 0.8f, NextCoin = 0.09f, LeapTime = 0.45f, LeapWidth = 460;

    private Vector3[] scales = [];
    private Action? _Action;

    /// <summary>The share, until it flies.</summary>
    private int waiting;

    public SceneObject _Title = null!;
    public SceneObject _Box = null!;
    public SceneObject _YouWin1 = null!;
    public SceneObject _YouWin2 = null!;
    public SceneObject _effect1 = null!;
    public SceneObject _TapToCintinueTxt = null!;
    public SceneObject _TapToContinueBtn = null!;

    /// <summary>The share.</summary>
    public Text _GeneralRewardItem = null!;
    public HeadItem _HeadItem = null!;
    public SceneObject _Stream = null!;

    /// <summary>The others at the top, as far as there is room.</summary>
    public HeadItem[] _HeadItemList = [];

    /// <summary>Stands in the last face's place and tells how many there was no room for.</summary>
    public SceneObject _More = null!;
    public Text _MoreNum = null!;

    /// <summary>The counter to which the coins fly.</summary>
    public CionColumn _Coin = null!;

    private static MagmaActivityServices Climb => ServiceMgr.Get<MagmaActivityServices>();

    /// <param name="action">Ends the climb and leads on.</param>
    public void Init(Action? action)
    {
        (_Action, waiting) = (action, Climb.Share);
        var climb = Climb.GetMagmaActivityData();
        // The player is among those counted at the top, hence one less.
        int others = climb.Falling[MagmaActivityServices.Top] - 1;
        OnClick(_TapToContinueBtn, Fly);
        ShowShare(0);
        // Counting begins as the first coin lands, at 0.8 + 0.45 = 1.25 seconds, and takes 10 ×
        // 0.09 = 0.9; the last coin lands at 2.06.
        Tween.Number(0, Climb.Share, Coins * NextCoin, ShowShare, _Stream).Delay(FirstCoin + LeapTime);
        for (int i = 0; i < Coins; i++) Leap(i);
        _HeadItem.Init(redDot: false);
        var text = _YouWin2.Get<Text>()!;
        LanguageMgr.GetInstance().ShowText(Others, text);
        text.Content = string.Format(text.Content, others);

        _Coin.Object.SetActive(false);
        _effect1.SetActive(false);
        _Title.PopIn(0, Settle);
        _Box.PopIn(0.06f, Settle);
        new Sequence(_effect1).Interval(0.36f).Call(() => _effect1.SetActive(true));
        _YouWin1.PopIn(0.16f, Settle);
        _GeneralRewardItem.Object.PopIn(0.3f, Settle);
        _HeadItem.Object.PopIn(0.5f, Settle);
        _YouWin2.PopIn(0.6f, Settle);
        _TapToCintinueTxt.PopIn(1.16f, Settle);
        // When not all fit, the last place goes to the "+n" mark: with 12 places and 15 others, 11
        // faces show and the mark says +4.
        int seen = others > _HeadItemList.Length ? _HeadItemList.Length - 1 : others;
        for (int i = 0; i < _HeadItemList.Length; i++)
        {
            var head = _HeadItemList[i];
            head.Object.SetActive(false);
            if (i >= seen) continue;
            // The mark counts as a face here, so the rows are centred with it included.
            head.Object.LocalPosition = PlaceOf(i, Math.Min(others, _HeadItemList.Length));
            head.Init(climb.magmaActivityHaed[i].sprite, climb.magmaActivityHaed[i].headRect);
            head.Object.PopFace(scales[i], FirstFace + NextFace * i, NextFace);
        }
        _More.SetActive(false);
        _MoreNum.Content = $"+{others - seen}";
        if (others > seen) _More.PopFace(Vector3.One, FirstFace + NextFace * seen, NextFace);
    }

    /// <summary>
    /// Stops the count and returns coins still in the air to the pool, from a copy of the children
    /// because putting them away may change that list. After Fly the waiting share is 0, so nothing
    /// is booked twice.
    /// </summary>
    public override void Hiding()
    {
        base.Hiding();
        _Stream.KillTweens();
        foreach (var coin in _Stream.Children.ToArray()) PutAway(coin);
        GameData.GetInstance().Arrive(GameDataEnum.CION, waiting); // nothing will land there
        waiting = 0;
    }

    public override void OnClose()
    {
        // Cleared before the call, so that closing again can't lead on a second time.
        var next = _Action;
        _Action = null;
        next?.Invoke();
        CloseUIForm();
    }

    /// <summary>
    /// Kept before PopFace shrinks the faces, as their size to return to.
    /// </summary>
    protected override void OnCreate() => scales = [.. _HeadItemList.Select(static head => head.Object.LocalScale)];

    /// <summary>In the middle, the upper row the longer one.</summary>
    private static Vector3 PlaceOf(int face, int faces)
    {
        // Up to six faces stand in one row. Nine split into five above and four below; the upper
        // row starts at (0 - 2) × 98 = -196, the lower at -1.5 × 98 = -147.
        int upper = faces <= LongestRow ? faces : (faces + 1) / 2;
        var (place, row) = face < upper ? (face, upper) : (face - upper, faces - upper);
        return new((place - (row - 1) / 2f) * NextPlace, face < upper ? UpperRow : LowerRow, 0);
    }

    private void ShowShare(float coins) => _GeneralRewardItem.Content = $"{(int)coins}";

    private void Leap(int number)
    {
        // Without a coin from the pool this leap is left out; the count goes on regardless.
        if (ObjectPoolMgr.GetInstance().TakeTemplate(ProConst.COIN_ROTATE_IMAGE, _Stream, default) is not { } coin) return;
        Vector3 from = _Stream.ToLocal(_Box.Position), to = _Stream.ToLocal(_HeadItem.Object.Position);
        // The middle point is pushed 460 aside, left for even numbers and right for odd ones, so
        // the coins fan out to both sides.
        Vector3[] curve = [from, (from + to) / 2 + new Vector3(number % 2 == 0 ? -LeapWidth : LeapWidth, 0, 0), to];
        coin.KillTweens();
        coin.SetActive(false);
        new Sequence(coin).Interval(FirstCoin + number * NextCoin).Call(() => coin.SetActive(true))
            .Append(Tween.Number(0, 1, LeapTime, way => coin.LocalPosition = CreatCurvePoints.GetPos(curve, way), coin))
            .Call(() =>
            {
                SoundMgr.GetInstance().PlayAudioEffect("UI_Coin");
                PutAway(coin);
                var face = _HeadItem.Object;
                new Sequence(face).Append(face.ScaleTo(1.12f, 0.04f)).Append(face.ScaleTo(1, 0.05f));
            });
    }

    private static void PutAway(SceneObject coin)
    {
        coin.KillTweens();
        ObjectPoolMgr.GetInstance().SaveTemplate(ProConst.COIN_ROTATE_IMAGE, coin);
    }

    private void Fly()
    {
        // A second tap would fly a share of 0 and call OnClose again.
        RemoveButtonObjectEvent(_TapToContinueBtn); // once
        _Coin.Object.SetActive(true); // the share comes in when it has landed
        // The share is passed on before waiting is cleared; OnClose is handed over as the
        // follow-up to the flight.
        RewardAnimationUIForm2.FlyCoins(waiting, _GeneralRewardItem.Object, OnClose);
        waiting = 0;
        _GeneralRewardItem.Object.SetActive(false);
    }
}
