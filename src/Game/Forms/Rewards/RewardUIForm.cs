using Engine;

/// <summary>The earlier form of a gift, which may lie in a box that comes in and opens first. Only testers see it: the game shows gifts in <see cref="RewardUIForm2"/>.</summary>
public sealed class RewardUIForm : RewardUIForm2
{
    /// <summary>Shows what the box holds, once it is open.</summary>
    private Action? opened;

    /// <summary>In many colours.</summary>
    public Skeleton _SkinAnimation = null!;
    public Skeleton _GiftboxAnimation = null!;
    public SceneObject _BackgroundEffects = null!;

    public override void Display()
    {
        base.Display();
        foreach (var part in (SceneObject[])[_SkinAnimation.Object, _GiftboxAnimation.Object, _BackgroundEffects, _ADBtn, _NoThanks, _CloseText]) part.SetActive(false);
    }

    /// <param name="skin">The colour of the box.</param>
    /// <param name="action">What follows once everything has landed.</param>
    public void Lihe(int id, string skin, Action? action)
    {
        _SkinAnimation.Skin = skin;
        Open(_SkinAnimation, id, action, "appear", "appear2", "open");
    }

    /// <param name="action">What follows once everything has landed.</param>
    public void Giftbox(int id, Action? action) => Open(_GiftboxAnimation, id, action, "open");

    protected override void OnCreate()
    {
        _SkinAnimation.Completed += Follow;
        _GiftboxAnimation.Completed += Follow;
    }

    private void Open(Skeleton box, int id, Action? action, params ReadOnlySpan<string> clips)
    {
        if (Find(id, action) is not { } gift) return;
        Begin(action);
        box.Object.SetActive(true);
        box.Initialize();
        foreach (string clip in clips) box.Queue(0, clip, loop: false);
        opened = () =>
        {
            _BackgroundEffects.SetActive(true);
            Show(gift, "");
        };
    }

    private void Follow(int track, string clip)
    {
        if (clip != "open") return;
        opened?.Invoke();
        opened = null;
    }
}
