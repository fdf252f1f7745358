using Engine;
using MatchGame;
using UIFramework;

/// <summary>Asks how the player likes the game. Who likes it is led to the store's review.</summary>
public sealed class CommentUIForm : BaseUIForm
{
    /// <summary>Counted from 0.</summary>
    private const int FourStars = 3;
    private const float ThanksTime = 1.1f, NextStar = 0.07f;

    private int _StarNum = -1;
    private bool thanked;
    private Color sendEdge;

    public SceneObject _close = null!;

    /// <summary>Sends the stars that were chosen.</summary>
    public SceneObject _5star = null!;
    public Text _SendText = null!;

    /// <summary>From one star to five.</summary>
    public Image[] _LestStar = [];
    public Sprite full = null!;
    public Sprite empty = null!;
    public Skeleton _Bear = null!;

    /// <summary>They hold on to the window. When he is glad he lifts his own.</summary>
    public SceneObject _Paws = null!;
    public ParticleSystem _Hearts = null!;

    /// <summary>Takes the place of the button.</summary>
    public SceneObject _Thanks = null!;

    public override void OnClose() => CloseUIForm();

    protected override void OnCreate()
    {
        PutGrey.SetImagesToGray(_5star);
        sendEdge = _SendText.EdgeColor;
        _SendText.EdgeColor = PutGrey.LetterEdge;
        for (int i = 0; i < _LestStar.Length; i++)
        {
            int star = i;
            RigisterButtonObjectEvent(_LestStar[i].Object, _ => Choose(star));
        }
        RigisterButtonObjectEvent(_close, _ => OnClose());
        RigisterButtonObjectEvent(_5star, _ => Send());
    }

    private void Choose(int star)
    {
        if (thanked) return;
        _StarNum = star;
        for (int i = 0; i < _LestStar.Length; i++) _LestStar[i].Sprite = i <= star ? full : empty;
        PutGrey.SetImagesToNormal(_5star);
        _SendText.EdgeColor = sendEdge;
    }

    private void Send()
    {
        if (_StarNum < 0 || thanked) return;
        bool likesIt = _StarNum >= FourStars;
        if (likesIt) SdkUtils.This.OpenInAppReview();
        DataMgr.SaveObjectData(ProConst.DATA_RECENTLY_RATE_US_LEVEL, TemporaryData.Current.InLevel);
        if (likesIt) Thank();
        else CloseUIForm();
    }

    /// <summary>The bear is glad for a moment. A touch beside the window, or its cross, ends it at once.</summary>
    private void Thank()
    {
        thanked = true;
        _5star.SetActive(false);
        _Thanks.SetActive(true);
        _Thanks.SpringOpen();
        _Paws.SetActive(false);
        _Bear.Set(0, "victory", loop: true);
        _Hearts.Play();
        for (int i = 0; i <= _StarNum; i++)
        {
            var star = _LestStar[i].Object;
            new Sequence(Object).Interval(i * NextStar).Call(() => star.Hop(star.LocalPosition.Y));
        }
        new Sequence(Object).Interval(ThanksTime).Call(CloseUIForm);
    }
}
