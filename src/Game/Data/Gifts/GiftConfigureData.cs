using System.Text.Json;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Every reward and everything sold is a gift: a numbered list of things that go to the player in one call.</summary>
public sealed class GiftConfigureData
{
    /// <summary>The gift of a single coin: amounts that no gift holds borrow its picture.</summary>
    public const int OneCoin = 1;

    // Rows from here on that are sold belong to another store.
    private const int OtherStore = 10000;

    private readonly Dictionary<int, GiftData> gifts = [];
    private readonly List<string> products = [];
    private readonly List<string> subscriptions = [];

    public IReadOnlyList<string> ProductIdsList => products;

    public IReadOnlyList<string> SubscriptionIdsList => subscriptions;

    public void Init()
    {
        foreach (var row in ExcelMgr.GetInstance().GetList<Tables.GiftConfigure.Sheet1>() ?? [])
        {
            bool sold = row.CommodityID.Length > 0;
            if (row.ID >= OtherStore && sold) continue;
            gifts[row.ID] = new GiftData(row.ID, ParseContent(row), row.Platform, row.Price, row.CommodityID);
            if (sold) (row.Subscribe ? subscriptions : products).Add(row.CommodityID);
        }
    }

    public GiftData? GetShopExcelData(int id) => gifts.GetValueOrDefault(id);

    public void ReceiveGift(int id, string change_reason, bool sendMessage = true)
    {
        if (ExcelMgr.GetInstance().Get<Tables.GiftConfigure.Sheet1>(id) is { } row) Receive(ParseContent(row), change_reason, sendMessage);
        else Log.Error($"There is no gift {id}.");
    }

    public void ReceiveGift(GiftData giftData, string change_reason, bool sendMessage = true) => Receive(giftData.Content, change_reason, sendMessage);

    /// <summary>What the player can't have twice is passed over.</summary>
    private static void Receive(IReadOnlyDictionary<int, GiftItemType> content, string reason, bool sendMessage)
    {
        using var together = DataMgr.Together();
        foreach (var item in content.Values) GameData.GetInstance().AddData(item.typeID, item.num, reason, sendMessage);
    }

    /// <summary>The table holds {"item": count}.</summary>
    private static OrderedDictionary<int, GiftItemType> ParseContent(Tables.GiftConfigure.Sheet1 row)
    {
        var items = new OrderedDictionary<int, GiftItemType>();
        if (row.content.Length == 0) return items;
        using var content = JsonDocument.Parse(row.content);
        foreach (var entry in content.RootElement.EnumerateObject())
        {
            int item = int.Parse(entry.Name);
            if (ExcelMgr.GetInstance().Get<Tables.ItemType.Sheet1>(item) is not { } type)
            {
                Log.Error($"Gift {row.ID} holds an unknown item {item}.");
                continue;
            }
            var icon = type.IconID == 0 ? null : ExcelMgr.GetInstance().Get<Tables.SpriteData.Sheet1>(type.IconID);
            items[item] = new GiftItemType((GameDataEnum)type.typeID, icon?.Path ?? "", icon is { Reward.Length: > 0 } ? icon.Reward : icon?.Path ?? "", entry.Value.GetInt32());
        }
        return items;
    }
}
