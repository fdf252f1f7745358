/*
 * Holds the sources of the small pixel programs that the other half of the class lists under their
 * shader names. `Compile` puts `Common` ahead of a source on its first use, so each `main` can
 * rely on the textures, `size` and helpers declared there. `Material.Prepare` then fills the
 * uniforms by name: those in `Common` from the texture and the quad's place, the others from the
 * material's vector of the same name, or zeros if it has none. Colours carry their alpha
 * multiplied in, which is why a single factor on all four channels fades a pixel.
 */
namespace Engine;

internal sealed partial class Effect
{
    /// <summary>
    /// The rows hold a matrix's columns, so a dot product with (p, 1) transforms a position: the
    /// row (0.01, 0, 0.25) takes x = 50 to 0.75. `NeedsPlace` is found by searching a program's own
    /// source for calls of the two helpers, before this text is joined to it, so a renamed helper
    /// must be renamed in that search too.
    /// </summary>
    private const string Common = """
        uniform shader _MainTex;
        uniform shader _MaskTex;
        uniform shader _CoverTex;
        uniform float2 size;
        uniform float3 screenX;
        uniform float3 screenY;
        uniform float3 objectX;
        uniform float3 objectY;
        uniform float4 area;

        float2 onScreen(float2 p) { return float2(dot(screenX, float3(p, 1)), dot(screenY, float3(p, 1))); }
        float2 onObject(float2 p) { return float2(dot(objectX, float3(p, 1)), dot(objectY, float3(p, 1))); }

        """;

    // A second picture may lie over the first, inside its shape. The smaller alpha holds, not the product: most masks are the
    // picture's own outline, whose soft edge would be thinned twice.
    private const string Mask = """
        half4 main(float2 p) {
            half4 color = _MainTex.eval(p);
            half4 cover = _CoverTex.eval(p / size);
            color = cover * color.a + color * (1 - cover.a);
            return color * min(1, _MaskTex.eval(p / size).a / max(color.a, 0.004));
        }
        """;

    /// <summary>
    /// The mask is read at the pixel's place on the screen, so it stays put while the picture
    /// moves. With no mask set, a white one stands in and the picture is unchanged.
    /// </summary>
    private const string ScreenMask = """
        half4 main(float2 p) { return _MainTex.eval(p) * _MaskTex.eval(onScreen(p)).a; }
        """;

    /// <summary>
    /// A mask alpha of 0.25 leaves 0.75 of the picture. With no mask set, a clear one stands in and
    /// the factor is 1.
    /// </summary>
    private const string CutOut = """
        half4 main(float2 p) { return _MainTex.eval(p) * (1 - _MaskTex.eval(p / size).a); }
        """;

    /// <summary>
    /// The cover is scaled by the picture's alpha, so that alpha comes out unchanged: 0.5 under a
    /// cover of 0.4 gives 0.2 + 0.3 = 0.5.
    /// </summary>
    private const string ScreenFill = """
        half4 main(float2 p) {
            half4 color = _MainTex.eval(p);
            half4 cover = _CoverTex.eval(onScreen(p));
            return cover * color.a + color * (1 - cover.a);
        }
        """;

    /// <summary>
    /// Only the alpha of the picture counts, not its colours. The cover shows just where _MaskTex
    /// is filled; without a mask the result is clear, even if a cover is set.
    /// </summary>
    private const string ScreenWindow = """
        half4 main(float2 p) {
            half4 color = _MaskTex.eval(onScreen(p));
            half4 cover = _CoverTex.eval(onScreen(p));
            return (cover * color.a + color * (1 - cover.a)) * _MainTex.eval(p).a;
        }
        """;

    /// <summary>
    /// Gives white at the inverted alpha. Clear pixels come out filled, so its entry passes
    /// `keepsClear: false`.
    /// </summary>
    private const string Holes = """
        half4 main(float2 p) { return half4(1 - _MainTex.eval(p).a); }
        """;

    /// <summary>
    /// With a diameter of 100 and a border of 4, a pixel 52 from the centre is 2 past the edge and
    /// keeps half its strength; inside the radius nothing is left. A diameter of 0 means no hole,
    /// where the formula alone would leave a soft dot.
    /// </summary>
    private const string CircleHole = """
        uniform float4 _Center;
        uniform float4 _CircleDiameter;
        uniform float4 _SliderBorder;
        half4 main(float2 p) {
            float radius = _CircleDiameter.x / 2;
            float past = distance(onObject(p), _Center.xy) - radius;
            return _MainTex.eval(p) * (radius > 0 ? saturate(past / max(_SliderBorder.x, 0.01)) : 1);
        }
        """;

