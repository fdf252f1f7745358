using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>A box of the season pass bursts open, and what was in it rises out.</summary>
public sealed class PassCheckOpenedBox : PassCheckMoment
{
    public Skeleton _Box = null!;

    /// <summary>Where things come out.</summary>
    public SceneObject _Things = null!;

    /// <param name="skin">The colours of the box.</param>
    public void Open(string skin)
    {
        Come();
        _Box.Skin = skin;
        _Box.Initialize();
        _Box.Set(0, "burst", loop: false);
        SoundMgr.GetInstance().PlayAudioEffect("chest_open");
    }

    public void Close() => Leave(() => Object.SetActive(false));
}
