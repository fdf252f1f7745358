/*
 * Shows what leaving or losing would cost and reports whether there is anything, so that the fill
 * and quit forms can adapt. Show reads streak and collection afresh on each call and hides the
 * whole item when both are empty.
 */
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>What a defeat would cost: the winning streak, and the pieces that the level has brought the collection.</summary>
public sealed class ThirdOrderRisk : BaseItem
{
    private const int StreakAtRisk = 1222;

    public Language _BubbleLauguage = null!;
    public SceneObject _Stage = null!;

    /// <summary>A jar for each stage.</summary>
    public SceneObject[] _ActivityStage = [];
    public SceneObject _Collect = null!;
    public Image _CollectImage = null!;
    public Text _CollectText = null!;

    /// <returns>Whether there is anything to lose.</returns>
    public bool Show()
    {
        var services = ServiceMgr.Get<CollectActivityServices>();
        var collection = services.GetCollectActivityDate();
        // No failure record counts as stage 0, which means no streak.
        int stage = ServiceMgr.Get<ThirdOrderActivityServices>().GetFail()?.Stage ?? 0, count = services.NowCollectNum();
        bool streak = stage > 0, collects = collection.collectActivityEnum == CollectActivityEnum.Open && count > 0;
        Object.SetActive(streak || collects);
        if (!streak && !collects) return false;

        // Three texts for three cases: streak alone takes the fixed one, both or collection alone
        // take the collection's own.
        _BubbleLauguage.LauguageID = !collects ? StreakAtRisk : streak ? collection.quitDescribeCollectAndThirdOrder : collection.quitDescribeCollect;
        _Stage.SetActive(streak);
        // Stages count from 1, the array from 0: stage 2 lights entry 1, stage 0 none.
        for (int i = 0; i < _ActivityStage.Length; i++) _ActivityStage[i].SetActive(i + 1 == stage);
        _Collect.SetActive(collects);
        if (!collects) return true;
        _CollectImage.Sprite = ResourcesMgr.GetInstance().LoadResource<Sprite>($"Texture/CollectActivity/Match{collection.id}");
        _CollectText.Content = $"{count}";
        return true;
    }
}
