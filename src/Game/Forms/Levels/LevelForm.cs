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

    /// <summary>Whether this defeat costs a life. Unlimited lives may have begun or ended during the level.</summary>
    protected static bool LosesLife => TemporaryData.Current.TookLife;

    /// <summary>What it costs, to be read.</summary>
    protected static string LifeCost => LosesLife ? "-1" : "∞";

    /// <summary>It doesn't promise another try for nothing when unlimited lives have ended meanwhile.</summary>
    protected static void ShowKept(Image heart)
    {
        heart.Object.SetActive(!LosesLife);
        heart.Sprite = ResourcesMgr.GetInstance().LoadResource<Sprite>(ServiceMgr.Get<LifeServices>().IsUnlimited ? "art/items/heart_unlimited" : "art/icons/heart");
    }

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
