using System.Numerics;
using Engine;
using MatchGame;
using UIFramework;

/// <summary>Lets rewards fly to their counters, which rise as they land. It grants nothing.</summary>
public sealed class RewardAnimationUIForm2 : FlightForm
{
    private const int Coins = 10;

    public float _LifeScale, _LifeScaleTime, _LifeFlyTime;

    /// <summary>How far around the cell the coins burst out.</summary>
    public Vector2 _CoinRandom;
    public float _CoinAppearScale, _CoinAppearScaleRandomTime, _CoinAppearScaleTime, _CoinFlyTime2;

    /// <summary>A step back before the flight.</summary>
    public float _FallbackDistance;
    public float _PropFlyTime1, _PropFlyTime2;

    /// <summary>Seconds between two things that start one after the other.</summary>
    public float _SequentialExitWaitingTime;

    /// <summary>Coins that the player has already fly to their counter.</summary>
    /// <param name="from">Null for the middle of the screen.</param>
    /// <param name="landed">Runs once, also when there is nothing to fly.</param>
    /// <param name="wait">Seconds before they show.</param>
    public static void FlyCoins(int coins, SceneObject? from, Action landed, float wait = 0)
    {
        var next = new HandOver(landed);
        if (coins > 0 && ServiceMgr.Get<GiftConfigureData>().GetShopExcelData(GiftConfigureData.OneCoin) is { } gift && UIMgr.GetInstance().ShowUIForms<RewardAnimationUIForm2>() is { } flight)
        {
            flight.Hold(next);
            flight.Init([.. gift.Content.Values.Select(item => new RewardAnimationData(item with { num = coins }, from, 1) { Wait = wait })], next.Run);
        }
        else
        {
            next.Run();
        }
    }

    /// <summary>Something that the player has already, and that rises from a present, flies to its counter. It keeps no touch away.</summary>
    /// <param name="from">What has risen. It vanishes as soon as the flight begins there.</param>
    /// <param name="wait">Seconds until then.</param>
    /// <returns>The waiting. Whoever puts away what has risen ends it before: the same picture may soon belong to another present.</returns>
    public static Tween? FlyOn(GiftItemType item, SceneObject from, float wait)
    {
        var entry = new RewardAnimationData(item, from, 0) { Wait = wait };
        UIMgr.GetInstance().ShowUIForms<RewardAnimationUIForm2>()?.Init([entry], null);
        return entry.Waiting;
    }

    /// <param name="action">What follows once everything has landed.</param>
    public void Init(List<RewardAnimationData> giftItemTypeLise, Action? action)
    {
        Expect([.. giftItemTypeLise.Select(static entry => entry.giftItemType)], action);
        foreach (var entry in giftItemTypeLise)
        {
            var item = entry.giftItemType;
            if (ItemShow.Take(_BG, default, item) is not { } cell)
            {
                DisplayCompleted(item, null);
                continue;
            }
            PutAt(entry.itemShow, cell.Object);
            var target = Counter(item.typeID);
            if (entry.Wait > 0) entry.Waiting = new Sequence(Hidden(cell.Object)).Interval(entry.Wait).Call(() => Start(Replace(entry.itemShow, cell), entry.sequence, target));
            else Start(cell, entry.sequence, target);
        }
    }

    private static void PutAt(SceneObject? shown, SceneObject cell)
    {
        if (shown.Exists()) (cell.Position, cell.LocalScale) = (shown.Position, shown.LocalScale * (shown.Parent?.LocalScale ?? Vector3.One));
    }

    private static SceneObject Hidden(SceneObject cell)
    {
        cell.Get<CanvasGroup>()!.Alpha = 0;
        return cell;
    }

    /// <summary>What has risen meanwhile is seen no more as soon as its cell is there, with its picture where the other's was and as large.</summary>
    private static ItemShow Replace(SceneObject? risen, ItemShow cell)
    {
        if (!risen.Exists() || !risen.ActiveInHierarchy || risen.LocalScale.X == 0)
        {
            cell.Object.FadeTo(1, 0.05f);
            return cell;
        }
        PutAt(risen, cell.Object);
        if (risen.Get<ItemData>() is { image: { } picture })
        {
            cell.Object.LocalScale *= picture.Object.LocalScale.X * picture.Object.Area!.Width / cell._image.Object.Area!.Width;
            cell.Object.Position += picture.Object.Position - cell._image.Object.Position;
        }
        cell.Object.Get<CanvasGroup>()!.Alpha = 1;
        risen.LocalScale = new Vector3(0, 0, 1); // whoever made it puts it away
        return cell;
    }

