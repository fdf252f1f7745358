/*
 * Answers a test board's requests for assets. Names from the lists below get objects built in
 * code, and other keys go on to the base loader. The private constructor fills the dictionary
 * first and then serializes a catalogue of names and paths from it, which Load hands out for the
 * preload list's key. Boards reach it through Shared, so those on one thread use the same
 * templates.
 */
using System.Text.Json;
using Engine;

namespace EliminateModule.Tests;

/// <summary>The game's own pieces, and plain objects for whatever else a board asks for by name.</summary>
internal sealed class BoardAssets : Assets
{
    private static readonly string[] tables = ["templates/pieces", "templates/blocks", "templates/belts", "templates/generators", "templates/jigsaws"];

    private static readonly string[] plain =
        [EliminateConstant.GRID_WIND, EliminateConstant.GRID_WIND_SIGN, EliminateConstant.ITEM_CLAPBOARD, EliminateConstant.GRID_SPAWNER, EliminateConstant.GRID_EXIT, EliminateConstant.GRID_PORTALIN, EliminateConstant.GRID_PORTALOUT, EliminateConstant.GRID_SPOUT, EliminateConstant.GRID_HATCH, EliminateConstant.GRID_GAP];

    // Copies that code moves and gives back.
    private static readonly string[] flying =
    [
        EliminateConstant.FLY_DOUGHNUT, EliminateConstant.FLY_JIGSAW_BOX, EliminateConstant.FLY_MATCH1, EliminateConstant.FLY_COIN, EliminateConstant.STEP_TO_PROP,
        EliminateConstant.NORMAL_FLY_MISSLE, EliminateConstant.LINE_FLY_MISSLE, EliminateConstant.BOMB_FLY_MISSLE,
        EliminateConstant.PARTICLE_EXCHANGE, EliminateConstant.PARTICLE_EXCHANGE_SHOOT, EliminateConstant.PARTICLE_EXCHANGE_HIT,
        EliminateConstant.PARTICLE_EXCHANGE_FADE, EliminateConstant.PARTICLE_EXCHANGE_TWO,
        EliminateConstant.FLY_MATCH6, EliminateConstant.FLY_COOKIE, EliminateConstant.FLY_POPSICLE, EliminateConstant.FLY_BUBBLE_MACHINE,
        EliminateConstant.FLY_FISH_BISCUIT, EliminateConstant.FLY_FISH_BISCUIT_BOX_HORIZON, EliminateConstant.FLY_FISH_BISCUIT_BOX_VERTICAL,
        EliminateConstant.PARTICLE_MAGIC_BOTTLE_TAIL,
    ];

    // What shows a hit.
    private static readonly string[] effects = [EliminateConstant.PARTICLE_COOKIE1, EliminateConstant.PARTICLE_COOKIE2, EliminateConstant.PARTICLE_COOKIE3];

    private static readonly ThreadLocal<BoardAssets> shared = new(() => new BoardAssets());

    private readonly Dictionary<string, SceneObject> objects;
    private readonly string catalogue;

    /// <summary>Those of all boards on this thread. Copies of a template share its materials, and boards run side by side.</summary>
    public static BoardAssets Shared => shared.Value!;

    private BoardAssets()
    {
        // Makes the components of the game's assembly known to the engine before any template is
        // looked up.
        ComponentTypes.Add(typeof(EliminateItem).Assembly);
        // ToDictionary throws if a name stands twice in this list, while the two loops below
        // overwrite: a name put into both plain and flying ends up as a flying copy.
        objects = plain.ToDictionary(name => name, SceneObject.Template);
        foreach (string name in flying) objects[name] = FlyingCopy(name);
        foreach (string name in effects) (objects[name] = SceneObject.Template(name)).Add<EliminateParticle>();
        // The catalogue name is what follows the last slash of the path.
        var pieces = tables.SelectMany(Templates).Select(path => (Name: path[(path.LastIndexOf('/') + 1)..], Path: path));
        // Objects made in code are listed with their name as their path, so a lookup through the
        // catalogue comes back to Load with a key that the dictionary holds.
        var entries = pieces.Concat(objects.Keys.Select(name => (Name: name, Path: name)))
            .Append((Name: EliminateConstant.UI_WHOLE, Path: "templates/eui")).Append((Name: EliminateConstant.ITEM_FISH, Path: "templates/e_fish")).Select(entry => new { name = entry.Name, path = entry.Path, pre = "", relate = "" });
        // The property names of these anonymous objects become the keys of the JSON, so renaming
        // one changes the catalogue's format.
        catalogue = JsonSerializer.Serialize(new { resInfos = entries });
    }

    /// <summary>
    /// A name in the dictionary hides the base's asset of that name: if T does not fit the object,
    /// the result is null and the base is not asked.
    /// </summary>
    public override T? Load<T>(string key) where T : class =>
        key == EliminateConstant.PreloadList ? catalogue as T : objects.TryGetValue(key, out var template) ? template as T : base.Load<T>(key);

    public override bool Has<T>(string key) where T : class => key == EliminateConstant.PreloadList || base.Has<T>(key);

    /// <summary>
    /// The constructor hangs "show" and "shadow" under the copy through its parent argument, so
    /// their references can be dropped.
    /// </summary>
    private static SceneObject FlyingCopy(string name)
    {
        var copy = SceneObject.Template(name);
        copy.Add<EliminateItemFly>();
        _ = new SceneObject("show", copy);
        _ = new SceneObject("shadow", copy);
        return copy;
    }
}
