using System.Collections.Frozen;
using SkiaSharp;

namespace Engine;

/// <summary>
/// What a shader's name stands for: a way to blend, or a small program that colours each pixel. Programs see the texture
/// position; <c>size</c> is the texture's. The other textures count from 0 to 1.
/// </summary>
internal sealed partial class Effect
{
    /// <summary>Ready at first use. Several threads may use it at once.</summary>
    private readonly Lazy<SKRuntimeEffect?> program;

    private Effect(SKBlendMode blend, string? source = null, bool keepsClear = true, bool maskIsOpen = false)
    {
        Blend = blend;
        KeepsClear = keepsClear;
        MaskIsOpen = maskIsOpen;
        HasProgram = source is not null;
        NeedsPlace = source is not null && (source.Contains("onScreen(") || source.Contains("onObject("));
        program = new Lazy<SKRuntimeEffect?>(() => source is null ? null : Compile(source));
    }

    public static Effect Plain { get; } = new(SKBlendMode.SrcOver);

    public SKBlendMode Blend { get; }

    public bool HasProgram { get; }

    /// <summary>Where the picture is clear, so is the result.</summary>
    public bool KeepsClear { get; }

    /// <summary>Without a mask everything is seen; else nothing is cut out.</summary>
    public bool MaskIsOpen { get; }

    /// <summary>Asks for the pixel's place on the screen or on its object, so each quad is drawn alone.</summary>
    public bool NeedsPlace { get; }

    public SKRuntimeEffect? Program => program.Value;

    public static bool Exists(string name) => all.ContainsKey(name);

    public static Effect Named(string name)
    {
        if (all.TryGetValue(name, out var effect)) return effect;
        Log.Error($"There is no shader '{name}'; the picture is drawn plain.");
        return Plain;
    }

    private static SKRuntimeEffect Compile(string source) =>
        SKRuntimeEffect.CreateShader(Common + source, out string fault) ?? throw new InvalidOperationException($"A shader can't be used: {fault}");

    private static readonly FrozenDictionary<string, Effect> all = new Dictionary<string, Effect>
    {
        ["plain"] = Plain,
        ["additive"] = new(SKBlendMode.Plus),
        ["multiply"] = new(SKBlendMode.Multiply),
        ["overlay"] = new(SKBlendMode.Overlay),
        ["mask"] = new(SKBlendMode.SrcOver, Mask, maskIsOpen: true),
        ["screen mask"] = new(SKBlendMode.SrcOver, ScreenMask, maskIsOpen: true),
        ["cut out"] = new(SKBlendMode.SrcOver, CutOut),
        ["screen fill"] = new(SKBlendMode.SrcOver, ScreenFill),
        ["screen window"] = new(SKBlendMode.SrcOver, ScreenWindow),
        ["holes"] = new(SKBlendMode.SrcOver, Holes, keepsClear: false),
        ["circle hole"] = new(SKBlendMode.SrcOver, CircleHole),
        ["rectangle hole"] = new(SKBlendMode.SrcOver, RectangleHole),
        ["grey"] = new(SKBlendMode.SrcOver, Grey),
        ["flow light"] = new(SKBlendMode.SrcOver, FlowLight),
        ["gold name"] = new(SKBlendMode.SrcOver, GoldName),
        ["outline"] = new(SKBlendMode.SrcOver, Outline),
        // Texts and images draw the outlines themselves that such a material or its mesh effect asks for.
        ["UI/OutlineEx"] = Plain,
        ["TextEffect/Text2DOutline"] = Plain,
    }.ToFrozenDictionary();
}
