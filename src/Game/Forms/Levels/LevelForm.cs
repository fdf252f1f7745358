using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Base of the windows around a level: a panel in the colours of the level's type.</summary>
public abstract class LevelForm : BaseUIForm
{
    public SceneObject _Close = null!;
    public SceneObject _Panel = null!;
    public SceneObject _TitleImage = null!;
    public SceneObject _Common = null!;
    public SceneObject _Title = null!;

    protected static Eliminate Board => Eliminate.instance;

    /// <summary>Nobody leaves the level in which the game begins.</summary>
    protected static bool CanLeave =>
        ServiceMgr.Get<AllLevelData>().CurrentMaxLevel > CommonTable.Consume("MandatoryGame");

    protected static bool HasUnlimitedLives => ServiceMgr.Get<LifeServices>().IsUnlimited;

    /// <summary>What a defeat costs, to be read.</summary>
    protected static string LifeCost => HasUnlimitedLives ? "∞" : "-1";

    public override void Display()
    {
        base.Display();
        Say("UI_PopUp");
    }

    protected static void Say(string sound) => SoundMgr.GetInstance().PlayAudioEffect(sound);

    protected static LevelBtnEnum TypeOf(int level) => (LevelBtnEnum?)ExcelMgr.GetInstance().Get<Tables.Level.Sheet1>(level)?.Type ?? LevelBtnEnum.Normal;

    /// <summary>A text of the tables, with what belongs into it.</summary>
    protected static void Write(SceneObject node, int id, params object[] values)
    {
        node.Get<Language>()!.LauguageID = id;
        if (values.Length > 0) node.Get<Text>()!.Content = string.Format(LanguageMgr.GetInstance().GetLanguageStr(id), values);
    }

    protected void Dress(LevelBtnEnum type, SceneObject? goal = null, SceneObject? boosters = null) =>
        DifficultyPanel.SetDifficultyPopup(_Panel, _TitleImage, _Common, _Title, goal, boosters, type);
}
