using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>What the host hears from a level. Each callback holds one listener; the end of a move holds any number until the next level.</summary>
public sealed partial class EliminateManager
{
    public delegate string? GetStringAndReturnString(int id);

    internal Action? OnBackButtonClicked;
    internal Action? OnSetButtonClicked;
    internal Action? OnBonusTime;
    internal Action<int>? OnGameWinned;
    internal Action<SceneObject?[], int[]>? OnGameLosed;
    internal Action? RefreshToMany;
    internal Action<Vector2>? OpenVideoPropChest;
    internal Action<bool, bool>? OnMusicAndSoundChanged;
    internal Action<int>? OnTutoralFinishStep;
    internal Func<int, int, bool>? KnowsLesson;
    internal Action<int, int>? LessonDone;
    internal Action<string[]>? ReleaseAssetBundleAssetFunction;
    internal Action<EliminateItemType, EliminateItemType>? OnPropGroupTriggered;
    internal Action<EliminateItemType, EliminateItemType>? OnPropGenerateBySwitch;
    internal Action<PropType>? OnPropUsed;
    internal Action<PropType>? OnBuyProp;
    internal Action<EliminateStrategyGeneratePropInforItem>? OneStepDynamicStrategyPropInfor;
    internal GetStringAndReturnString? GetLocalizationTextEvent;
    private Action? OnOneInteractionDoneListener;
    private Action<EliminateItemType>? OnOneTypeTargetCollectDoneEvents;

    /// <summary>
    /// Calls the host in the middle of something. It may close the level or begin another: false when what was going on is no longer there.
    /// </summary>
    private bool Tell(Action? listener)
    {
        var page = currentPage;
        listener?.Invoke();
        return currentPage == page;
    }

    public void AddOnOneInteractionDoneListener(Action listener) => OnOneInteractionDoneListener += listener;

    public void BackButtonClicked() => OnBackButtonClicked?.Invoke();

    public void SetButtonClicked() => OnSetButtonClicked?.Invoke();

    /// <summary>The host hears of it between two steps: it may close the level, which is in the middle of something now.</summary>
    public void TutoralFinishStep(int step)
    {
        var page = currentPage;
        Scene.Post(() =>
        {
            if (currentPage == page) OnTutoralFinishStep?.Invoke(step);
        });
    }

    public void ReleaseAssetBundleAsset(string[] names) => ReleaseAssetBundleAssetFunction?.Invoke(names);

    public void UsedOneButtonProp(PropType propType) => OnPropUsed?.Invoke(propType);

    public void BuyProp(PropType propType) => OnBuyProp?.Invoke(propType);

    /// <summary>The host's text of that id, or the id itself.</summary>
    public string GetLocalizationTextByID(int id) =>
        GetLocalizationTextEvent?.Invoke(id) is { Length: > 0 } text ? text : id.ToString();

    /// <summary>Gives a label the host's text. Without one it stays empty: a number would tell the player nothing.</summary>
    internal void Label(Text label, int id) => label.Content = GetLocalizationTextEvent?.Invoke(id) ?? "";

    public void AddTargetCollectDoneListener(Action<EliminateItemType> listener) => OnOneTypeTargetCollectDoneEvents += listener;

    public void RemoveTargetCollectDoneListener(Action<EliminateItemType> listener) => OnOneTypeTargetCollectDoneEvents -= listener;

    public void OnTargetCollectDone(EliminateItemType itemType) => OnOneTypeTargetCollectDoneEvents?.Invoke(itemType);
}
