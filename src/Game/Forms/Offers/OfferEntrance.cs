using Engine;
using UIFramework;

/// <summary>Base of the entrances of offers that last for a time.</summary>
public abstract class OfferEntrance : BaseItem
{
    private int _tagCount;

    public Text _ClockTime = null!;
    public SceneObject _Entrance = null!;

    /// <summary>Handles the message that something has changed.</summary>
    public abstract void Show(object? value);

    protected abstract void Open();

    /// <param name="message">Tells of changes.</param>
    protected void Follow(string message)
    {
        OnClick(_Entrance, Open);
        ReceiveMessage(message, Show);
        Show(null);
    }

    protected void Show(bool open, DateTime end)
    {
        _Entrance.SetActive(open);
        TimeMgr.GetInstance().ShowTimeLeft(ref _tagCount, _ClockTime, open ? end : default, CountdownEnum.UpperLimitDay);
    }

    protected override void OnDestroy()
    {
        TimeMgr.GetInstance().ClearTimer(_tagCount);
        base.OnDestroy();
    }
}
