using System.Numerics;
using EliminateModule;
using Engine;

namespace MatchGame;

/// <summary>The path through the wood, with a stone for every level. The player drags it up and down.</summary>
public sealed class LevelMap : Component
{
    // The path winds once in the height of the picture; the stones stand where it has room for them.
    private const float Winding = 1280, Reach = 180, FirstStone = 373, StoneDistance = 160;

    private readonly List<LevelStone> stones = [];
    private int next;
    private int visited;

    public ScrollArea scroll = null!;
    public SceneObject stoneTemplate = null!;
    public SceneObject stoneRoot = null!;

    /// <summary>What marks the next level, behind its stone and before it.</summary>
    public SceneObject[] markers = [];
    public Button playButton = null!;

    /// <summary>The player chose an open level.</summary>
    public event Action<int>? Chosen;

    public void Build(int levelCount)
    {
        for (int level = 1; level <= levelCount; level++)
        {
            int chosen = level;
            var stone = stoneTemplate.Copy(stoneRoot, $"level {level}");
            stone.LocalPosition = Place(level);
            stone.Get<Button>()!.Clicked += () => Choose(chosen);
            stones.Add(stone.Get<LevelStone>()!);
        }
        scroll.Content!.SetHeight(Place(levelCount).Y + 400);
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
        foreach (var marker in markers)
        {
            marker.KillTweens();
            marker.SetActive(next <= stones.Count);
            marker.LocalPosition = Place(before);
            if (next != before) marker.LocalMoveTo(Place(next), 0.6f).Ease(Ease.InOutCubic).Delay(0.3f);
        }
        LookAt(next == before && visited > 0 ? visited : next);
    }

    /// <summary>Brings the level to the middle of the screen, as far as the map reaches.</summary>
    private void LookAt(int level)
    {
        var content = scroll.Content!;
        float lowest = Canvas.Size.Y - content.Height;
        float y = Math.Clamp(Canvas.Size.Y / 2 - Place(Math.Clamp(level, 1, stones.Count)).Y, lowest, 0);
        scroll.StopMoving();
        content.AnchoredPosition = new Vector2(0, y);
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
