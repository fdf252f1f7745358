using Engine;
using MatchGame;
using UIFramework;

/// <summary>Asks how the player likes the game. Who likes it is led to the store's review.</summary>
public sealed class CommentUIForm : BaseUIForm
{
    /// <summary>Counted from 0.</summary>
    private const int FourStars = 3;

    private int _StarNum = -1;

    public SceneObject _close = null!;

    /// <summary>Sends the stars that were chosen.</summary>
    public SceneObject _5star = null!;

    /// <summary>From one star to five.</summary>
    public Image[] _LestStar = [];
    public Sprite full = null!;
    public Sprite empty = null!;

    public override void OnClose() => CloseUIForm();

    protected override void OnCreate()
    {
        PutGrey.SetImagesToGray(_5star);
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
        _StarNum = star;
        for (int i = 0; i < _LestStar.Length; i++) _LestStar[i].Sprite = i <= star ? full : empty;
        PutGrey.SetImagesToNormal(_5star);
    }

    private void Send()
    {
        if (_StarNum < 0) return;
        if (_StarNum >= FourStars) SdkUtils.This.OpenInAppReview();
        DataMgr.SaveObjectData(ProConst.DATA_RECENTLY_RATE_US_LEVEL, TemporaryData.Current.InLevel);
        CloseUIForm();
    }
}
