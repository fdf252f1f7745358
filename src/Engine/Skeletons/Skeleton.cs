using System.Numerics;

namespace Engine;

/// <summary>
/// Sprite parts that move, turn, scale and swap by named clips on tracks; higher tracks override lower ones,
/// and setting a clip on track 0 clears the higher tracks.
/// </summary>
public sealed class Skeleton : Renderer, IAnimated, IChecked
{
    /// <summary>In pixels. Where its breath turns, a figure moves less from one picture to the next, and nobody sees it.</summary>
    private const float LeastSeen = 0.2f;

    private readonly List<SkeletonTrack> tracks = [];
    private readonly List<(int Track, string Clip)> completed = [];
    private SkeletonData? data;
    private PartPose[] poses = [];
    private PartPose[] left = []; // where the parts stood when a clip was replaced
    private Shown[] shown = [];
    private Shown[] next = []; // what the pose of the moment would show
    private float density = float.MaxValue; // pixels in one of its units, where it was last drawn
    private SkeletonSkin? look;
    private Vector2 flip;
    private float unit;
    private float mix;
    private float mixLeft;
    private bool stale;
    private bool ready;
    private int changes;

    public SkeletonData? Data
    {
        get => data;
        set
        {
            if (data == value) return;
            data = value;
            if (Object?.Scene is not null) Initialize();
        }
    }

    /// <summary>Null is the first skin. This and the following values take when the skeleton is next initialised.</summary>
    public string? Skin { get; set; }

    /// <summary>Played in a loop or once when the skeleton is set up.</summary>
    public string? StartingClip { get; set; }

    public bool Loop { get; set; }

    public bool FlipX { get; set; }

    public bool FlipY { get; set; }

    public float TimeScale { get; set; } = 1;

    /// <summary>Off: somebody else calls <see cref="Pose"/> to move it on.</summary>
    public bool SelfUpdating { get; set; } = true;

    public Color Color { get; set => Set(ref field, value); } = Color.White;

    /// <summary>A clip that does not loop has reached its end, or a looping one the end of a round: the track and the clip's name.</summary>
    public event Action<int, string>? Completed;

    /// <summary>Back to the first pose and the starting clip, with the skin of the moment.</summary>
    public void Initialize()
    {
        ClearTracks();
        mixLeft = 0;
        flip = new Vector2(FlipX ? -1 : 1, FlipY ? -1 : 1);
        if (data is null) return;
        ready = true;
        if (poses.Length != data.Parts.Length)
        {
            poses = [.. data.Parts.Select(_ => new PartPose())];
            left = [.. data.Parts.Select(_ => new PartPose())];
            (shown, next) = (new Shown[poses.Length], new Shown[poses.Length]);
        }
        var whole = data.Drawing is null ? null : Scene.Assets.Load<Sprite>(data.Drawing);
        unit = whole is null ? 0.76f / 128 : whole.Size.X / data.DrawingWidth;
        look = Skin is null ? data.Looks.FirstOrDefault() : data.Looks.FirstOrDefault(item => item.Name == Skin);
        if (look is null && Skin is not null) Log.Warning($"'{data.Name}' has no skin '{Skin}'.");
        if (StartingClip is not null) Set(0, StartingClip, Loop);
        mixLeft = 0;
    }

    /// <summary>Shows this skin at once, until the skeleton is next initialised.</summary>
    public void Wear(SkeletonSkin skin)
    {
        look = skin;
        stale = true;
        Object?.Scene?.Changed();
    }

    /// <summary>What hangs on the part while no clip says otherwise. Null when there is no such part.</summary>
    public SkeletonAttachment? Attachment(string part)
    {
        int index = data is null ? -1 : Array.FindIndex(data.Parts, item => item.Name == part);
        if (index < 0) return null;
        return look?.Find(part) ?? new SkeletonAttachment(Picture(index, null));
    }

    public void Set(int track, string clip, bool loop)
    {
        if (Find(clip) is not { } found) return;
        Leave(data!.Mix);
        if (track == 0)
            foreach (var other in tracks) other.Set(null, false);
        At(track).Set(found, loop);
    }

    /// <summary>Plays the clip <paramref name="delay"/> seconds after the start of the one before it on the track, on an empty track from now; 0 waits for the end of the one before.</summary>
    public void Queue(int track, string clip, bool loop, float delay = 0)
    {
        if (Find(clip) is { } found) At(track).Queue(found, loop, delay);
    }

    /// <summary>The name of the clip on that track; null when it is empty.</summary>
    public string? Current(int track) => track < tracks.Count ? tracks[track].Clip?.Name : null;

    public void ClearTracks()
    {
        foreach (var track in tracks) track.Set(null, false);
        Change();
    }

    /// <param name="mix">Seconds in which the parts go back.</param>
    public void ClearTrack(int track, float mix = 0)
    {
        if (track >= tracks.Count) return;
        Leave(mix);
        tracks[track].Set(null, false);
    }

    /// <summary>Moves all tracks on and shows the new pose.</summary>
    public void Pose(float step)
    {
        step *= TimeScale;
        bool moves = mixLeft > 0, acts = moves;
        completed.Clear();
        for (int i = 0; i < tracks.Count; i++)
        {
            if (!tracks[i].Moves) continue;
            moves = true;
            acts |= !tracks[i].Rests;
            tracks[i].Advance(step, i, completed);
        }
        mixLeft = Math.Max(mixLeft - step, 0);
        if (!moves) return;
        if (acts && Scene.ShowsMove)
        {
            stale = true;
            Scene.Move();
        }
        else if (!acts && Scene.AmbienceMoves && SeemsToMove()) Scene.Stir();
        if (completed.Count == 0 || Completed is null) return;

        var notices = completed.ToArray();
        int before = changes;
        foreach (var (track, clip) in notices)
        {
            Guard.Run(() => Completed?.Invoke(track, clip));
            if (changes != before) return; // the callback plays something else: what else has ended is no news any more
        }
    }

