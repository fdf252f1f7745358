/*
 * A breakable box scatters cookies over free cells when its last life goes. OnLastLifeLost passes
 * its cell through the manager to EliminateReact, which picks the landing cells and releases the
 * cookies from the box's position.
 */
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A box that throws three cookies when it breaks.</summary>
internal sealed class CookieBoxObstacle : Obstacle
{
    /// <summary>
    /// At life 0 the effect still depends on whether the box is dying: the first effect if so, the
    /// second if not. Any other life gives the third.
    /// </summary>
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [CookieBox] = new()
        {
            Template = ITEM_COOKIE_BOX,
            Behaviour = () => new CookieBoxObstacle(),
            EffectOfLife = (isDying, life) => life switch { 0 => isDying ? PARTICLE_COOKIE_BOX1 : PARTICLE_COOKIE_BOX2, _ => PARTICLE_COOKIE_BOX3 },
            HitSounds = [Sound.CookieBox1, Sound.CookieBox2, Sound.CookieBox3],
            MissileWeight = (20, 120),
        },
    };

    public override void OnLastLifeLost() => Manager.CookieBoxGenerateCookies(Cell);
}

public sealed partial class EliminateReact
{
    /// <summary>Three cookies; one that finds no cell counts as collected.</summary>
    public void CookieBoxGenerateCookies(EliminateGrid generatorGrid)
    {
        // The cells are sorted once and taken by index, so the cookies get successive places. Past
        // the end of the list the cell is null, which Release must accept.
        var cells = SortGenerateGrids(CanGenerateGrids());
        for (int i = 0; i < Released; i++) Release(CookieBox, Cookie2, generatorGrid.Object.Position, cells.ElementAtOrDefault(i));
    }
}

public sealed partial class EliminateManager
{
    public void CookieBoxGenerateCookies(EliminateGrid generatorGrid) => reactions!.CookieBoxGenerateCookies(generatorGrid);
}

public static partial class EliminateConstant
{
    public const string ITEM_COOKIE_BOX = "e_coobox";
    public const string PARTICLE_COOKIE_BOX1 = "ef_coobox1";
    public const string PARTICLE_COOKIE_BOX2 = "ef_coobox2";
    public const string PARTICLE_COOKIE_BOX3 = "ef_coobox3";
}