    private void Start(ItemShow cell, int order, SceneObject? target)
    {
        var flight = new Sequence(cell.Object).Interval(_SequentialExitWaitingTime * order);
        if (target is null) Fade(flight, cell, _LifeScaleTime);
        else if (cell._giftItemType!.typeID == GameDataEnum.CION) flight.Call(() => Burst(cell, target));
        else if (cell._giftItemType.typeID is GameDataEnum.LIFE or GameDataEnum.UNLIMITEDLIFE) FlyLife(flight, cell, target);
        else FlyProp(flight, cell, target);
    }

    private void FlyLife(Sequence flight, ItemShow cell, SceneObject target) => Land(
        flight.Append(cell.Object.ScaleTo(cell.Object.LocalScale * _LifeScale, _LifeScaleTime).Ease(Ease.OutBack))
            .Append(cell.Object.MoveTo(Place(target).Position, _LifeFlyTime).Ease(Ease.InCubic)).Join(cell.Object.ScaleTo(0.4f, _LifeFlyTime)), cell, target);

    private void FlyProp(Sequence flight, ItemShow cell, SceneObject target)
    {
        var away = cell.Object.Position - Place(target).Position;
        var back = away.Length() > 0.00001f ? Vector3.Normalize(away) * _FallbackDistance * Canvas.Unit : default;
        Land(flight.Append(cell.Object.MoveTo(cell.Object.Position + back, _PropFlyTime1).Ease(Ease.OutQuad))
            .Append(cell.Object.MoveTo(Place(target).Position, _PropFlyTime2).Ease(Ease.InCubic)).Join(cell.Object.ScaleTo(0.4f, _PropFlyTime2)), cell, target);
    }

    /// <summary>The cell bursts into coins. Each of them counts as a landing.</summary>
    private void Burst(ItemShow cell, SceneObject target)
    {
        var item = cell._giftItemType!;
        Expect(Coins - 1);
        for (int i = 0; i < Coins; i++)
        {
            var random = Scene.Random;
            var place = cell.Object.LocalPosition + new Vector3(random.Between(-_CoinRandom.X, _CoinRandom.X), random.Between(-_CoinRandom.Y, _CoinRandom.Y), 0);
            float delay = random.Between(0, _CoinAppearScaleRandomTime), phase = random.Unit();
            FlyCoin(ProConst.COIN_ROTATE_IMAGE_SHADOW, cell.Object.LocalPosition, place - new Vector3(0, 14, 0), delay, phase, target, null);
            FlyCoin(ProConst.COIN_ROTATE_IMAGE, cell.Object.LocalPosition, place, delay, phase, target, () =>
            {
                SoundMgr.GetInstance().PlayAudioEffect("UI_Coin");
                DisplayCompleted(item, target);
            });
        }
        cell.Object.FadeTo(0, _CoinAppearScaleTime).Then(cell.PutAway);
    }

    private void FlyCoin(string kind, Vector3 from, Vector3 place, float delay, float phase, SceneObject target, Action? landed)
    {
        if (ObjectPoolMgr.GetInstance().TakeTemplate(kind, _BG, from) is not { } coin)
        {
            landed?.Invoke();
            return;
        }
        coin.KillTweens();
        coin.LocalScale = new Vector3(_CoinAppearScale, _CoinAppearScale, 1);
        coin.Get<Animator>()!.Play("CoinRotateImage", phase);
        new Sequence(coin)
            .Append(coin.LocalMoveTo(place, _CoinAppearScaleTime).Ease(Ease.OutCubic)).Join(coin.ScaleTo(1, _CoinAppearScaleTime).Ease(Ease.OutBack))
            .Interval(delay)
            .Append(coin.MoveTo(Place(target).Position, _CoinFlyTime2).Ease(Ease.InQuad)).Join(coin.ScaleTo(0.7f, _CoinFlyTime2))
            .Call(() =>
            {
                ObjectPoolMgr.GetInstance().SaveTemplate(kind, coin);
                landed?.Invoke();
            });
    }
}
