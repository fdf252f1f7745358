/*
 * Goes through the tables of the game and reports cells that lead nowhere, values out of range and
 * rows that are missing. Run makes one instance and calls a method for each group of tables; these
 * use the helpers Each, Rows, Missing and Drawn, and all add to the same list of faults. The six
 * passes share only what the constructor sets, so their order decides nothing but the order of the
 * faults. Many links are checked from both ends, such as a row without its level and a level
 * without its row.
 */
using EliminateModule;
using Engine;
using UIFramework;

/// <summary>
/// What the tables in assets/Excel refer to must exist: gifts, items, icons, texts, forms, levels. Repeated keys and wrong types are found
/// when the tables are read.
/// </summary>
public sealed partial class TableCheck
{
    /// <summary>The window of a gift has places for so many things.</summary>
    private const int MostItems = 8;

    /// <summary>
    /// Every RowCheck gets this same list, and Run hands it out as its result.
    /// </summary>
    private readonly List<string> faults = [];
    private readonly ExcelMgr tables;
    private readonly Assets assets;
    /// <summary>
    /// The keys are the names of the sheets, as in "LanguageEN_Sheet1", which serve as file names
    /// in the messages too. A language that can't be loaded stands here as an empty dictionary, so
    /// looking up a sheet by its name doesn't fail.
    /// </summary>
    private readonly Dictionary<string, IReadOnlyDictionary<int, Tables.Language.Sheet1>> languages;

    private TableCheck(ExcelMgr tables, Assets assets)
    {
        (this.tables, this.assets) = (tables, assets);
        languages = new[] { "EN", "CN", "DE", "ES", "FR", "IT", "JP", "KR", "PT", "RU", "TC" }
            .ToDictionary(name => $"Language{name}_Sheet1", name => tables.LoadLanguage($"Language{name}_Sheet1") ?? new Dictionary<int, Tables.Language.Sheet1>());
    }

    public static IReadOnlyList<string> Run(ExcelMgr tables, Assets assets)
    {
        var check = new TableCheck(tables, assets);
        check.Things();
        check.Interface();
        check.Prices();
        check.Events();
        check.Levels();
        check.Texts();
        return check.faults;
    }

    private void Things()
    {
        Each<Tables.SpriteData.Sheet1>((row, check) =>
        {
            Picture(check, "Path", row.Path);
            // Path must lead to a picture, whereas Reward may be left empty.
            if (row.Reward.Length > 0) Picture(check, "Reward", row.Reward);
        });
        Each<Tables.ItemType.Sheet1>((row, check) =>
        {
            check.Cell("typeID", row.typeID, row.typeID == row.ID, "differs from the ID: windows take one for the other");
            // An IconID of 0 stands for no icon and isn't looked up.
            if (row.IconID != 0) Exists<Tables.SpriteData.Sheet1>(check, "IconID", row.IconID);
        });
        // Lives as long as the walk through the table: Add returns false at the second row with
        // the same CommodityID, so that row gets the fault and the first doesn't.
        var products = new HashSet<string>();
        Each<Tables.GiftConfigure.Sheet1>((row, check) =>
        {
            if (row.CommodityID.Length > 0) check.Cell("CommodityID", row.CommodityID, products.Add(row.CommodityID), "is sold by another row too");
            // Both or neither: a price above 0 without a CommodityID is a fault, and so is a
            // CommodityID at the price 0.
            check.Cell("Price", row.Price, row.Price > 0 == row.CommodityID.Length > 0, "and CommodityID go together");
            // Null means content that can't be read, so there are no items to go through; an empty
            // dictionary goes on and passes.
            if (Items(row) is not { } items) check.Cell("content", row.content, false, "is not {\"item\":count, ...}");
            else
            {
                foreach (var (item, count) in items)
                {
                    Exists<Tables.ItemType.Sheet1>(check, "content", item);
                    check.Cell("content", item, count > 0, "has no count");
                }
                // Counts different items, not pieces: eight kinds pass whatever their counts, nine
                // don't.
                check.Cell("content", row.content, items.Count <= MostItems, $"holds more than {MostItems} things: no window shows them");
            }
        });
    }

