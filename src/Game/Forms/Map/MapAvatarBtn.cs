using System.Numerics;
using UIFramework;

namespace MatchGame;

/// <summary>The player's mark on the map. It leads back to the level where it stands, or into it.</summary>
public sealed class MapAvatarBtn : BaseItem
{
    private const float Drift = 20, DriftTime = 1;

    private SequenceAnimation? sequenceAnimation;

    /// <summary>A tap brings the current level into view.</summary>
    public override void Init() => RigisterButtonObjectEvent(Object, static _ =>
    {
        SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        SendMessage(ProConst.MESSAGE_MAP_RETURN_CYRRENT_LEVEL);
    });

    /// <summary>A tap opens the door to the current level.</summary>
    public void OpenLevel() => RigisterButtonObjectEvent(Object, static _ =>
    {
        if (MapLevels.AllDone) SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        else MapLevels.Choose(MapLevels.Current);
    });

    /// <summary>Floats up and down about the place where it is now.</summary>
    public void DriftAnimation()
    {
        KliiDriftAnimation();
        var low = Object.LocalPosition;
        var high = low + new Vector3(0, Drift, 0);
        sequenceAnimation = new SequenceAnimation();
        Glide(low, high);
        Glide(high, low);
        sequenceAnimation.Loop();

        // Slower at both ends: it floats, it doesn't bounce.
        void Glide(Vector3 from, Vector3 to)
        {
            foreach (var (way, time) in (ReadOnlySpan<(float, float)>)[(0.06f, 0.15f), (0.2f, 0.15f), (0.8f, 0.4f), (0.94f, 0.15f), (1, 0.15f)])
                sequenceAnimation!.Append(ToolsAnimation.DOLocalMove(Object, Vector3.Lerp(from, to, way), time * DriftTime));
        }
    }

    public void KliiDriftAnimation() => sequenceAnimation?.Kill();
}
