/*
 * Shows whether a page is the current one by loading one of two dot pictures by name at each
 * change.
 */
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The dot of a page.</summary>
public sealed class LevelResurreclNavigationBtn : BaseItem
{
    public Image m_image = null!;

    public void Selected() => Show("RoundDot1");

    public void Unselected() => Show("RoundDot2");

    private void Show(string picture) => m_image.Sprite = ResourcesMgr.GetInstance().LoadResource<Sprite>($"Texture/PopUpUI/{picture}");
}
