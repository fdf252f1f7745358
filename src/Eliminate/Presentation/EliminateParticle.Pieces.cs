using Engine;

namespace EliminateModule;

// What an effect does with the pieces that it stands for.
public sealed partial class EliminateParticle
{
    // Set by the template.
    public SceneObject? lineBombRotateRoot;
    public SceneObject?[] lineBombLeftGOs = [];
    public SceneObject?[] lineBombRightGOs = [];
    public SceneObject?[] lineBombRotateParticles = [];

    private EliminateItem? propLockedItem;
    private SpriteRenderer? propHideRenderer;
    private SceneObject? propHideGO;
    private bool propLockSetted;

    /// <summary>Hides a special while the effect plays in its place. Nothing can hit it until then.</summary>
    public void HidePropPart(EliminateItem propItem)
    {
        propLockedItem = null;
        propLockSetted = false;
        if (propItem.Object.Find("wave/show") is not { } show) return;
        propHideRenderer = show.Get<SpriteRenderer>();
        if (propHideRenderer is not null) propHideRenderer.Enabled = false;
        propHideGO = propItem.itemType switch
        {
            EliminateItemType.Missle => show.Find("missle"),
            EliminateItemType.Vertical => show.Find("vertical"),
            EliminateItemType.Horizon => show.Find("horizon"),
            EliminateItemType.Bomb => show.Find("effect_bomb_idle"),
            _ => null,
        };
        propHideGO?.SetActive(false);
        propLockedItem = propItem;
        propItem.SetAnimating(true);
        propLockSetted = true;
    }

    /// <summary>Turns the meeting of a line and a bomb into the direction of the swap, and shows both pieces in it.</summary>
    public void LineBombRotate(EliminateGrid fromG, EliminateGrid toG)
    {
        int up = toG.hIndex - fromG.hIndex, right = toG.wIndex - fromG.wIndex;
        float angle = up > 0 ? 90 : up < 0 ? -90 : right <= 0 ? 180 : 0;
        if (lineBombRotateRoot is not null) lineBombRotateRoot.LocalAngle = angle;
        Show(lineBombLeftGOs, fromG);
        Show(lineBombRightGOs, toG);
        foreach (var item in lineBombRotateParticles)
            if (item is not null) item.LocalAngle = up == 0 ? 0 : 90;

        void Show(SceneObject?[] objects, EliminateGrid grid)
        {
            foreach (var item in objects)
            {
                if (item is null) continue;
                item.LocalAngle = -angle;
                if (item.Get<SpriteRenderer>() is { } renderer) renderer.Sprite = grid.GetMatchItem()?.GetMaxSprite();
            }
        }
    }

    private void ShowPropPart()
    {
        if (propHideRenderer.Exists()) propHideRenderer.Enabled = true;
        if (propHideGO.Exists()) propHideGO.SetActive(true);
        if (propLockedItem.Exists()) propLockedItem.SetAnimating(false);
        (propHideRenderer, propHideGO, propLockedItem, propLockSetted) = (null, null, null, false);
    }
}
