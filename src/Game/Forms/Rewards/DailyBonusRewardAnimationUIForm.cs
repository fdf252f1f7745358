using System.Numerics;
using Engine;
using MatchGame;

/// <summary>The earlier flight of the daily bonus: its things stand in a row, and then fly all at once.</summary>
public sealed class DailyBonusRewardAnimationUIForm : FlightForm
{
    private const float Gap = 100, Shown = 0.6f, GrowTime = 0.5f, ReadingTime = 1, FlyTime = 0.2f;

    /// <param name="action">What follows once everything has landed.</param>
    public void Init(List<GiftItemType> items, Action? action)
    {
        Expect(items, action);
        for (int i = 0; i < items.Count; i++)
        {
            if (ItemShow.Take(_BG, new Vector3(Gap * (items.Count / 2f - i), 0, 0), items[i]) is not { } cell)
            {
                DisplayCompleted(items[i], null);
                continue;
            }
            var item = cell.Object;
            item.LocalScale = new Vector3(Shown / 2, Shown / 2, 1);
            var flight = new Sequence(item).Append(item.ScaleTo(Shown, GrowTime).Ease(Ease.OutBack)).Interval(ReadingTime);
            if (Counter(items[i].typeID) is { } target) Land(flight.Append(item.MoveTo(Place(target).Position, FlyTime)), cell, target);
            else Fade(flight, cell, GrowTime);
        }
    }
}
