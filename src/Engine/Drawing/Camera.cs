using System.Numerics;

namespace Engine;

/// <summary>Shows what lies about its object's position. Cameras of smaller depth draw first.</summary>
public sealed class Camera : VisualComponent
{
    /// <summary>Half the visible height, in world units.</summary>
    public float Size { get; set => Set(ref field, value); } = 5;

    public float Depth { get; set => Set(ref field, value); }

    /// <summary>Only objects on these layers are drawn; null draws all.</summary>
    public string[]? Layers { get; set => Set(ref field, value); }

    /// <summary>Where <see cref="Render"/> draws. A camera with a target draws nothing on the screen.</summary>
    public RenderTexture? Target { get; set => SetOrder(ref field, value); }

    /// <summary>Width over height of the picture.</summary>
    public float Aspect => Screen.Width / (float)Screen.Height;

    /// <summary>From the world to pixels of the screen, counted from its upper left corner.</summary>
    internal Matrix3x2 View
    {
        get
        {
            var eye = Object.Position;
            float scale = Screen.Height / (2 * Size);
            return new Matrix3x2(scale, 0, 0, -scale, Screen.Width / 2f - eye.X * scale, Screen.Height / 2f + eye.Y * scale);
        }
    }

    /// <summary>Whether it lies on one of the camera's layers.</summary>
    internal bool Sees(Renderer renderer) => Layers is null || Array.IndexOf(Layers, renderer.SeenLayer) >= 0;

    /// <summary>
    /// Draws into <see cref="Target"/> now, inside the call: all that is active at this moment, on a transparent ground.
    /// It works on a camera that is switched off too. In a scene that nobody paints nothing is drawn.
    /// </summary>
    public void Render()
    {
        if (Target is null || Object.Scene is not { Painter: { } painter } scene) return;
        painter.Render(scene, this, Target);
        scene.Changed();
    }

    /// <summary>From the world to pixels of the screen, from its lower left corner.</summary>
    public Vector2 WorldToScreen(Vector3 point)
    {
        var eye = Object.Position;
        float scale = Screen.Height / (2 * Size);
        return new Vector2((point.X - eye.X) * scale + Screen.Width / 2f, (point.Y - eye.Y) * scale + Screen.Height / 2f);
    }

    /// <summary>From pixels of the screen to the world, at depth 0.</summary>
    public Vector3 ScreenToWorld(Vector2 point)
    {
        var eye = Object.Position;
        float scale = 2 * Size / Screen.Height;
        return new Vector3((point.X - Screen.Width / 2f) * scale + eye.X, (point.Y - Screen.Height / 2f) * scale + eye.Y, 0);
    }
}