    /// <summary>
    /// `past` is the distance to the rectangle, 0 inside it, so the soft edge is round at the
    /// corners. With halves of 50 and 20 and a border of 10, an offset of (53, 24) is 5 past and
    /// keeps half. If either half is 0 there is no hole.
    /// </summary>
    private const string RectangleHole = """
        uniform float4 _Center;
        uniform float4 _RectWidth;
        uniform float4 _RectHeight;
        uniform float4 _SliderBorder;
        half4 main(float2 p) {
            float2 half_ = float2(_RectWidth.x, _RectHeight.x);
            float past = length(max(abs(onObject(p) - _Center.xy) - half_, 0));
            return _MainTex.eval(p) * (min(half_.x, half_.y) > 0 ? saturate(past / max(_SliderBorder.x, 0.01)) : 1);
        }
        """;

    // The shape of the picture, grown by _Reach (in pixels of the texture) and filled. _Source keeps its neighbours on the sheet out.
    private const string Outline = """
        uniform float4 _Source;
        uniform float4 _Reach;
        half4 main(float2 p) {
            half most = 0;
            for (int ring = 1; ring <= 2; ring++)
                for (int i = 0; i < 16; i++) {
                    float angle = 0.3927 * float(i);
                    float2 at = p + float2(cos(angle), sin(angle)) * _Reach.xy * (float(ring) / 2);
                    if (at.x > _Source.x && at.y > _Source.y && at.x < _Source.z && at.y < _Source.w) most = max(most, _MainTex.eval(at).a);
                }
            return half4(most);
        }
        """;

    /// <summary>
    /// The weights add up to 1, so white stays white and the grey never exceeds the alpha.
    /// Half-clear red, stored as 0.5, becomes 0.15 at alpha 0.5, the same grey as opaque red's 0.3.
    /// </summary>
    private const string Grey = """
        half4 main(float2 p) {
            half4 color = _MainTex.eval(p);
            return half4(half3(dot(color.rgb, half3(0.3, 0.59, 0.11))), color.a);
        }
        """;

    // Two slanted bands, a broad one with a thin one behind it. At speed 5 they cross the picture once a second.
    private const string FlowLight = """
        uniform float4 _FlowlightColor;
        uniform float4 _Power;
        uniform float4 _MoveSpeed;
        uniform float4 _LargeWidth;
        uniform float4 _LittleWidth;
        uniform float4 _SkewRadio;
        uniform float4 _Lengthlitandlar;
        uniform float4 _MoveTime;
        uniform float4 _WidthRate;
        uniform float4 _HeightRate;
        uniform float4 _XOffset;
        uniform float4 _YOffset;
        half4 main(float2 p) {
            half4 color = _MainTex.eval(p);
            float2 uv = (float2(p.x / size.x, 1 - p.y / size.y) - float2(_XOffset.x, _YOffset.x)) / float2(_WidthRate.x, _HeightRate.x);
            float way = 1.2 + _SkewRadio.x + _Lengthlitandlar.x;
            float far = uv.x + _SkewRadio.x * uv.y + 0.1 - fract(_MoveTime.x * _MoveSpeed.x / 5) * way;
            float behind = far + _Lengthlitandlar.x;
            float light = saturate(1 - far * far / max(_LargeWidth.x, 1e-6)) + saturate(1 - behind * behind / max(_LittleWidth.x, 1e-6));
            return half4(min(color.rgb + half3(_FlowlightColor.rgb * (_FlowlightColor.a * _Power.x * light)) * color.a, color.a), color.a);
        }
        """;

    // Gold from light to deep, with a gleam over the part of the rectangle that the text fills. _Border counts from the middle of the
    // rectangle's left side.
    private const string GoldName = """
        uniform float4 _Border;
        uniform float4 _Range;
        uniform float4 _ExtraRange;
        half4 main(float2 p) {
            float2 place = onObject(p) - area.xy - float2(0, area.w / 2);
            float down = saturate((_Border.w - place.y) / max(_Border.w - _Border.z, 0.01));
            float along = (place.x - _Border.x) / max((_Border.y - _Border.x) * _Range.x, 0.01);
            half3 gold = mix(half3(1, 1, 0.9), half3(1, 0.88, 0.5), half(down));
            float gleam = saturate(1 - abs(along - 0.4 + 0.1 * down) / max(_ExtraRange.x, 0.01));
            return half4(mix(gold, half3(1, 0.99, 0.9), half(gleam)), 1) * _MainTex.eval(p).a;
        }
        """;
}
