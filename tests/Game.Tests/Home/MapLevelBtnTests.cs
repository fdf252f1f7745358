using Engine;
using UIFramework;

namespace MatchGame.Tests;

public sealed class MapLevelBtnTests
{
    /// <summary>By kind and state: the picture's name, the number, stars from the middle outwards, and the coin.</summary>
    [Fact]
    public void A_level_shows_its_kind_its_state_and_its_stars()
    {
        using var player = new GamePlayer(level: 7);
        player.OpenHome();
        var button = player.Scene.Root.GetAll<MapLevelBtn>(includeInactive: false)[0];
        int level = button.Level;
        foreach (var (kind, state, stars, picture, number, lit, coin) in (ReadOnlySpan<(LevelBtnEnum, LevelBtnType, int, string, bool, string, bool)>)
        [
            (LevelBtnEnum.Normal, LevelBtnType.Pass, 1, "level_done", true, "coin unfinished unfinished", false),
            (LevelBtnEnum.Normal, LevelBtnType.Pass, 5, "level_done", true, "rainbow rainbow coin", false),
            (LevelBtnEnum.Normal, LevelBtnType.Unlock, 0, "level_done", true, "", false),
            (LevelBtnEnum.Normal, LevelBtnType.NotUnlock, 0, "level_locked", true, "", false),
            (LevelBtnEnum.Hard, LevelBtnType.Pass, 2, "level_done_hard", true, "coin coin unfinished", false),
            (LevelBtnEnum.Hard, LevelBtnType.NotUnlock, 0, "level_locked_hard", false, "", false),
            (LevelBtnEnum.SuperHard, LevelBtnType.Unlock, 0, "level_done_super", true, "", false),
            (LevelBtnEnum.GoldLevels, LevelBtnType.Unlock, 0, "level_done_gold", false, "", true),
            (LevelBtnEnum.GoldLevels, LevelBtnType.Pass, 1, "level_done_gold", false, "", false),
            (LevelBtnEnum.GoldLevels, LevelBtnType.NotUnlock, 0, "level_locked_gold", false, "", false),
        ])
        {
            ExcelMgr.GetInstance().Get<Tables.Level.Sheet1>(level)!.Type = (int)kind;
            ServiceMgr.Get<AllLevelData>().SetLevel(new Dictionary<int, LevelData> { [level] = new() { Type = state, Star = stars } });
            string shown = string.Join(' ', button._LvStar.Where(star => star.Object.ActiveSelf).Select(star => star.Sprite!.Name.Split('/')[^1]));
            Assert.Equal((picture, number, Names(lit), coin),
                (button._LvBtn.Get<Image>()!.Sprite!.Name.Split('/')[^1], button._LvText.Object.ActiveSelf, shown, button._Coin.ActiveSelf));
        }
        ExcelMgr.GetInstance().LoadData();

        static string Names(string lit) => string.Join(' ', lit.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(static star => $"UI_star{star}"));
    }
}
