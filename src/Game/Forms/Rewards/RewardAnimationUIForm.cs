using System.Numerics;
using Engine;
using MatchGame;
using UIFramework;

/// <summary>The earlier flight of rewards: boosters first, then coins, then lives.</summary>
public sealed class RewardAnimationUIForm : FlightForm
{
    private const int Coins = 15;
    private const float Small = 0.8f, Landing = 0.4f, Rise = 100, CopyTime = 0.5f;

    /// <summary>Seconds: between two that appear, until one has grown, between two that leave, and on the way.</summary>
    private static readonly (float Appear, float Grow, float Leave, float Fly) boosters = (0.1f, 0.4f, 0.2f, 0.5f), lives = (0.2f, 0.2f, 0.5f, 0.3f);

    /// <summary>Copies of cells fly from where the player sees them, all at once.</summary>
    /// <param name="cells">Each has an <see cref="ItemData"/>.</param>
    /// <param name="kinds">What each of them shows.</param>
    /// <param name="action">What follows once everything has landed.</param>
    public void Init(IReadOnlyList<SceneObject> cells, IReadOnlyList<GameDataEnum> kinds, Action? action)
    {
        GiftItemType[] items = [.. kinds.Select(static kind => new GiftItemType(kind, "", "", 0))];
        Expect(items, action);
        for (int i = 0; i < cells.Count; i++)
        {
            var item = items[i];
            if (ItemShow.Take(_BG, default, item) is not { } copy)
            {
                DisplayCompleted(item, null);
                continue;
            }
            var shown = cells[i].Get<ItemData>()!;
            (copy._image.Sprite, copy._text.Content) = (shown.image.Sprite, shown.text.Object.ActiveSelf ? shown.text.Content : "");
            copy.Object.Position = cells[i].Position;
            var flight = new Sequence(copy.Object);
            if (Counter(kinds[i]) is { } target) Land(flight.Append(copy.Object.MoveTo(Place(target).Position, CopyTime)).Join(copy.Object.ScaleTo(Landing, CopyTime)), copy, target);
            else Fade(flight, copy, CopyTime);
        }
    }

    /// <summary>Without the boosters.</summary>
    public void InitCion(List<GiftItemType> items, Action? action) => InitPorp(items.FindAll(static item => item.typeID == GameDataEnum.CION || IsLife(item)), action);

    /// <summary>The lives alone.</summary>
    public void InitLife(List<GiftItemType> items, Action? action) => InitPorp(items.FindAll(IsLife), action);

    /// <param name="action">What follows once everything has landed.</param>
    public void InitPorp(List<GiftItemType> items, Action? action)
    {
        var props = items.FindAll(item => item.typeID is >= GameDataEnum.BOMB and <= GameDataEnum.LINE);
        var coins = items.FindAll(item => item.typeID == GameDataEnum.CION);
        var life = items.FindAll(IsLife);
        Expect([.. props, .. coins, .. life], action);
        FlyColumn(props, boosters);
        float start = props.Count == 0 ? 0 : props.Count * 0.05f + 1.2f;
        After(start, () => FlyCoins(coins));
        After(start + (coins.Count == 0 ? 0 : 1.1f), () => FlyColumn(life, lives));
    }

    private static bool IsLife(GiftItemType item) => item.typeID is GameDataEnum.LIFE or GameDataEnum.UNLIMITEDLIFE;

    private void After(float seconds, Action stage) => new Sequence(_BG).Interval(seconds).Call(stage);

    /// <summary>They stand in two columns, and leave from the last to the first.</summary>
    private void FlyColumn(List<GiftItemType> items, (float Appear, float Grow, float Leave, float Fly) pace)
    {
        for (int i = 0; i < items.Count; i++)
        {
            var place = new Vector3(i % 2 == 0 ? -35 : 35, 80 * i - 40 * items.Count, 0);
            if (Counter(items[i].typeID) is not { } target || ItemShow.Take(_BG, place, items[i]) is not { } cell)
            {
                DisplayCompleted(items[i], null);
                continue;
            }
            var item = cell.Object;
            item.Get<CanvasGroup>()!.Alpha = 0;
            item.LocalScale = new Vector3(Small, Small, 1);
            Land(new Sequence(item)
                .Interval(pace.Appear * (i + 1)).Call(() => SoundMgr.GetInstance().PlayAudioEffect("booster_appear"))
                .Append(item.FadeTo(1, 0.05f)).Join(item.ScaleTo(1, pace.Grow).Ease(Ease.OutBack))
                .Interval(pace.Leave * (items.Count - i))
                .Append(item.LocalMoveYTo(place.Y + Rise, 0.1f))
                .Append(item.MoveTo(Place(target).Position, pace.Fly).Ease(Ease.InCubic)).Join(item.ScaleTo(Landing, pace.Fly)), cell, target);
        }
    }

    /// <summary>However many entries there are, the same fountain stands for all of them.</summary>
    private void FlyCoins(List<GiftItemType> items)
    {
        if (items.Count == 0) return;
        if (Counter(GameDataEnum.CION) is not { } target)
        {
            foreach (var item in items) DisplayCompleted(item, null);
            return;
        }
        Expect(Coins - items.Count);
        for (int i = 0; i < Coins; i++) FlyCoin(items[0], target);
        if (ObjectPoolMgr.GetInstance().TakeTemplate(ProConst.Prompt_Text, _BG, default) is not { } prompt) return;
        prompt.Get<Text>()!.Content = $"+{items.Sum(item => item.num)}";
        new Sequence(prompt).Append(prompt.MoveTo(Place(target).Position, 1)).Call(() => ObjectPoolMgr.GetInstance().SaveTemplate(ProConst.Prompt_Text, prompt));
    }

    private void FlyCoin(GiftItemType item, SceneObject target)
    {
        if (ObjectPoolMgr.GetInstance().TakeTemplate(ProConst.Fly_Coin, _BG, default) is not { } coin)
        {
            DisplayCompleted(item, target);
            return;
        }
        coin.KillTweens();
        var random = Scene.Random;
        new Sequence(coin)
            .Append(coin.MoveAlong([new Vector3(0, 200, 0), new Vector3(random.Between(-100, 100), random.Between(-100, 100), 0)], 0.6f, local: true))
            .Append(coin.MoveTo(Place(target).Position, random.Between(0.2f, 0.8f)).Ease(Ease.InQuad))
            .Call(() =>
            {
                SoundMgr.GetInstance().PlayAudioEffect("UI_Coin");
                ObjectPoolMgr.GetInstance().SaveTemplate(ProConst.Fly_Coin, coin);
                DisplayCompleted(item, target);
            });
    }
}
