namespace EliminateModule;

/// <summary>What a page teaches, step by step.</summary>
public sealed class EliminateTutoralData
{
    public TutoralWave[] waves = [];

    public sealed class TutoralWave
    {
        /// <summary>The cells the player must play.</summary>
        public int[] interactGridsH = [];

        public int[] interactGridsW = [];

        /// <summary>The cells left bright.</summary>
        public int[] showGridsH = [];

        public int[] showGridsW = [];

        /// <summary>The hint: the number of a text, or the text itself.</summary>
        public string info = "";

        /// <summary>The cells must be played in their order.</summary>
        public bool isInOrder;

        public bool enableTap;

        /// <summary>The cell where the hint stands.</summary>
        public int infoW;

        public int infoH;

        /// <summary>The booster the player may use.</summary>
        public PropType uiProp = PropType.None;

        /// <summary>The part of the interface the step points at (0 or 1), −1 for none.</summary>
        public int target = -1;

        /// <summary>The only cells that missiles may hit.</summary>
        public int[] missleGridH = [];

        public int[] missleGridW = [];
    }

    public static EliminateTutoralData ToTutoralData(string tutoralString, int symbolIndex) => new()
    {
        // The waves take the place of the fields, so each wave is read one level deeper.
        waves = Array.ConvertAll(tutoralString.Split(LevelText.Symbol(symbolIndex)), text => ToWave(text, symbolIndex + 1)),
    };

    private static TutoralWave ToWave(string waveString, int symbolIndex)
    {
        var fields = new LevelFields(nameof(TutoralWave), waveString, symbolIndex, required: 6);
        var flags = fields.Text(5);
        if (flags.Length < 5 || flags[4] is < '0' or > '4')
            throw fields.Refuse($"the flags \"{flags}\" are damaged");
        var wave = new TutoralWave
        {
            interactGridsH = fields.Rows(0, nameof(TutoralWave.interactGridsH)),
            interactGridsW = fields.Columns(1, nameof(TutoralWave.interactGridsW)),
            showGridsH = fields.Rows(2, nameof(TutoralWave.showGridsH)),
            showGridsW = fields.Columns(3, nameof(TutoralWave.showGridsW)),
            info = fields.Text(4),
            isInOrder = flags[0] == '1',
            enableTap = flags[1] == '1',
            infoH = fields.Place(flags[2], nameof(TutoralWave.infoH)),
            infoW = fields.Place(flags[3], nameof(TutoralWave.infoW)),
            uiProp = (PropType)(flags[4] - '0'),
            target = fields.Int(6, nameof(TutoralWave.target), -1),
        };
        if (fields.Text(7).Length > 0)
        {
            wave.missleGridH = fields.Rows(7, nameof(TutoralWave.missleGridH));
            wave.missleGridW = fields.Columns(8, nameof(TutoralWave.missleGridW));
        }
        if (wave.interactGridsH.Length != wave.interactGridsW.Length
            || wave.showGridsH.Length != wave.showGridsW.Length
            || wave.missleGridH.Length != wave.missleGridW.Length)
            throw fields.Refuse("cells without a row or a column");
        return wave;
    }

    public static string ToTutoralString(EliminateTutoralData tutoralData, int symbolIndex) =>
        string.Join(LevelText.Symbol(symbolIndex), tutoralData.waves.Select(wave => ToWaveString(wave, symbolIndex + 1)));

    private static string ToWaveString(TutoralWave wave, int symbolIndex) => LevelText.Record(symbolIndex,
        LevelText.Letters(wave.interactGridsH),
        LevelText.Letters(wave.interactGridsW),
        LevelText.Letters(wave.showGridsH),
        LevelText.Letters(wave.showGridsW),
        string.Concat(wave.info.Split(EliminateConstant.SplitSymbol)),
        LevelText.Flag(wave.isInOrder) + LevelText.Flag(wave.enableTap)
            + LevelText.Letters([wave.infoH, wave.infoW]) + ((int)wave.uiProp).ToString(),
        wave.target >= 0 ? wave.target.ToString() : "",
        LevelText.Letters(wave.missleGridH),
        LevelText.Letters(wave.missleGridW));
}
