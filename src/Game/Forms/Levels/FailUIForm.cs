using Engine;
using UIFramework;

/// <summary>No advert can be shown now.</summary>
public sealed class FailUIForm : BaseUIForm
{
    private Action? _Action;

    public SceneObject _Close = null!;
    public SceneObject _TryAgain = null!;
    public Image _Image = null!;
    public Language _Text = null!;
    public Language _TileText = null!;
    public Language _BtnText = null!;

    /// <param name="action">Called when the player closes the form.</param>
    public void ADFail(Action? action)
    {
        _Action = action;
        (_TileText.LauguageID, _Text.LauguageID, _BtnText.LauguageID) = (1811, 1812, 18113);
        _Image.Sprite = ResourcesMgr.GetInstance().LoadResource<Sprite>("Texture/FreeAdvertising/UI_ad");
    }

    public override void OnClose()
    {
        var action = _Action;
        _Action = null;
        action?.Invoke();
        CloseUIForm();
    }

    protected override void OnCreate()
    {
        RigisterButtonObjectEvent(_Close, _ => OnClose());
        RigisterButtonObjectEvent(_TryAgain, _ => OnClose());
    }
}
