/*
 * Turns one destruction rule into a text record of seven fields and back. The reader takes the
 * fields by position, so both methods have to keep the same order: the destroyed type, the types
 * and rates for its place, the types that must appear, the count, and the types that may appear
 * with their rates.
 */
namespace EliminateModule;

/// <summary>What appears when an item of a type is destroyed.</summary>
public sealed class EliminateGenerateData
{
    /// <summary><see cref="EliminateItemType.None"/> marks a rule that never fires.</summary>
    public EliminateItemType destroyType;

    /// <summary>One of these takes the destroyed item's place.</summary>
    public EliminateItemType[] samePlaceTypes = [];

    /// <summary>
    /// Runs parallel to samePlaceTypes: entry i is the rate of type i.
    /// </summary>
    public int[] samePlaceRates = [];

    /// <summary>These all appear elsewhere.</summary>
    public EliminateItemType[] mustTypes = [];

    /// <summary>How many of <see cref="mayTypes"/> appear elsewhere.</summary>
    public int mayCount;

    public EliminateItemType[] mayTypes = [];
    public int[] mayRates = [];

    public static EliminateGenerateData ToGenerateData(string generateString, int symbolIndex)
    {
        var fields = new LevelFields(nameof(EliminateGenerateData), generateString, symbolIndex, required: 7);
        var rule = new EliminateGenerateData
        {
            destroyType = fields.ItemType(0, nameof(destroyType)),
            samePlaceTypes = fields.ItemTypes(1, nameof(samePlaceTypes)),
            mustTypes = fields.ItemTypes(3, nameof(mustTypes)),
            mayCount = fields.Int(4, nameof(mayCount)),
            mayTypes = fields.ItemTypes(5, nameof(mayTypes)),
        };
        // Both lists of rates are read after the initializer, because each call needs the length
        // of the type list it goes with, and that is known only once the types are parsed.
        rule.samePlaceRates = fields.Rates(2, nameof(samePlaceRates), rule.samePlaceTypes.Length);
        rule.mayRates = fields.Rates(6, nameof(mayRates), rule.mayTypes.Length);
        return rule;
    }

    /// <summary>
    /// A rule for None becomes an empty text. ToLevelString drops such rules beforehand, so they
    /// leave no entry in the level's list.
    /// </summary>
    public static string ToGenerateString(EliminateGenerateData generateData, int symbolIndex) =>
        generateData.destroyType == EliminateItemType.None
            ? ""
            : LevelText.Record(symbolIndex,
                ((int)generateData.destroyType).ToString(),
                LevelText.ItemTypes(symbolIndex, generateData.samePlaceTypes),
                LevelText.Ints(symbolIndex, generateData.samePlaceRates),
                LevelText.ItemTypes(symbolIndex, generateData.mustTypes),
                generateData.mayCount.ToString(),
                LevelText.ItemTypes(symbolIndex, generateData.mayTypes),
                LevelText.Ints(symbolIndex, generateData.mayRates));
}
