using System.Numerics;
using EliminateModule;
using Engine;

namespace MatchGame;

/// <summary>The path through the wood, with a stone for every level. The player drags it up and down.</summary>
public sealed class LevelMap : Component
{
    // The path winds once in the height of the picture; the stones stand where it has room for them.
    private const float Winding = 1280, Reach = 180, FirstStone = 373, StoneDistance = 160;
    private const float MoodFade = 420; // how far a mood reaches beyond the middle of its levels' edge
    private const float Pause = 0.25f, Walk = 0.55f;

    private readonly List<LevelStone> stones = [];
    private int next;
    private int visited;

    public ScrollArea scroll = null!;
    public SceneObject stoneTemplate = null!;
    public SceneObject stoneRoot = null!;
    public SceneObject landscapeTemplate = null!;
    public SceneObject landscapeRoot = null!;

    /// <summary>The light that lies over the landscape, for as many levels each as have the same landscape behind their boards.</summary>
    public Color[] moods = [];
    public SceneObject moodTemplate = null!;

    /// <summary>What marks the next level, behind its stone and before it.</summary>
    public SceneObject[] markers = [];
    public Button playButton = null!;

    /// <summary>How long the marker is on its way to the next level since the map was last shown; 0 when it has stayed.</summary>
    public float WalkTime { get; private set; }

    /// <summary>The player chose an open level.</summary>
    public event Action<int>? Chosen;

    public void Build(int levelCount, int levelsInLandscape)
    {
        for (int level = 1; level <= levelCount; level++)
        {
            int chosen = level;
            var stone = stoneTemplate.Copy(stoneRoot, $"level {level}");
            stone.LocalPosition = Place(level);
            stone.Get<Button>()!.Clicked += () => Choose(chosen);
            stones.Add(stone.Get<LevelStone>()!);
        }
        float height = Place(levelCount).Y + 400;
        scroll.Content!.SetHeight(height);
        for (int i = 0; i * Winding < height; i++) landscapeTemplate.Copy(landscapeRoot).Area!.AnchoredPosition = new Vector2(0, i * Winding);
        for (int first = 1; first <= levelCount; first += levelsInLandscape)
        {
            var light = moodTemplate.Copy(landscapeRoot);
            var (from, to) = (Place(first).Y - StoneDistance / 2, Place(first + levelsInLandscape).Y - StoneDistance / 2);
            light.Area!.SetHeight(to - from + MoodFade);
            light.Area.AnchoredPosition = new Vector2(0, from - MoodFade / 2);
            light.Get<Image>()!.Color = moods[first / levelsInLandscape % moods.Length];
        }
        playButton.Clicked += () => Choose(next);
    }

    public void Show(LevelProgress progress, Func<int, LevelDifficulty> difficulty)
    {
        int before = next == 0 ? progress.Next : next;
        next = progress.Next;
        for (int i = 0; i < stones.Count; i++)
        {
            int level = i + 1;
            var state = level < next ? LevelStone.State.Done : level == next ? LevelStone.State.Next : LevelStone.State.Locked;
            stones[i].Show(level, state, difficulty(level), progress.Stars(level));
        }
        bool walks = next != before;
        WalkTime = walks ? Pause + Walk : 0;
        foreach (var marker in markers)
        {
            marker.KillTweens();
            marker.SetActive(next <= stones.Count);
            marker.LocalPosition = Place(before);
            if (walks) marker.LocalMoveTo(Place(next), Walk).Ease(Ease.InOutCubic).Delay(Pause);
        }
        LookAt(Place(walks || visited == 0 ? before : visited).Y);
        var play = playButton.Object;
        play.KillTweens();
        play.LocalScale = Vector3.One;
        if (!walks) return;
        play.LocalScale = new Vector3(0, 0, 1); // it would cover the new stars
        play.ScaleTo(1, 0.2f).Ease(Ease.OutBack).Delay(WalkTime);
        stones[before - 1].ShowNewStars();
        Tween.Number(Place(before).Y, Place(Math.Min(next, stones.Count)).Y, Walk, LookAt, stoneRoot).Ease(Ease.InOutCubic).Delay(Pause);
    }

    /// <summary>Brings that height of the map to the middle of the screen, as far as the map reaches.</summary>
    private void LookAt(float height)
    {
        var content = scroll.Content!;
        float lowest = Canvas.Size.Y - content.Height;
        scroll.StopMoving();
        content.AnchoredPosition = new Vector2(0, Math.Clamp(Canvas.Size.Y / 2 - height, lowest, 0));
    }

    /// <summary>From the middle of the map's lower edge.</summary>
    private static Vector3 Place(int level)
    {
        float y = FirstStone + StoneDistance * (level - 1);
        return new Vector3(-Reach * MathF.Sin(y / Winding * MathF.Tau), y, 0);
    }

    private void Choose(int level)
    {
        if (level > next)
        {
            Shake(stones[level - 1].Object);
            return;
        }
        visited = level;
        Chosen?.Invoke(level);
    }

    private static void Shake(SceneObject stone)
    {
        stone.KillTweens();
        stone.LocalAngle = 0;
        new Sequence(stone).Append(stone.TurnTo(7, 0.05f)).Append(stone.TurnTo(-6, 0.08f)).Append(stone.TurnTo(4, 0.07f)).Append(stone.TurnTo(0, 0.07f));
    }
}
