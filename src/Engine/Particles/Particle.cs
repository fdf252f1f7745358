/*
 * One particle's state, kept by value in ParticleSystem's array and changed there in place.
 */
using System.Numerics;

namespace Engine;

internal struct Particle
{
    public Vector2 Position;
    public Vector2 Velocity;
    public float Age;
    public float Life;
    public float Size;
    public float Angle; // radians, as is the spin
    public float Spin;
    public Color Tint;
}
