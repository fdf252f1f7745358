using System.Numerics;
using EliminateModule;
using Engine;

namespace MatchGame;

/// <summary>Boosters used and wanted, and the gift that appears when moves run low.</summary>
public sealed partial class EliminateDemo
{
    private const float VideoCoolDown = 300;

    private float videoTimeCountDown = -1;

    public SceneObject videoPropChestGO = null!;
    public SceneObject videoPropChestMoveGO = null!;

    public void OnPropBuyClicked(PropType type) => Log.Info(type switch
    {
        PropType.Hammer => "该买锤子道具了",
        PropType.Horizon => "该买横消道具了",
        PropType.Vertical => "该买竖消道具了",
        _ => "该买骰子道具了",
    });

    public void OnUseOneProp(PropType type) => Log.Info(type switch
    {
        PropType.Hammer => "用了一个锤子",
        PropType.Horizon => "用了一个横消",
        PropType.Vertical => "用了一个竖消",
        _ => "用了一次骰子",
    });

    /// <summary>A light flies from there to the gift's place.</summary>
    public void OpenVideoPropChest(Vector2 startPosition)
    {
        if (videoTimeCountDown > 0 || videoPropChestGO.ActiveSelf) return;
        videoPropChestGO.SetActive(true);
        videoPropChestMoveGO.SetActive(true);
        videoPropChestMoveGO.Position = view.ScreenToWorld(startPosition);
        videoPropChestMoveGO.MoveTo(videoPropChestGO.Position, 1).Ease(Ease.Linear).Then(() => videoPropChestMoveGO.SetActive(false));
    }

    public void PresentVideoProp()
    {
        videoTimeCountDown = VideoCoolDown;
        var place = view.WorldToScreen(videoPropChestGO.Position);
        CloseVideoPropChest();
        Board.PresentVideoProp([PrePropType.Bomb], place);
    }

    private void CloseVideoPropChest()
    {
        videoPropChestGO.SetActive(false);
        videoPropChestMoveGO.KillTweens();
        videoPropChestMoveGO.SetActive(false);
    }

    private void CoolVideoPropChest() => videoTimeCountDown = videoTimeCountDown < 0 ? -1 : videoTimeCountDown - Scene.Clock.StepTime;
}
