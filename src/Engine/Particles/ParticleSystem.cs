/*
 * Simulates short-lived sprites and draws them as quads. Play resets the clock and the random
 * source; Advance then moves the living particles and, while emitting, has Emit bear new ones;
 * Draw reads the result. The living fill the first count places of the array, oldest first, and
 * whatever lies beyond is stale. Stored values are in the object's own space when Attached, else
 * in the world's, and birth, gravity and drawing must agree on that.
 */
using System.Numerics;

namespace Engine;

/// <summary>Plays when it is activated, unless told not to.</summary>
public sealed partial class ParticleSystem : Renderer, IAnimated
{
    private static readonly Material additive = new("additive");

    private Particle[] particles = [];
    private int count;
    private RandomSource random = null!;
    private bool emitting;
    private float time; // in the round
    private float owed; // part of the next evenly born particle

    public bool PlayOnEnable { get; set; } = true;

    public bool Loop { get; set; }

    public float SimulationSpeed { get; set; } = 1;

    public int MaxParticles { get; set; } = 200;

    /// <summary>A new seed for each play; else <see cref="Seed"/>.</summary>
    public bool AutoSeed { get; set; } = true;

    /// <summary>Set it only while stopped.</summary>
    public int Seed { get; set; }

    /// <summary>From the call of <see cref="Play"/> until the last particle has died.</summary>
    public bool IsPlaying => emitting || count > 0;

    /// <summary>Living now.</summary>
    public int ParticleCount => count;

    /// <summary>Starts a new round; particles that still live go on.</summary>
    public void Play()
    {
        random = new RandomSource(AutoSeed ? (ulong)Scene.ShowRandom.Below(int.MaxValue) : (ulong)Seed);
        emitting = true;
        time = -Delay;
        owed = 0;
    }

    /// <summary>No new particles; living ones end by themselves unless <paramref name="clear"/> is set.</summary>
    public void Stop(bool clear = false)
    {
        emitting = false;
        if (!clear || count == 0) return;
        count = 0;
        Object.Scene?.Changed();
    }

    public void Advance(float step)
    {
        if (!IsPlaying) return;
        step *= SimulationSpeed;
        // Moving comes before bearing, so newborns keep age 0 and their birthplace for the step in
        // which they appear.
        Move(step);
        if (emitting) Emit(step);
        if (Loop) Scene.Stir();
        else Scene.Move();
    }

    protected override void OnEnable()
    {
        if (PlayOnEnable) Play();
    }

    protected override void OnDisable() => Stop(clear: true);

    private void Move(float step)
    {
        // Attached particles fall in the object's own units, since Draw applies the scale later;
        // free ones need it here. The exponential makes the loss independent of step length: at
        // Drag 5, a second leaves about 0.7 % of the speed.
        float fall = Gravity * step * (Attached ? 1 : Unit), keep = MathF.Exp(-Drag * step);
        int living = 0;
        for (int i = 0; i < count; i++)
        {
            ref var particle = ref particles[i];
            particle.Age += step;
            if (particle.Age >= particle.Life) continue;
            particle.Velocity = (particle.Velocity - new Vector2(0, fall)) * keep;
            particle.Position += particle.Velocity * step;
            particle.Angle += particle.Spin * step;
            particles[living++] = particle; // keeps their order, or they would flicker
        }
        count = living;
    }

    private void Emit(float step)
    {
        float from = time;
        time += step;
        if (from <= 0 && time > 0) BearCount();
        bool ends = Loop || Rate > 0; // else it is over with the last burst
        // Each pass covers at most one round, so a long step skips nothing. With Loop, Duration 1,
        // a clock at 0.9 and a step of 0.3, the first pass covers 0.9 to 1, then the clock becomes
        // 0.2 and the second covers 0 to 0.2.
        while (time > 0)
        {
            float end = ends ? Math.Min(time, Duration) : time;
            bool more = ends;
            foreach (var burst in Bursts)
            {
                // The span includes its start but not its end, so a burst on the border of two
                // steps comes once.
                if (burst.X >= from && burst.X < end) Bear((int)burst.Y);
                more |= burst.X >= end;
            }
            // Time before zero is delay and owes nothing. Whole particles are born and the
            // fraction waits: Rate 10 and steps of 0.25 give two, then three. Those that
            // MaxParticles turns away are not owed later.
            owed += Rate * Math.Max(end - Math.Max(from, 0), 0);
            Bear((int)owed);
            owed -= (int)owed;
            if (more && (!ends || time < Duration)) return;
            // A looping round without length would never use up the clock, so it ends here as
            // well.
            if (!Loop || Duration <= 0)
            {
                emitting = false;
                return;
            }
            time -= Duration;
            from = 0;
            BearCount();
        }
    }

