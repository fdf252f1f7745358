using Engine;
using MatchGame;
using UIFramework;

/// <summary>The main screen's page for teams. There are none yet: it is the house of the creatures who cheer for the player, and answer a tap.</summary>
public sealed class TeamUIForm : BaseItem
{
    private static readonly string[] voices = ["cub_giggle", "cub_coo", "cub_laugh"];

    public int _MainUIID;

    /// <summary>Those who live there.</summary>
    public SceneObject[] _Creatures = [];

    protected override void OnCreate()
    {
        for (int i = 0; i < _Creatures.Length; i++)
        {
            float ground = _Creatures[i].LocalPosition.Y;
            string voice = voices[i % voices.Length];
            RigisterButtonObjectEvent(_Creatures[i], creature => Answer(creature, ground, voice));
        }
    }

    private static void Answer(SceneObject creature, float ground, string voice)
    {
        SoundMgr.GetInstance().PlayAudioEffect(voice);
        creature.KillTweens();
        creature.Hop(ground);
        creature.GetAll<ParticleSystem>()[0].Play();
    }
}