    private void Interface()
    {
        // Finds by reflection the forms that can be shown, so a new one is checked without being
        // entered here. The short class name is the key, and ToDictionary throws if two classes
        // share one.
        var forms = typeof(MainUIForm).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(BaseUIForm)) && !type.IsAbstract && type != typeof(GuideWindow)).ToDictionary(static type => type.Name);
        Each<Tables.UIFormsConfigInfo.Sheet1>((row, check) =>
        {
            // Remove also strikes the form off, so that those left after the walk are the ones
            // without a row. An id that names no class is held only to BaseUIForm.
            var form = forms.Remove(row.id, out var its) ? its : typeof(BaseUIForm); // lessons share GuideWindow
            // Has comes first, so that Load is only asked for a template that exists.
            check.Cell("files", row.files, assets.Has<SceneObject>(row.files) && form.IsInstanceOfType(assets.Load<SceneObject>(row.files)!.Get<BaseUIForm>()), $"is no template with a {form.Name}");
        });
        // Must follow the walk above, which takes out the forms that have a row.
        Missing(FileOf<Tables.UIFormsConfigInfo.Sheet1>(), "row for", forms.Keys);
        Each<Tables.Guide.Sheet1>((row, check) =>
        {
            Form(check, "WindowName", row.WindowName);
            // A lesson needs a form of its own in UIFormsConfigInfo: the row with the id 5 asks
            // for "Guide5".
            Form(check, "id", $"Guide{row.id}");
            if (row.Gift != 0) Gift(check, "Gift", row.Gift);
        });
        // Compares with the Unlock column and not with the ids: some lesson must unlock each of
        // these.
        Missing(FileOf<Tables.Guide.Sheet1>(), "row that unlocks", new[] { ProConst.FRONT_PROPS_UNLOCK, ProConst.HAMMER_UNLOCK, ProConst.HORIZR_UNLOCK, ProConst.VERT_UNLOCK, ProConst.DICER_UNLOCK }
            .Except(tables.GetList<Tables.Guide.Sheet1>()?.Select(row => row.Unlock) ?? []));
        Each<Tables.Shop.Sheet1>((row, check) =>
        {
            Text(check, "Title", row.Title);
            if (row.Mark != 0) Text(check, "Mark", row.Mark);
            // A gift that merely exists isn't enough in the shop; it must have a CommodityID.
            Sold(check, "Propid", row.Propid);
            Exists<Tables.SpriteData.Sheet1>(check, "icon", row.icon);
            // The cell holds only the end of the key, so the folder is put before it here and for
            // the other skins below.
            Picture(check, "Skin", $"Texture/Shop/{row.Skin}");
        });
        Each<Tables.RateUs.Sheet1>((row, check) => Numbers(check, "OpenLevels", row.OpenLevels));
    }

    private void Prices()
    {
        Each<Tables.Common.Sheet1>((row, check) =>
        {
            // Here Reward is a row of the shop and not a gift, so this case must come before the
            // general one. Elsewhere a Reward of 0 passes, unless GivesSomething knows the id.
            if (row.id == "BeginnerPackStart") Exists<Tables.Shop.Sheet1>(check, "Reward", row.Reward);
            else if (row.Reward != 0 || GivesSomething().IsMatch(row.id)) Gift(check, "Reward", row.Reward);
            if (row.id == "RecoverLife") check.Cell("Consume", row.Consume, row.Consume > 0, "is no time");
            // The seventh day has room for three things and the others for one:
            // DailyBonus1Wheel7Day may hold three, DailyBonus1Wheel6Day only one.
            if (row.id.EndsWith("Day", StringComparison.Ordinal)) Day(check, row.Reward, room: row.id.EndsWith("7Day", StringComparison.Ordinal) ? 3 : 1);
        });
        // Each beginning is a draw of its own, with Consume as the weight. Null keeps a row out of
        // the draw, while 0 leaves it in as a prize that must not come up.
        foreach (string prize in new[] { "LevelChestReward", "StarChestReward", "MysteryBoxReward", "WinCoinADSReward" })
            Drawn<Tables.Common.Sheet1>("Consume", row => row.id.StartsWith(prize, StringComparison.Ordinal) ? row.Consume : null);
        // The daily bonus is numbered twice: the first pass gives "DailyBonus1Wheel", the doubled
        // braces leave a {0} behind it, and the second fills in the day. That asks for 4 * 7 = 28
        // rows.
        Rows<Tables.Common.Sheet1>([
            "MandatoryGame", "LevelFrontNotPop", "InitCoin", "RecoverLife", "FullLife", "ADLife", "ADStep", .. Numbered("ContinuousFail{0}", 7),
            "Hammer", "Horiz", "Vert", "Dice", "Bomb", "Cube", "Planes", "HardMultiple", "SuperHardMultiple", "CloudArchiveOpenLevel", "CloudArchiveUploadInterval",
            "BeginnerPackStart", "BeginnerPackContinuedTime", "BeginnerPackCoolingTime", "RemoveAdsStart", "RemoveAdsReward",
            "DailyBonusLevel", .. Numbered("DailyBonus{0}Wheel", 4).SelectMany(week => Numbered($"{week}{{0}}Day", 7)),
            "LevelChestMaxLevel", .. Numbered("LevelChestReward{0}", 5), "StarChestStart", "StarChestMaxLevel", .. Numbered("StarChestReward{0}", 5),
            .. Numbered("MysteryBoxReward{0}", 3), "MysteryBoxTime", "ThirdOrderActivityStart", .. Numbered("ThirdOrderActivityReward{0}", 3),
            "TurntableActivityStart", "TurntableVictoryPopup", "EndlessTreasureStart", .. Numbered("EndlessTreasureAStart{0}", 2), .. Numbered("EndlessTreasureAEnd{0}", 2),
            "FreeAdvertisingStart", .. Numbered("FreeAdvertisingStartReward{0}", 5), "FreeAdvertisingStartRewardGift",
            "WinCoinADSStart", "WinCoinADSDayLimit", .. Numbered("WinCoinADSReward{0}", 3)]);
        Each<Tables.Resurrection.Sheet1>((row, check) => Gift(check, "Reward", row.Reward));
        Rows<Tables.Resurrection.Sheet1>(Numbered("ContinuousFail{0}", 7));
        // Carries the last value from row to row. Starting at 0, it makes the first Fail at least
        // 1; in 1, 3, 3 the third row is a fault, because equal isn't above.
        int fail = 0;
        Each<Tables.Resurrection.Sheet2>((row, check) =>
        {
            check.Cell("Fail", row.Fail, row.Fail > fail, "is not above the row before");
            fail = row.Fail;
        });
        Each<Tables.AdStartegy.Local>((row, check) => Numbers(check, "CDs", row.CDs));
        Rows<Tables.AdStartegy.Local>(["success", "fail", "pause"]); // a place without a row is free for adverts at any time
    }

    private void Events()
    {
        // Counts the rows, so ids must run 1, 2, 3 without a gap. With 1, 2, 4, 5 both the 4 and
        // the 5 are reported, as they stand in the places of 3 and 4.
        int tier = 0;
        Each<Tables.PassCheck.Sheet1>((row, check) =>
        {
            check.Cell("id", row.id, row.id == ++tier, "is out of order");
            check.Cell("reward", string.Join(';', row.reward), row.reward.Length == 2, "is not a free gift and a paid one");
            // Runs whatever the length is, so a row with one gift or three still has all of them
            // looked up.
            foreach (int gift in row.reward) Gift(check, "reward", gift);
            check.Cell("badge", row.badge, row.badge > 0, "is nothing to play for");
            Picture(check, "boxSkin", $"Texture/PassCheck/{row.boxSkin}");
        });
        // The id is text in this table, so it must first parse as a number; 0 and 101 are both
        // out.
        Each<Tables.MagmaActivity.Sheet3>((row, check) => check.Cell("id", row.id, int.TryParse(row.id, out int left) && left is > 0 and <= 100, "is no number from 1 to 100"));
        // No row is left out here: the whole sheet is one draw.
        Drawn<Tables.MagmaActivity.Sheet3>("weight", row => row.weight);
        Rows<Tables.MagmaActivity.common>(["startLevel", "startEndTime", "cd"]);
        Each<Tables.HotAirBalloonActivity.reward>((row, check) => Gift(check, "personalReward", row.personalReward));
        Rows<Tables.HotAirBalloonActivity.reward>(["1", "2", "3"]);
        Rows<Tables.HotAirBalloonActivity.common>(["startLevel", "startTime", "endTime", "intervalPeriod", .. Numbered("stage{0}", 3)]);
        Each<Tables.IndividualCompetition.Sheet3>((row, check) =>
        {
            Gift(check, "reward", row.reward);
            Picture(check, "skin", $"Texture/IndividualCompetition/{row.skin}");
        });
        // An End equal to Start is a fault too, as such a time would have no length.
        Each<Tables.IndividualCompetition.Time>((row, check) => check.Cell("End", row.End, row.End > row.Start, "is not after Start"));
        Rows<Tables.IndividualCompetition.Common>(["level"]);
        Each<Tables.CollectActivity.Sheet1>((row, check) => Gift(check, "Gift", row.Gift));
        // This sheet and the next are built alike: the ID decides what Collect must hold, and both
        // need the same rows.
        Each<Tables.CollectActivity.Sheet2>((row, check) => Collection(check, row.ID, row.Collect));
        Each<Tables.CollectActivity.Sheet3>((row, check) => Collection(check, row.ID, row.Collect));
        Rows<Tables.CollectActivity.Sheet2>(["startTime", "endTime", "level", "id", "tabulation", .. collectionTexts]);
        Rows<Tables.CollectActivity.Sheet3>(["startTime", "endTime", "level", "id", "tabulation", .. collectionTexts]);
        Each<Tables.EndlessTreasure.Sheet1>((row, check) =>
        {
            check.Cell("Type", row.Type, row.Type is 1 or 2 or 3, "is not 1, 2 or 3");
            // Type 3 needs a gift that is sold; the other types need only one that exists, and so
            // does a wrong type, which then may get two faults.
            if (row.Type == 3) Sold(check, "Reward", row.Reward);
            else Gift(check, "Reward", row.Reward);
        });
        Each<Tables.Turntable.Sheet1>((row, check) =>
        {
            // The Reward of a TurntableCoin row isn't taken for a gift and goes unchecked.
            if (!row.id.StartsWith("TurntableCoin", StringComparison.Ordinal)) Gift(check, "Reward", row.Reward);
        });
        // Only the TurntableReward rows take part in the draw; BoxReward1 and the TurntableCoin
        // rows give null and stay out.
        Drawn<Tables.Turntable.Sheet1>("Consume", row => row.id.StartsWith("TurntableReward", StringComparison.Ordinal) ? row.Consume : null);
        Rows<Tables.Turntable.Sheet1>([.. Numbered("TurntableReward{0}", 8), "BoxReward1", .. Numbered("TurntableCoin{0}", 10)]);
    }

    private void Levels()
    {
        // The numbers come from the file names: "eliminate/level/main/12" gives 12. A name that is
        // no number becomes 0 and is dropped with whatever isn't above 0. They are sorted as
        // numbers, so 10 comes after 9.
        int[] levels = [.. assets.Folder.Keys("eliminate/level/main").Select(key => int.TryParse(key[(key.LastIndexOf('/') + 1)..], out int level) ? level : 0).Where(level => level > 0).Order()];
        Each<Tables.Level.Sheet1>((row, check) =>
        {
            // Finds rows without a level; the calls of Rows below find levels without a row.
            check.Cell("id", row.id, levels.Contains(row.id), "has no level in eliminate/level/main");
            check.Cell("Type", row.Type, row.Type is >= 1 and <= 4, "is not 1 to 4");
        });
        foreach (int level in levels) Lessons($"eliminate/level/main/{level}");
        // Rows compares text, and writes out whole-number keys as text too, so the levels are
        // passed as strings.
        Rows<Tables.Level.Sheet1>(levels.Select(level => $"{level}"));
        Rows<Tables.Level.Control>(levels.Select(level => $"{level}"));
    }

    /// <summary>A level may hold the words themselves, but then it speaks one language only.</summary>
    private void Lessons(string level)
    {
        // A damaged level becomes a fault of its own, and the levels after it are still read.
        try
        {
            var pages = EliminateLevelCoverData.ToCoverData(assets.Load<string>(level)!)?.subLevels.SelectMany(variant => variant.pages) ?? [];
            // A lesson that several pages or variants share is reported once. An empty one passes,
            // "12" passes if English has a text 12, and words such as "Tap here" don't.
            foreach (string lesson in pages.SelectMany(page => page.tutoralData.waves).Select(wave => wave.info).Distinct())
                if (lesson.Length > 0 && !(int.TryParse(lesson, out int text) && languages["LanguageEN_Sheet1"].ContainsKey(text)))
                    faults.Add($"assets/{level}.txt: The lesson '{lesson}' is no number of a text: tools/Levels/Book/Lessons.cs has the numbers, assets/Excel/LanguageEN_Sheet1.csv the words.");
        }
        catch (LevelDataException damage)
        {
            faults.Add($"assets/{level}.txt: {damage.Message}");
        }
    }

    private void Texts()
    {
        var english = languages["LanguageEN_Sheet1"];
        string places = File.ReadAllText(Path.Combine(assets.Folder.Path!, "Excel", "Texts.md"));
        // The line break and the bars make the id match whole and at the start of a line, so 12
        // isn't found in the row of 112. The table in Texts.md must keep this spacing.
        faults.AddRange(english.Keys.Where(id => !places.Contains($"\n| {id} |")).Select(id => $"assets/Excel/Texts.md: Text {id} is missing: tell where it is shown."));
        foreach (var (name, texts) in languages.Where(language => language.Value.Count > 0)) // why one can't be read has been told
        {
            // Finds what the language lacks; the walk below finds what it has beyond English.
            Missing(name, "text", english.Keys.Except(texts.Keys).Select(id => $"{id}"));
            // The name is passed on because all languages share one row type, from which FileOf
            // couldn't tell them apart. The line numbers hold only while Values keeps the order of
            // the file.
            Each(name, texts.Values, (row, check) =>
            {
                check.Cell("language", $"of {row.id}", row.language.Length > 0, "is empty");
                // Without an English text there are no places to compare, so the row gets this one
                // fault instead.
                if (!english.TryGetValue(row.id, out var original)) check.Cell("id", row.id, false, "is no text in English");
                else check.Cell("language", $"'{row.language}'", Places(row.language).SequenceEqual(Places(original.language)), $"has other places to fill than '{original.language}'");
            });
        }
    }
}
