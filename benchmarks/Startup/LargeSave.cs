/*
 * Fills a preferences file with 5000 level records and 500 events, so that the starts timed
 * afterwards in other processes have much to load.
 */
using Engine;
using UIFramework;

namespace MatchGame.Benchmarks;

/// <summary>The record of somebody who has played for years.</summary>
static class LargeSave
{
    private const int levels = 5000, events = 500;

    public static void Write(string file)
    {
        _ = new Scene();
        Device.Current.Preferences = new PreferencesFile(file);
        var store = DataMgr.GetPreferences();
        // Level 2 becomes 2#74#3#0#0#4#-1#1, and semicolons part the levels.
        store.SetObject(ProConst.ALL_LEVEL_DATA_NEW, string.Join(';', Enumerable.Range(1, levels).Select(level => $"{level}#{level * 37}#3#0#0#4#-1#1")));
        for (int i = 0; i < events; i++) store.SetObject($"Event{i}", new { StartTime = DateTime.UnixEpoch.AddDays(i), index = i, Received = new int[20] });
        store.Save();
    }
}