    public void Advance(float step)
    {
        if (SelfUpdating) Pose(step);
    }

    public IEnumerable<string> Check(Assets assets)
    {
        if (data is null) yield break;
        if (Skin is not null && !data.Skins.Contains(Skin)) yield return $"'{data.Name}' has no skin '{Skin}'.";
        if (StartingClip is not null && !data.Motions.ContainsKey(StartingClip)) yield return $"'{data.Name}' has no clip '{StartingClip}'.";
    }

    protected override void OnCreate()
    {
        if (!ready) Initialize();
    }

    protected internal override void Draw(QuadBatch batch)
    {
        if (data is null || Color.A <= 0) return;
        if (stale) Arrange();
        var world = Matrix3x2.CreateScale(flip) * Object.WorldMatrix;
        density = batch.Density * MathF.Sqrt(MathF.Abs(world.GetDeterminant()));
        foreach (var part in shown)
            if (part.Seen) batch.Add(part.Sprite!, part.Material ?? Material, part.Place * world, part.Area, part.Color * Color);
    }

    private AnimationClip? Find(string clip)
    {
        if (data is null) return null;
        if (!ready) Initialize(); // a form's creation call comes before this component's
        if (data.Motions.TryGetValue(clip, out var found)) return found;
        Log.Warning($"'{data.Name}' has no clip '{clip}'.");
        return null;
    }

    private SkeletonTrack At(int track)
    {
        while (tracks.Count <= track) tracks.Add(new SkeletonTrack());
        return tracks[track];
    }

    private void Change()
    {
        stale = true;
        changes++;
        Object?.Scene?.Changed();
    }

    /// <summary>Goes over from the present pose to whatever comes next.</summary>
    private void Leave(float seconds)
    {
        if (seconds > 0)
        {
            if (stale) Gather();
            for (int i = 0; i < poses.Length; i++) left[i].Copy(poses[i]);
        }
        mix = mixLeft = seconds;
        Change();
    }

    /// <summary>Lets the tracks say what they want of the parts, from the lowest to the highest.</summary>
    private void Gather()
    {
        foreach (var pose in poses) pose.Clear();
        foreach (var track in tracks)
        {
            if (track.Clip is not { } clip) continue;
            foreach (var keys in clip.Tracks) poses[keys.Part].Clear(keys.Property);
            foreach (var keys in clip.Tracks) keys.Apply(poses[keys.Part], track.Time);
        }
        if (mixLeft <= 0) return;
        float back = Ease.InOutQuad(mixLeft / mix);
        for (int i = 0; i < poses.Length; i++)
        {
            var (active, sprite, order) = (poses[i].Active, poses[i].Sprite, poses[i].Order);
            poses[i].Copy(left[i], back);
            (poses[i].Active, poses[i].Sprite, poses[i].Order) = (active, sprite, order);
        }
    }

    /// <summary>Shows the pose of the moment if that differs from what is shown.</summary>
    private bool SeemsToMove()
    {
        var before = shown;
        Arrange();
        for (int i = 0; i < shown.Length; i++)
            if (!shown[i].LooksLike(before[i], LeastSeen / density)) return true;
        (shown, next) = (before, shown);
        return false;
    }

    private void Arrange()
    {
        stale = false;
        (shown, next) = (next, shown);
        Gather();
        foreach (int i in data!.Hierarchy)
        {
            var (part, pose) = (data.Parts[i], poses[i]);
            var place = Matrix3x2.CreateScale(part.Scale.X * pose.Stretch.X, part.Scale.Y * pose.Stretch.Y)
                * Matrix3x2.CreateRotation(float.DegreesToRadians(part.Angle + pose.Turn.Z));
            place.Translation = (part.At + new Vector2(pose.Shift.X, pose.Shift.Y)) * unit;
            var tint = (pose.Active ?? part.Visible) ? pose.Tint.WithAlpha(pose.Tint.A * pose.Alpha) : Color.Clear;
            if (look is not null && look.Tints.TryGetValue(i, out var skinned)) tint *= skinned;
            if (part.Parent >= 0) place *= shown[part.Parent].Place;
            var worn = pose.Sprite is null ? look?.Find(part.Name) : null;
            shown[i] = new Shown(place, tint, worn is null ? Picture(i, pose.Sprite) : worn.Sprite, worn?.Material);
        }
    }

    private Sprite? Picture(int part, string? animated) =>
        (animated ?? look?.Sprites.GetValueOrDefault(part) ?? data!.Parts[part].Sprite) is { } key ? Scene.Assets.Load<Sprite>(key) : null;

    private readonly record struct Shown(Matrix3x2 Place, Color Color, Sprite? Sprite, Material? Material)
    {
        public bool Seen => Sprite is not null && Color.A > 0;

        public Rect Area => new(-Sprite!.Pivot.X * Sprite.Size.X, -Sprite.Pivot.Y * Sprite.Size.Y, Sprite.Size.X, Sprite.Size.Y);

        /// <summary>Whether no corner lies farther from where it lay before, and all else is the same.</summary>
        public bool LooksLike(in Shown before, float distance)
        {
            if (!Seen && !before.Seen) return true;
            if (Sprite != before.Sprite || Color != before.Color || Material != before.Material) return false;
            var area = Area;
            foreach (var corner in (ReadOnlySpan<Vector2>)[new(area.X, area.Y), new(area.Right, area.Y), new(area.X, area.Top), new(area.Right, area.Top)])
                if (Vector2.Distance(Vector2.Transform(corner, Place), Vector2.Transform(corner, before.Place)) > distance) return false;
            return true;
        }
    }
}
