using Engine;

namespace EliminateModule;

/// <summary>Plays groups of a skeleton's clips, one after the other or at random, with pauses between them.</summary>
public sealed class EliminateRandomSkeleton : Component, IUpdate
{
    // Set by the template.
    public bool random;
    public bool loop;
    public RandomSkeletonClipGroup[] groups = [];

    /// <summary>Those that will come again.</summary>
    private readonly List<RandomSkeletonClipGroup> groupList = [];

    private int groupIndex;
    private float time;
    private bool stopPlay = true;

    protected override void OnStart()
    {
        groupList.AddRange(groups);
        stopPlay = groups.Length == 0;
        if (!stopPlay) PlayGroup();
    }

    void IUpdate.Update()
    {
        if (stopPlay || (time -= Scene.Clock.StepTime) >= 0) return;
        if (random) groupIndex = Scene.ShowRandom.Below(groupList.Count);
        else if (++groupIndex >= groupList.Count)
        {
            groupIndex = 0;
            stopPlay = !loop;
        }
        stopPlay |= groupList.Count == 0;
        if (!stopPlay) PlayGroup();
    }

    public void PlayGroup()
    {
        var group = groupList[groupIndex];
        time = Scene.ShowRandom.Between(group.timeGap.X, group.timeGap.Y);
        if (Get<Skeleton>() is { } skeleton)
        {
            // Each clip has a track of its own and starts when the one before it ends.
            float start = 0;
            for (int i = 0; i < group.clips.Length; i++)
            {
                if (i == 0) skeleton.Set(0, group.clips[0], false);
                else skeleton.Queue(i, group.clips[i], false, start);
                start += skeleton.Data?.Clips.FirstOrDefault(clip => clip.Name == group.clips[i]).Length ?? 0;
            }
            if (group.defaultClip.Length > 0) skeleton.Queue(group.clips.Length, group.defaultClip, true, start);
            time += start;
        }
        if (group.infinite || --group.playTimes > 0) return;
        groupList.RemoveAt(groupIndex--); // the next one moves into its place
    }
}
