using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The boosters that a stage of the winning streak brings, as pictures.</summary>
internal static class StreakRewards
{
    /// <param name="places">Holds a picture for each; those too many are hidden.</param>
    public static void Show(SceneObject places, ThirdOrderActivityStageEnum stage)
    {
        var items = ThirdOrderActivityServices.GetGift(stage)?.Content.Values.ToArray() ?? [];
        var pictures = places.GetAll<Image>();
        for (int i = 0; i < pictures.Count; i++)
        {
            pictures[i].Object.SetActive(i < items.Length);
            if (i < items.Length) pictures[i].Sprite = ResourcesMgr.GetInstance().LoadResource<Sprite>(items[i].Path);
        }
    }
}
