using System.Numerics;
using Engine;

namespace UIFramework;

/// <summary>
/// A form that closes is gone at once, and whatever follows begins. What the player sees of it here is a picture, which shrinks and fades.
/// </summary>
public sealed class LeavingForm : Component
{
    private const float Seconds = 0.16f, Smallest = 0.85f;
    private const string Layer = "leaving";

    private RenderTexture? picture;
    private Camera? camera;

    /// <summary>What lay behind the form.</summary>
    public Image ground = null!;
    public Image window = null!;

    /// <summary>How much of the ground is still there.</summary>
    internal float Darkness => Object.ActiveSelf && ground.Object.ActiveSelf ? Object.Get<CanvasGroup>()!.Alpha : 0;

    /// <summary>Call it while the form is still shown.</summary>
    internal void Show(BaseUIForm form, RenderTexture? behind)
    {
        End();
        if (Dissolve.Begins) return;
        picture ??= new RenderTexture(Screen.Width, Screen.Height);
        camera ??= MakeCamera(picture);
        string layer = form.Object.Layer;
        form.Object.Layer = Layer;
        camera.Render();
        form.Object.Layer = layer;
        if (picture.Image is null) return; // nobody looks

        window.Sprite ??= Whole(picture);
        ground.Object.SetActive(behind is not null);
        if (behind is not null) ground.Sprite = Whole(behind);
        Object.Get<Canvas>()!.SortingOrder = form.RootCanvas.SortingOrder - 1;
        Object.Get<CanvasGroup>()!.Alpha = 1;
        window.Object.LocalScale = Vector3.One;
        Object.SetActive(true);
        if (form.Springs && behind is not null) window.Object.ScaleTo(Smallest, Seconds);
        Object.FadeTo(0, Seconds).Ease(Ease.Linear).Then(End);
    }

    /// <summary>Another form darkens the screen from now on.</summary>
    internal void GiveUpGround() => ground.Object.SetActive(false);

    internal static Sprite Whole(RenderTexture picture) =>
        new() { Name = "screen", Texture = picture, Area = new Rect(0, 0, picture.Width, picture.Height), Size = Canvas.Size * Canvas.Unit };

    private Camera MakeCamera(RenderTexture target)
    {
        var eye = Scene.Current.FindByTag("_TagUICamera")[0].Get<Camera>()!;
        var made = new SceneObject("leavingCamera").Add<Camera>();
        made.Object.SetParent(eye.Object, keepWorld: false);
        (made.Size, made.Layers, made.Target) = (eye.Size, [Layer], target);
        return made;
    }

    private void End()
    {
        Object.KillTweens();
        window.Object.KillTweens();
        Object.SetActive(false);
        picture?.Release();
    }
}
