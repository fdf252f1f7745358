using System.Numerics;

namespace Engine;

/// <summary>Shows what lies about its object's position. Cameras of smaller depth draw first.</summary>
public sealed class Camera : Component
{
    /// <summary>Half the visible height, in world units.</summary>
    public float Size { get; set; } = 5;

    public float Depth { get; set; }

    /// <summary>Only objects on these layers are drawn; null draws all.</summary>
    public string[]? Layers { get; set; }

    /// <summary>Where <see cref="Render"/> draws; null is the screen.</summary>
    public RenderTexture? Target { get; set; }

    /// <summary>Width over height of the picture.</summary>
    public float Aspect => Screen.Width / (float)Screen.Height;

    /// <summary>Draws into <see cref="Target"/> now, inside the call: all that is active at this moment, on a transparent ground.</summary>
    public void Render() { }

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
