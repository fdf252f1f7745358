using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>What lies over the board and the status bar: the tutorial's and the boosters' dark screens, the banner of a won level, the basket.</summary>
public sealed partial class EliminateCoverUI : Component, IUpdate
{
    // Set by the template.
    public Camera? coverCamera;
    public SceneObject? levelCompleteGO;
    public SceneObject? tapToContinueGO;
    public SceneObject? shuffleGO;

    public int tapToContinueLanguageID = 541;
    public int levelCompleteLanguageID = 173;
    public int shuffleLanguageID = 542;

    private EliminateManager manager = null!;
    private EliminateGamingUI? gamingUI;

    /// <summary>At the start of each page.</summary>
    public void InitialCoverUI(EliminateManager manager)
    {
        this.manager = manager;
        InitialHint();
        InitialBoosterHints();
        foreach (var hole in (SceneObject[])[tutoralHoleTargetGO!, tutoralHoleInteractionGO!, uiPropBarHole!])
        {
            hole.Find("sign")!.SetActive(manager.Dress != LevelDress.Gold);
            hole.Find("coin_sign")!.SetActive(manager.Dress == LevelDress.Gold);
        }
    }

    public void SetGamingUI(EliminateGamingUI gamingUI)
    {
        this.gamingUI = gamingUI;
        ListenToCopies();
    }

    void IUpdate.Update() => FixHintInforPanelSize();

    public void PlayLevelCompleteAnimation(LevelDifficulty levelDifficulty)
    {
        manager.Label(levelCompleteGO!.Find("ribbon/text")!.Get<Text>()!, levelCompleteLanguageID);
        foreach (var look in levelCompleteGO.GetAll<DressLook>()) look.Show(manager.Dress);
        levelCompleteGO.SetActive(true);
        manager.PlaySound(EliminateSoundType.BonusTime, Vector3.Zero, timeControl: false);
    }

    public void OnLevelCompleteAnimaDone() => levelCompleteGO!.SetActive(false);

    /// <summary>The host's window keeps a picture of what it covers.</summary>
    public void OnBonusTimeDone()
    {
        OnLevelCompleteAnimaDone();
        tapToContinueGO!.SetActive(false);
    }

    public void OnLevelCompletePromptStartToHide() { }

    public void PlayTapToContinue()
    {
        if (manager.tapToContinueEnable && manager.tapToContinueShow) AskForTap();
    }

    /// <summary>Nothing else tells the player that the game waits for him. The words take the place of the boosters.</summary>
    public void AskForTap()
    {
        manager.Label(tapToContinueGO!.Find("Text")!.Get<Text>()!, tapToContinueLanguageID);
        tapToContinueGO.SetActive(true);
        gamingUI!.FadeBoosters(0);
    }

    /// <summary>Else the pieces would fly about for no reason that a player sees.</summary>
    public void TellOfShuffle()
    {
        manager.Label(shuffleGO!.Find("text")!.Get<Text>()!, shuffleLanguageID);
        shuffleGO.LocalPosition = new Vector3(0, MathF.Min(TopOfBoard, tutoralHintBelowBar!.LocalPosition.Y - shuffleGO.Area!.Height), 0);
        shuffleGO.SetActive(false);
        shuffleGO.SetActive(true);
    }

    public void OnRelease() { }

    protected override void OnDestroy()
    {
        uiPropMaskRenderTexture?.Release();
        holes?.Release();
    }

    private Vector3 FromScreen(Vector3 point) => coverCamera!.ScreenToWorld(point.AsVector2());
}
