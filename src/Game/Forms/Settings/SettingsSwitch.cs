using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>A row of the settings that is on or off.</summary>
public sealed class SettingsSwitch : BaseItem
{
    private const float KnobPlace = 46.6f, KnobTime = 0.12f;

    public SceneObject button = null!;

    /// <summary>Shown while it is on, and while it is off.</summary>
    public SceneObject on = null!;
    public SceneObject off = null!;
    public SceneObject knob = null!;
    public Image ground = null!;

    public void Show(bool isOn, bool glides = true)
    {
        on.SetActive(isOn);
        off.SetActive(!isOn);
        ground.Sprite = ResourcesMgr.GetInstance().LoadResource<Sprite>(isOn ? "Texture/Setting/QVT_sz_an3" : "Texture/Setting/QVT_sz_an2");
        knob.KillTweens();
        knob.LocalMoveXTo(isOn ? KnobPlace : -KnobPlace, glides ? KnobTime : 0);
    }
}
