namespace UIFramework;

/// <summary>A row class, written by the build from its table's first two lines.</summary>
public interface ISheetRow<TKey, TSelf>
{
    /// <param name="key">The first cell.</param>
    static abstract TSelf Read(SheetReader cells, out TKey key);
}
