using System.Text.Json;
using System.Text.RegularExpressions;
using Engine;
using MatchGame;

/// <summary>The words in which the rules are written.</summary>
public sealed partial class TableCheck
{
    /// <summary>
    /// Under these IDs Collect holds the number of a text. Collection uses the list to choose its
    /// test, and Events to demand the rows.
    /// </summary>
    private static readonly string[] collectionTexts = ["failTitle", "failDescribe", "introduceTitle", "introduceDescribe", "quitDescribeCollectAndThirdOrder", "quitDescribeCollect"];

    /// <summary>
    /// A table that gives no list counts as one without rows, so nothing is checked here; Rows is
    /// what reports its missing keys.
    /// </summary>
    private void Each<T>(Action<T, RowCheck> check) where T : class => Each(FileOf<T>(), tables.GetList<T>() ?? [], check);

    /// <summary>Rows stand in the order of the file and take a line each, below the two of the header.</summary>
    private void Each<T>(string file, IEnumerable<T> rows, Action<T, RowCheck> check)
    {
        int line = 3;
        foreach (var row in rows) check(row, new RowCheck(faults, $"assets/Excel/{file}.csv:{line++}"));
    }

    /// <summary>The game asks for these by name.</summary>
    private void Rows<T>(IEnumerable<string> keys) where T : class =>
        Missing(FileOf<T>(), "row", keys.Except(tables.GetStrDic<T>()?.Keys ?? tables.GetIntDic<T>()?.Keys.Select(key => $"{key}") ?? []));

    private void Missing(string file, string what, IEnumerable<string> names)
    {
        // All missing names share one fault. If none is missing the joined string is empty and
        // nothing is added.
        if (string.Join(", ", names) is { Length: > 0 } all) faults.Add($"assets/Excel/{file}.csv:1: There is no {what} {all}.");
    }

    /// <summary>
    /// Looks up 0 like any other key, so callers whose column may be left at 0 must test for that
    /// first.
    /// </summary>
    private void Exists<T>(RowCheck check, string column, int key) where T : class => check.Cell(column, key, tables.Get<T>(key) is not null, $"is no row of {FileOf<T>()}");

    private void Gift(RowCheck check, string column, int gift) => Exists<Tables.GiftConfigure.Sheet1>(check, column, gift);

    /// <summary>
    /// The pattern fails for a missing row as well as for an empty CommodityID, so one message
    /// covers both.
    /// </summary>
    private void Sold(RowCheck check, string column, int gift) =>
        check.Cell(column, gift, tables.Get<Tables.GiftConfigure.Sheet1>(gift) is { CommodityID.Length: > 0 }, "is no gift that is sold");

    /// <summary>
    /// English alone decides whether a text exists; Texts compares the other languages with it.
    /// </summary>
    private void Text(RowCheck check, string column, int text) => check.Cell(column, text, languages["LanguageEN_Sheet1"].ContainsKey(text), "is no text");

    private void Picture(RowCheck check, string column, string picture) => check.Cell(column, picture, assets.Has<Sprite>(picture), "is no picture");

    private void Form(RowCheck check, string column, string form) => check.Cell(column, form, tables.Get<Tables.UIFormsConfigInfo.Sheet1>(form) is not null, "is no form");

    private void Collection(RowCheck check, string id, int[] values)
    {
        // Has to come first, since values[0] below needs an element. IDs that are neither
        // "tabulation" nor a text are held to nothing more than this.
        if (values.Length == 0) check.Row("Collect is empty.");
        else if (id == "tabulation")
            foreach (int stage in values) Exists<Tables.CollectActivity.Sheet1>(check, "Collect", stage);
        else if (collectionTexts.Contains(id)) Text(check, "Collect", values[0]);
    }

    /// <summary>
    /// "3;5;8" passes, "3;" and an empty cell don't; the quotes make an empty one visible in the
    /// message.
    /// </summary>
    private static void Numbers(RowCheck check, string column, string text) => check.Cell(column, $"'{text}'", NumberList().IsMatch(text), "is not whole numbers with semicolons between them");

    /// <summary>A day of the daily bonus shows so many things, and gives what it shows.</summary>
    private void Day(RowCheck check, int gift, int room) =>
        check.Cell("Reward", gift, tables.Get<Tables.GiftConfigure.Sheet1>(gift) is not { } row || Items(row)?.Count <= room, $"holds more things than the {room} that its day can show");

    /// <summary>Of several prizes those come up that have a weight, and no others.</summary>
    /// <param name="weight">Of that row's prize; null for a row that isn't one of them.</param>
    private void Drawn<T>(string column, Func<T, int?> weight) where T : class
    {
        // The rows are only gathered at first, because whether one prize comes up depends on the
        // weights of all.
        var prizes = new List<(RowCheck Check, int Weight)>();
        Each<T>((row, check) =>
        {
            if (weight(row) is { } its) prizes.Add((check, its));
        });
        int[] weights = [.. prizes.Select(prize => prize.Weight)];
        // Tries every number below the sum instead of drawing at random. Weights 2, 0 and 3 give
        // the numbers 0 to 4, which must lead to prizes 1 and 3, as At counts prizes from 1. A sum
        // of zero or less still tries the number 0.
        var drawn = Enumerable.Range(0, Math.Max(weights.Sum(), 1)).Select(number => WeightedDraw.At(weights, number)).ToHashSet();
        for (int i = 0; i < weights.Length; i++)
            prizes[i].Check.Cell(column, weights[i], weights[i] > 0 == drawn.Contains(i + 1), weights[i] > 0 ? "is never drawn" : "is drawn all the same");
    }

    /// <summary>
    /// Empty content is a gift of nothing and gives an empty dictionary; null means that the
    /// content can't be read, which Things reports.
    /// </summary>
    private static Dictionary<int, int>? Items(Tables.GiftConfigure.Sheet1 gift)
    {
        try
        {
            return gift.content.Length == 0 ? [] : JsonSerializer.Deserialize<Dictionary<int, int>>(gift.content);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>
    /// Numbered("stage{0}", 3) gives stage1, stage2 and stage3.
    /// </summary>
    private static IEnumerable<string> Numbered(string name, int count) => Enumerable.Range(1, count).Select(number => string.Format(name, number));

    /// <summary>
    /// Sorted and without repeats, so a translation may change the order: "{1} of {0}" and "{0}:
    /// {1}" count as equal.
    /// </summary>
    private static IEnumerable<string> Places(string text) => Regex.Matches(text, @"\{\d+\}").Select(place => place.Value).Distinct().Order(StringComparer.Ordinal);

    /// <summary>The workbook is the last part of the namespace.</summary>
    private static string FileOf<T>() => $"{typeof(T).Namespace![(typeof(T).Namespace!.LastIndexOf('.') + 1)..]}_{typeof(T).Name}";

    [GeneratedRegex(@"^\d+(;\d+)*$")]
    private static partial Regex NumberList();

    /// <summary>
    /// In the Common table a row with such an id needs a gift even if its Reward is 0. The names in
    /// brackets must match whole, the others only in part.
    /// </summary>
    [GeneratedRegex("Reward|Day$|^ContinuousFail|^(InitCoin|FullLife|ADLife|ADStep|Hammer|Horiz|Vert|Dice|Bomb|Cube|Planes)$")]
    private static partial Regex GivesSomething();
}
