namespace UIFramework;

/// <summary>A row class, written by the build from its table's first two lines.</summary>
public interface ISheetRow<TKey, TSelf>
{
    /// <summary>The names and the types of the columns, a line each.</summary>
    static abstract string Header { get; }

    /// <summary>The value of the first column.</summary>
    TKey Key { get; }

    static abstract TSelf Read(SheetReader cells);
}
