using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// How quads are coloured: a shader by name with its named parameters. Renderers may share one or own a copy. The shaders:
/// <list type="bullet">
/// <item><c>plain</c>, <c>additive</c>, <c>multiply</c>, <c>overlay</c>: the picture, blended in that way.</item>
/// <item><c>mask</c>: the picture inside the shape of _MaskTex, with _CoverTex over it; all three lie upon each other.</item>
/// <item><c>cut out</c>: the picture outside the shape of _MaskTex.</item>
/// <item><c>screen mask</c>: the picture where _MaskTex, as large as the screen, is filled.</item>
/// <item><c>screen fill</c>: the picture's shape, covered by whatever _CoverTex has at the same place of the screen.</item>
/// <item><c>screen window</c>: what lies behind the picture's shape: _MaskTex with _CoverTex over it, both as large as the screen.</item>
/// <item><c>holes</c>: a plain colour with holes where the picture is filled.</item>
/// <item><c>circle hole</c> (_Center, _CircleDiameter) and <c>rectangle hole</c> (_Center, _RectWidth and _RectHeight, both halves):
/// the picture with a hole in it that ends in a soft edge _SliderBorder wide, in units of its object.</item>
/// <item><c>grey</c>; <c>flow light</c>; <c>gold name</c>.</item>
/// <item><c>UI/OutlineEx</c> and <c>TextEffect/Text2DOutline</c>: outlines as a mesh effect on the same object asks for them, the second
/// by _OutlineWidth and _OutlineColor, and for the shadow by _ShadowOutlineWidth and _ShadowOutlineColor.</item>
/// </list>
/// </summary>
public sealed class Material(string shader) : ISharedData
{
    private readonly Dictionary<string, Texture?> textures = [];
    private readonly Dictionary<string, Vector4> vectors = [];
    private Effect? effect;
    private SKShader? prepared;
    private Texture?[] preparedWith = [];
    private (int Version, SKShader Main, SKShader? Mask, SKShader? Cover, QuadPlace Place) preparedFor;
    private Vector2 mainTextureOffset;

    public string Shader { get; } = shader;

    /// <summary>Replaces the sprite's own texture while set.</summary>
    public Texture? MainTexture
    {
        get => GetTexture("_MainTex");
        set => SetTexture("_MainTex", value);
    }

    /// <summary>Shifts the texture, in parts of its size: 1 is a whole picture further.</summary>
    public Vector2 MainTextureOffset
    {
        get => mainTextureOffset;
        set
        {
            if (mainTextureOffset == value) return;
            mainTextureOffset = value;
            Changed();
        }
    }

    /// <summary>Counts the changes, so that a prepared shader knows when it is stale.</summary>
    public int Version { get; private set; }

    public IReadOnlyDictionary<string, Texture?> Textures => textures;

    internal Effect Effect => effect ??= Effect.Named(Shader);

    public Texture? GetTexture(string name) => textures.GetValueOrDefault(name);

    public void SetTexture(string name, Texture? texture)
    {
        if (textures.TryGetValue(name, out var old) && old == texture) return;
        textures[name] = texture;
        Changed();
    }

    public Vector4 GetVector(string name) => vectors.GetValueOrDefault(name);

    public void SetVector(string name, Vector4 value)
    {
        if (vectors.TryGetValue(name, out var old) && old == value) return;
        vectors[name] = value;
        Changed();
    }

    public float GetFloat(string name) => GetVector(name).X;

    public void SetFloat(string name, float value) => SetVector(name, new Vector4(value, 0, 0, 0));

    public void SetColor(string name, Color value) => SetVector(name, new Vector4(value.R, value.G, value.B, value.A));

    public Material Copy()
    {
        var copy = new Material(Shader) { MainTextureOffset = MainTextureOffset };
        foreach (var (name, texture) in textures) copy.textures[name] = texture;
        foreach (var (name, value) in vectors) copy.vectors[name] = value;
        return copy;
    }

    /// <summary>Its program with the present values, for a texture and, where it asks for one, a place.</summary>
    internal SKShader? Prepare(Texture main, in QuadPlace place)
    {
        if (main.Shader is not { } picture) return null;
        Texture? mask = GetTexture("_MaskTex"), cover = GetTexture("_CoverTex");
        var wanted = (Version, picture, mask?.UnitShader, cover?.UnitShader, place);
        if (prepared is not null && preparedFor == wanted) return prepared;
        if (prepared is not null)
        {
            foreach (var texture in preparedWith) texture?.Forget(prepared);
            prepared.Dispose();
        }
        preparedFor = wanted;

        var program = Effect.Program!;
        using var values = new SKRuntimeEffectUniforms(program);
        foreach (string name in program.Uniforms)
            values[name] = name switch
            {
                "size" => new[] { (float)main.Width, main.Height },
                "screenX" => Row(place.Screen.M11, place.Screen.M21, place.Screen.M31),
                "screenY" => Row(place.Screen.M12, place.Screen.M22, place.Screen.M32),
                "objectX" => Row(place.Object.M11, place.Object.M21, place.Object.M31),
                "objectY" => Row(place.Object.M12, place.Object.M22, place.Object.M32),
                "area" => [place.Area.X, place.Area.Y, place.Area.Width, place.Area.Height],
                _ => GetVector(name) is var value ? new[] { value.X, value.Y, value.Z, value.W } : [],
            };
        using var pictures = new SKRuntimeEffectChildren(program)
        {
            ["_MainTex"] = picture,
            ["_MaskTex"] = wanted.Item3 ?? (Effect.MaskIsOpen ? Full : Clear),
            ["_CoverTex"] = wanted.Item4 ?? Clear,
        };
        prepared = program.ToShader(values, pictures);
        preparedWith = [main, mask, cover];
        foreach (var texture in preparedWith) texture?.Keep(prepared);
        return prepared;

        static float[] Row(float x, float y, float shift) => [x, y, shift];
    }

    private static SKShader Full { get; } = SKShader.CreateColor(SKColors.White);

    private static SKShader Clear { get; } = SKShader.CreateColor(SKColors.Transparent);

    private void Changed()
    {
        Version++;
        Scene.CurrentIfAny?.Changed();
    }
}
