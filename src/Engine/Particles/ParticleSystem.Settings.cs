using System.Numerics;

namespace Engine;

/// <summary>
/// What templates say of the particles. Pairs are the least and the most: each particle draws its own value between them.
/// Lengths are in units of the object, so a larger object makes larger, faster particles.
/// </summary>
public sealed partial class ParticleSystem
{
    public Sprite? Sprite { get; set => Set(ref field, value); }

    /// <summary>Brightens what lies below instead of covering it.</summary>
    public bool Additive { get; set; }

    /// <summary>Seconds before anything comes.</summary>
    public float Delay { get; set; }

    /// <summary>Seconds in which the <see cref="Rate"/> holds; with <see cref="Loop"/> the length of a round.</summary>
    public float Duration { get; set; } = 1;

    /// <summary>Born at once at the start of a round.</summary>
    public Vector2 Count { get; set; }

    /// <summary>Further lots in a round: the time and how many.</summary>
    public Vector2[] Bursts { get; set; } = [];

    /// <summary>Born in a second, evenly.</summary>
    public float Rate { get; set; }

    /// <summary>Seconds.</summary>
    public Vector2 Life { get; set; } = new(0.5f);

    public ParticleShape Shape { get; set; }

    /// <summary>Half the width and height of the shape.</summary>
    public Vector2 Extent { get; set; }

    /// <summary>In a second.</summary>
    public Vector2 Speed { get; set; }

    /// <summary>Degrees, counter-clockwise from the right.</summary>
    public float Direction { get; set; } = 90;

    /// <summary>Degrees within which directions differ; 360 is all round.</summary>
    public float Spread { get; set; } = 360;

    /// <summary>Fly away from the middle of the shape, whatever the direction says.</summary>
    public bool Outward { get; set; }

    /// <summary>Speed that is gained downwards in a second.</summary>
    public float Gravity { get; set; }

    /// <summary>How much of the speed is lost in a second, roughly: 0 flies on, 5 stops soon.</summary>
    public float Drag { get; set; }

    /// <summary>The picture's width.</summary>
    public Vector2 Size { get; set; } = new(0.2f);

    /// <summary>Over the life from 0 to 1; null keeps the size.</summary>
    public Curve? SizeOverLife { get; set; }

    /// <summary>Each particle is tinted with one of them.</summary>
    public Color[] Tints { get; set; } = [];

    /// <summary>Over the life from 0 to 1, on top of the tint.</summary>
    public Gradient? ColorOverLife { get; set; }

    /// <summary>The first angle in degrees.</summary>
    public Vector2 Angle { get; set; }

    /// <summary>Degrees in a second.</summary>
    public Vector2 Spin { get; set; }

    /// <summary>Turns the picture's right side into the direction of flight and makes it longer by this part for each unit of speed. 0 leaves it alone.</summary>
    public float Stretch { get; set; }

    /// <summary>Particles move with the object instead of staying where they were born.</summary>
    public bool Attached { get; set; }
}
