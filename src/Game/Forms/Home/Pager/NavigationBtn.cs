using System.Numerics;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>A button of the bar at the bottom. The chosen one is twice as wide, with its picture raised and its name shown.</summary>
public sealed class NavigationBtn : BaseItem
{
    private const float SelectedScale = 1.5f, Raised = 40;

    public Image _Image = null!;
    public Text _Text = null!;

    public void Selected() => Show(2 * Navigation.ButtonWidth, SelectedScale, Raised, named: true);

    public void Unselected() => Show(Navigation.ButtonWidth, 1, 0, named: false);

    private void Show(float width, float scale, float height, bool named)
    {
        Object.Area!.SetWidth(width);
        var icon = _Image.Object;
        icon.KillTweens();
        icon.ScaleTo(new Vector3(scale, scale, 1), Navigation.SlideTime).Ease(named ? Ease.OutBack : Ease.OutCubic);
        icon.LocalMoveYTo(height, Navigation.SlideTime);
        _Text.Object.SetActive(named);
    }
}
