// Earns a coin and passes a level again and again, and tells of each as soon as the game believes it saved. Its test kills it.
using Engine;
using MatchGame;
using UIFramework;

_ = new Scene();
Device.Current.Folder = args[0];
Device.Current.Preferences = new PreferencesFile(Path.Combine(args[0], "preferences.json"));
DataMgr.Init();
var levels = new AllLevelData();
levels.Init();
while (true)
{
    Console.WriteLine($"{GameData.GetInstance().GetData(GameDataEnum.CION)} {levels.CurrentMaxLevel}");
    GameData.GetInstance().AddData(GameDataEnum.CION, 1, "test");
    levels.SetLevel(levels.CurrentMaxLevel + 1, new LevelData());
}
