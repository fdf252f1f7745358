using EliminateModule;
using Engine;

namespace MatchGame.Tests;

public sealed class LevelPlacesTests
{
    /// <summary>A name without a picture would show the first place instead, and nobody would notice.</summary>
    [Fact]
    public void Every_level_has_a_picture_for_narrow_and_for_wide_windows()
    {
        var assets = new Assets();
        var places = Enumerable.Range(1, 64).SelectMany(static level => Enum.GetValues<LevelDifficulty>().Select(difficulty => LevelPlaces.Behind(level, difficulty))).Distinct().ToList();
        Assert.Equal(8, places.Count);
        Assert.All([.. places, "treasure"], place => Assert.True(assets.Has($"eliminate/map/background/{place}") && assets.Has($"eliminate/map/background/{place}_wide"), place));
    }
}
