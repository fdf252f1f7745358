using System.Globalization;

namespace EliminateModule;

/// <summary>A second set of fall directions that takes turns with the cells' own.</summary>
public sealed class EliminateWindData
{
    public bool existWind;

    /// <summary>The wind is shown, but changes nothing.</summary>
    public bool isJustShow;

    /// <summary>Seconds between two changes.</summary>
    public float timeInterval;

    /// <summary>One entry for each row of the board.</summary>
    public EliminateWaveWidth[] H0 = [];

    public static EliminateWindData ToWindData(string windString, int symbolIndex)
    {
        if (windString.Length == 0)
            return new();
        var fields = new LevelFields(nameof(EliminateWindData), windString, symbolIndex, required: 3);
        var wind = new EliminateWindData
        {
            existWind = true,
            isJustShow = fields.Flag(0),
            timeInterval = fields.Float(1, nameof(timeInterval)),
            H0 = fields.Records(2, nameof(H0), (text, _) => EliminateWaveWidth.ToWaveWidthData(text)),
        };
        if (wind.H0.Length != EliminateConstant.MAX_GRID_HEIGHT || wind.H0.Any(row => row.W.Length != EliminateConstant.MAX_GRID_WIDTH))
            throw fields.Refuse("the directions don't cover the board");
        return wind;
    }

    public static string ToWindString(EliminateWindData windData, int symbolIndex) =>
        windData.existWind
            ? LevelText.Record(symbolIndex,
                LevelText.Flag(windData.isJustShow),
                windData.timeInterval.ToString(CultureInfo.InvariantCulture),
                LevelText.List(symbolIndex, windData.H0, (row, _) => EliminateWaveWidth.ToWaveWidthString(row)))
            : "";
}
