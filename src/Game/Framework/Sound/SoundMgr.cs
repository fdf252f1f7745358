using System.Numerics;
using Engine;
using MatchGame;

namespace UIFramework;

/// <summary>The music and the sounds around the board, by the names of their files in assets/Audios, and the player's switches for both.</summary>
public sealed class SoundMgr
{
    private readonly Holder holder;
    private int asked;
    private readonly AudioSource bgAudioSource;
    private readonly List<AudioSource> audioSourceEffect = [];
    private readonly Dictionary<string, Effect> effects;
    private bool _SettingMusic = DataMgr.GetObjectData(ProConst.SETTING_MUSIC, true);
    private bool _SettingVoice = DataMgr.GetObjectData(ProConst.SETTING_VOICE, true);

    public SoundMgr()
    {
        holder = Holder.Make("_SoundManager", PutAwaySilent);
        bgAudioSource = holder.Object.Add(new AudioSource { Loop = true, Music = true });
        effects = SoundTable.Read(Assets).Where(row => row.Name.StartsWith(SoundTable.Forms, StringComparison.Ordinal))
            .ToDictionary(row => row.File, row => new Effect(row));
        ObjectPoolMgr.GetInstance().Registered(ProConst.SOUND, "UITemplates/Item/Sound");
    }

    public static SoundMgr GetInstance() => Scene.Current.Singleton<SoundMgr>();

    private static Assets Assets => Scene.Current.Assets;

    /// <summary>Does it, and plays this sound unless that has asked for one of its own: nothing that a player does stays without an answer.</summary>
    public static void Answer(string sound, Action action)
    {
        int before = GetInstance().asked;
        action();
        if (GetInstance().asked == before) GetInstance().PlayAudioEffect(sound);
    }

    public bool GetMusic() => _SettingMusic;

    public bool GetVoice() => _SettingVoice;

    /// <summary>With music switched off it waits for the switch.</summary>
    public void PlayBGAudio(string audioName)
    {
        if (Find(audioName) is not { } clip) return;
        bgAudioSource.Stop();
        bgAudioSource.Clip = clip;
        if (_SettingMusic) bgAudioSource.Play();
    }

    public void StopSound()
    {
        bgAudioSource.Stop();
        bgAudioSource.Clip = null;
    }

    /// <summary>Plays a sound some times, one <paramref name="everyTimceTime"/> seconds after the other.</summary>
    public void PlayAudioEffect(string audioEffectName, float delyTime = 0, int timce = 1, float everyTimceTime = 0.1f)
    {
        asked++;
        for (int i = 0; i < timce; i++) holder.StartRoutine(PlayEffect(audioEffectName, delyTime + i * everyTimceTime));
    }

    public void SetMusic(bool pd)
    {
        _SettingMusic = pd;
        DataMgr.SaveObjectData(ProConst.SETTING_MUSIC, pd);
        if (pd) bgAudioSource.Play();
        else bgAudioSource.Stop();
        MessageCenter.SendMessage(ProConst.MESSAGE_UPDATE_MUSIC);
    }

    public void SetSound(bool pd)
    {
        _SettingVoice = pd;
        DataMgr.SaveObjectData(ProConst.SETTING_VOICE, pd);
        if (!pd)
        {
            foreach (var source in audioSourceEffect) source.Stop();
            PutAwaySilent();
        }
        MessageCenter.SendMessage(ProConst.MESSAGE_UPDATE_SOUND);
    }

    private static string? Find(string name)
    {
        string key = $"Audios/{name}";
        return Assets.Has<AudioClip>(key) ? key : null;
    }

    private IEnumerator<Wait> PlayEffect(string name, float delay)
    {
        yield return Wait.Seconds(delay);
        if (!effects.TryGetValue(name, out var effect)) effects[name] = effect = new Effect(null);
        float turn = effect.TakeTurn(holder.Scene.Clock.Elapsed);
        if (turn < 0) yield break;
        if (turn > 0) yield return Wait.Seconds(turn);
        if (!_SettingVoice || Find(name) is not { } clip) yield break;
        if (ObjectPoolMgr.GetInstance().TakeTemplate(ProConst.SOUND, holder.Object, Vector3.One)?.Get<AudioSource>() is not { } source) yield break;
        source.Clip = clip;
        (source.Volume, source.Pitch) = (effect.TakeVolume(holder.Scene.Clock.Elapsed, Assets.Load<AudioClip>(clip)!.Length), effect.Pitches.Next(holder.Scene.Clock.Elapsed));
        source.Play();
        audioSourceEffect.Add(source);
    }

    private void PutAwaySilent()
    {
        for (int i = audioSourceEffect.Count - 1; i >= 0; i--)
        {
            if (audioSourceEffect[i].IsPlaying) continue;
            ObjectPoolMgr.GetInstance().SaveTemplate(ProConst.SOUND, audioSourceEffect[i].Object);
            audioSourceEffect.RemoveAt(i);
        }
    }

    /// <param name="row">Null for one that stands in no table.</param>
    private sealed class Effect(SoundTable.Row? row)
    {
        /// <summary>Ten coins that land together are counted, not thrown down in a heap.</summary>
        private const float Gap = 0.07f;

        /// <summary>A sound of more than a second that comes again while it plays is only so loud: a pack of seven presents isn't seven times as loud as one.</summary>
        private const float Long = 1, OnTop = 0.35f;

        private double free = double.NegativeInfinity;
        private double over = double.NegativeInfinity;

        public PitchRun Pitches { get; } = new(row?.Semitones ?? []);

        private bool Counts => row is { Semitones.Length: > 0 };

        public float TakeVolume(double now, float length)
        {
            float volume = row?.Volume ?? 1;
            if (!Counts || length < Long) return volume;
            if (now < over) return volume * OnTop;
            over = now + length;
            return volume;
        }

        /// <summary>The seconds until it may begin. Below 0 it is playing already: two of the same at once are one, but louder.</summary>
        public float TakeTurn(double now)
        {
            if (!Counts && free == now) return -1;
            double start = Counts ? Math.Max(now, free) : now;
            free = Counts ? start + Gap : now;
            return (float)(start - now);
        }
    }
}
