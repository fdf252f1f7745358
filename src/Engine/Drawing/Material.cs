using System.Numerics;

namespace Engine;

/// <summary>How quads are coloured: a shader by name with its named parameters. Renderers may share one or own a copy.</summary>
public sealed class Material(string shader)
{
    private readonly Dictionary<string, Texture?> textures = [];
    private readonly Dictionary<string, Vector4> vectors = [];

    public string Shader { get; } = shader;

    /// <summary>Replaces the sprite's own texture while set.</summary>
    public Texture? MainTexture
    {
        get => GetTexture("_MainTex");
        set => SetTexture("_MainTex", value);
    }

    /// <summary>Shifts the texture, in parts of its size: 1 is a whole picture further.</summary>
    public Vector2 MainTextureOffset { get; set; }

    /// <summary>Counts the changes, so that a prepared shader knows when it is stale.</summary>
    public int Version { get; private set; }

    public IReadOnlyDictionary<string, Texture?> Textures => textures;

    public IReadOnlyDictionary<string, Vector4> Vectors => vectors;

    public Texture? GetTexture(string name) => textures.GetValueOrDefault(name);

    public void SetTexture(string name, Texture? texture)
    {
        textures[name] = texture;
        Version++;
    }

    public Vector4 GetVector(string name) => vectors.GetValueOrDefault(name);

    public void SetVector(string name, Vector4 value)
    {
        if (vectors.TryGetValue(name, out var old) && old == value) return;
        vectors[name] = value;
        Version++;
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
}
