using Engine;

namespace UIFramework;

/// <summary>Runs a band of light across an image, for as long as it is asked to.</summary>
public sealed class FlowLight : Component
{
    /// <summary>The image's part of its texture, in parts of the texture's size.</summary>
    public float widthRate = 1, heightRate = 1, xOffsetRate, yOffsetRate;

    public string shader = "flow light";
    public Color color = new(1, 0.92156863f, 0.015686275f, 1);
    public float power = 0.55f, speed = 5, largeWidth = 0.003f, littleWidth = 0.0003f;

    /// <summary>From 0 to 0.5.</summary>
    public float length = 0.1f;

    /// <summary>From 0 to 1.</summary>
    public float skewRadio = 0.2f;

    private float moveTime, endMoveTime;
    private Image? image;
    private Material? imageMat;
    private Routine? SlowLight;

    /// <summary>Lights the image for that many seconds, from the beginning.</summary>
    public void OnWaitAnim(float time)
    {
        SlowLight?.Stop();
        endMoveTime = time;
        SlowLight = StartRoutine(Run());
    }

    public void SetShader()
    {
        if (imageMat is null) return;
        length = Math.Clamp(length, 0, 0.5f);
        skewRadio = Math.Clamp(skewRadio, 0, 1);
        imageMat.SetColor("_FlowlightColor", color);
        imageMat.SetFloat("_Power", power);
        imageMat.SetFloat("_MoveSpeed", speed);
        imageMat.SetFloat("_LargeWidth", largeWidth);
        imageMat.SetFloat("_LittleWidth", littleWidth);
        imageMat.SetFloat("_SkewRadio", skewRadio);
        imageMat.SetFloat("_Lengthlitandlar", length);
        imageMat.SetFloat("_MoveTime", moveTime);
        imageMat.SetFloat("_WidthRate", widthRate);
        imageMat.SetFloat("_HeightRate", heightRate);
        imageMat.SetFloat("_XOffset", xOffsetRate);
        imageMat.SetFloat("_YOffset", yOffsetRate);
    }

    protected override void OnCreate()
    {
        image = Get<Image>();
        if (image is null) return;
        imageMat = new Material(shader);
        if (image.Sprite is { } sprite)
        {
            var (area, texture) = (sprite.Area, sprite.Texture);
            (widthRate, heightRate) = (area.Width / texture.Width, area.Height / texture.Height);
            (xOffsetRate, yOffsetRate) = (area.X / texture.Width, 1 - area.Top / texture.Height); // areas count from the top, the shader from the bottom
        }
        image.Material = null;
    }

    protected override void OnStart() => SetShader();

    protected override void OnDisable()
    {
        SlowLight?.Stop();
        if (image is not null) image.Material = null;
    }

    private IEnumerator<Wait> Run()
    {
        if (image is null) yield break;
        image.Material = imageMat;
        moveTime = 0;
        while (moveTime < endMoveTime)
        {
            moveTime += Scene.Clock.StepTime;
            SetShader();
            yield return Wait.Step;
        }
        image.Material = null;
    }
}