    private void BearCount() => Bear((int)MathF.Round(random.Between(Count.X, Count.Y)));

    private void Bear(int number)
    {
        number = Math.Min(number, MaxParticles - count);
        if (number <= 0) return;
        // Doubling keeps copying rare, and MaxParticles caps it: at a limit of 200, 120 places
        // become 200, not 240.
        if (count + number > particles.Length) Array.Resize(ref particles, Math.Min(MaxParticles, Math.Max(count + number, particles.Length * 2)));
        for (int i = 0; i < number; i++) particles[count++] = New();
    }

    private Particle New()
    {
        // The square root spreads points evenly over the ellipse: half the radius encloses a
        // quarter of the area, and a draw of 0.25 gives 0.5.
        var place = Shape switch
        {
            ParticleShape.Circle => Around(random.Unit() * MathF.Tau) * MathF.Sqrt(random.Unit()) * Extent,
            ParticleShape.Box => new Vector2(random.Between(-Extent.X, Extent.X), random.Between(-Extent.Y, Extent.Y)),
            ParticleShape.Line => new Vector2(random.Between(-Extent.X, Extent.X), 0),
            _ => Vector2.Zero,
        };
        // A place in the very middle has no way outward, and normalizing it would give NaN, so it
        // takes the direction instead.
        var way = Outward && place != Vector2.Zero ? Vector2.Normalize(place)
            : Around(float.DegreesToRadians(Direction + random.Between(-Spread / 2, Spread / 2)));
        // The draws happen in the written order, so reordering these lines changes what a given
        // seed looks like.
        var particle = new Particle
        {
            Position = place,
            Velocity = way * Draw(Speed),
            Life = Draw(Life),
            Size = Draw(Size),
            Angle = float.DegreesToRadians(Draw(Angle)),
            Spin = float.DegreesToRadians(Draw(Spin)),
            Tint = Tints.Length == 0 ? Color.White : random.Pick(Tints),
        };
        if (Attached) return particle;
        var world = Object.WorldMatrix;
        particle.Position = Vector2.Transform(place, world);
        particle.Velocity = Vector2.TransformNormal(particle.Velocity, world);
        particle.Size *= Unit;
        particle.Angle += float.DegreesToRadians(Object.Angle);
        return particle;
    }

    private float Unit => MathF.Abs(Object.WorldScale.X);

    private float Draw(Vector2 range) => range.X == range.Y ? range.X : random.Between(range.X, range.Y);

    private static Vector2 Around(float angle)
    {
        var (sin, cos) = MathF.SinCos(angle);
        return new Vector2(cos, sin);
    }

    protected internal override void Draw(QuadBatch batch)
    {
        if (Sprite is null) return;
        var material = Material ?? (Additive ? additive : null);
        float height = Sprite.Size.Y / Sprite.Size.X;
        for (int i = 0; i < count; i++)
        {
            ref var particle = ref particles[i];
            float age = particle.Age / particle.Life, size = particle.Size * (SizeOverLife?.Evaluate(age) ?? 1), length = size;
            if (size <= 0) continue;
            var way = Around(particle.Angle);
            if (Stretch > 0 && particle.Velocity.Length() is > 0 and var speed)
            {
                way = particle.Velocity / speed;
                length += Stretch * speed * size;
            }
            // The first pair is the picture's right side, the second its upright side, a quarter
            // turn further and scaled by the picture's proportions, the last its middle, about
            // which the centred unit square below turns.
            var place = new Matrix3x2(way.X * length, way.Y * length, -way.Y * size * height, way.X * size * height, particle.Position.X, particle.Position.Y);
            if (Attached) place *= Object.WorldMatrix;
            var color = ColorOverLife is null ? particle.Tint : particle.Tint * ColorOverLife.Evaluate(age);
            batch.Add(Sprite, material, place, new Rect(-0.5f, -0.5f, 1, 1), color);
        }
    }
}
