using EliminateModule;
using Engine;
using static EliminateModule.BabySkeleton.BabyExpression;

namespace MatchGame;

/// <summary>
/// The care mini game, which no level of the map has: a switch of the drawer puts it beside a small board of its own. A touch on the cub
/// changes its clothes.
/// </summary>
public sealed partial class EliminateDemo
{
    private const string CareTemplate = "e_minigame";
    private const string CareLevel = "eliminate/level/care"; // tools/Levels writes it

    private static readonly string[] outfits = ["art/nursery/outfits/sailor", "art/nursery/outfits/fairy", "art/nursery/outfits/potter"];

    private Sprite[][] wardrobe = [];
    private int worn;

    public Toggle careToggle = null!;

    private void SetUpCare() => careToggle.Changed += on => Board.SetLoadLevelABData(on ? _ => Scene.Assets.Load<string>(CareLevel) : null);

    private void ShowCare()
    {
        if (!careToggle.IsOn) return;
        Board.GetManager().AttachMiniGame(CareTemplate);
        Board.GetManager().CareGame?.babySkeleton.Get<BabySkeleton>()?.Initialize(sortingOrder: 0, isEliminateModule: true);
        wardrobe = Array.ConvertAll(outfits, outfit => BabySkeleton.GetAllWearPartNames().Select(part => $"{outfit}#{part}")
            .Where(Scene.Assets.Has<Sprite>).Select(piece => Scene.Assets.Load<Sprite>(piece)!).ToArray());
        worn = 0;
    }

    private void DressCub()
    {
        if (Board.GetManager().CareGame is not { } game || game.babySkeleton.Get<BabySkeleton>() is not { } cub) return;
        if (!game.GetInteractInfo(cub.Object) || game.IsBusy()) return;
        cub.ChangeCloth(wardrobe[worn++ % wardrobe.Length]);
        var pleased = (worn % 3) switch { 1 => HappyLaugh, 2 => IdleCupid, _ => HappyClap };
        cub.Play([(int)pleased, (int)IdleLookButterfly, (int)IdleNormal], [false, false, true]);
    }
}
