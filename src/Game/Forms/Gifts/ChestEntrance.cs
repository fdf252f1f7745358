using System.Numerics;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>A chest on the home screen: how full it is, and the way to what is in it.</summary>
/// <param name="update">A level is over: the chest shows what it has got.</param>
/// <param name="show">It may have opened or closed for the player.</param>
public abstract class ChestEntrance(string update, string show) : BaseItem
{
    private const float GrowTime = 0.5f;
    private const int Fills = 1105;

    public Slider _Schedule = null!;
    public Text _Text = null!;
    public SceneObject _Entrance = null!;

    /// <summary>The part that hops.</summary>
    public SceneObject _Image = null!;

    /// <summary>Tells how many chests are full.</summary>
    public SceneObject _Dot = null!;
    public Text _DotText = null!;
    public Skeleton _Gift = null!;

    protected abstract ChestServices Chest { get; }

    public void OnOpen(object? value) => _Entrance.SetActive(Chest.IsOpen());

    public abstract void MessageUpdate(object? value);

    protected override void OnCreate()
    {
        ShowCount();
        ReceiveMessage(update, MessageUpdate);
        ReceiveMessage(show, OnOpen);
        RigisterButtonObjectEvent(_Entrance, OnEntrance);
        OnOpen(null);
    }

    /// <summary>The gauge rises to what the chest holds now. Nobody opens it meanwhile.</summary>
    protected void Grow(Action? grown)
    {
        RemoveButtonObjectEvent(_Entrance);
        _Text.Content = Count;
        new Sequence(_Schedule.Object)
            .Append(Tween.Number(_Schedule.Value, Filled, GrowTime, value => _Schedule.Value = value, _Schedule.Object))
            .Call(() =>
            {
                ShowCount();
                RigisterButtonObjectEvent(_Entrance, OnEntrance);
                grown?.Invoke();
            });
    }

    private float Filled => Math.Min((float)Chest.GetLevelChestNum() / Chest.MaxLevel, 1);

    private string Count => $"{Math.Min(Chest.GetLevelChestNum(), Chest.MaxLevel)}/{Chest.MaxLevel}";

    private void ShowCount()
    {
        _Schedule.Value = Filled;
        _Text.Content = Count;
        int full = Chest.GetLevelChestNum() / Chest.MaxLevel;
        _Dot.SetActive(full > 0);
        _DotText.Content = $"{full}";
        if (full == 0) _Gift.ClearTrack(0, 0.1f);
        else if (_Gift.Current(0) != "effect_ui_star") _Gift.Set(0, "effect_ui_star", loop: true);
    }

    private void OnEntrance(SceneObject entrance)
    {
        if (Chest.GetLevelChestNum() < Chest.MaxLevel)
        {
            Bounce();
            Promise();
            return;
        }
        Chest.ReceiveReward();
        ShowCount();
    }

    /// <summary>What it takes, and the best that may be in it.</summary>
    private void Promise()
    {
        if (UIMgr.GetInstance().ShowUIForms<PreviewUIForm>() is not { } bubble) return;
        var place = CoordinateTransformation.CalPositionAt(_Entrance.Area!, bubble.Object.Area!);
        var (direction, anchor) = place.Y < 0 ? (PreviewUIForm.PreviewDirection.Up, place) : (PreviewUIForm.PreviewDirection.Down, CoordinateTransformation.CalPositionAt(_Text.Object.Area!, bubble.Object.Area!));
        bubble.Init(direction, Chest.BestGift, anchor, ProConst.PreviewRewardItem, 0.7f, PreviewUIForm.UnitEnum.Shop, Fills, Chest.MaxLevel);
    }

    private void Bounce()
    {
        _Image.KillTweens();
        new Sequence(_Image).Append(_Image.ScaleTo(new Vector3(1.2f, 1.2f, 1), 0.2f)).Append(_Image.ScaleTo(new Vector3(0.9f, 0.9f, 1), 0.2f)).Append(_Image.ScaleTo(1, 0.1f));
    }
}
