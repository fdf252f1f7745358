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
    private readonly Dictionary<string, (SoundTable.Row Row, PitchRun Pitches)> table;
    private bool _SettingMusic = DataMgr.GetObjectData(ProConst.SETTING_MUSIC, true);
    private bool _SettingVoice = DataMgr.GetObjectData(ProConst.SETTING_VOICE, true);

    public SoundMgr()
    {
        holder = Holder.Make("_SoundManager", PutAwaySilent);
        bgAudioSource = holder.Object.Add(new AudioSource { Loop = true, Music = true });
        table = SoundTable.Read(Assets).Where(row => row.Name.StartsWith(SoundTable.Forms, StringComparison.Ordinal))
            .ToDictionary(row => row.File, row => (row, new PitchRun(row.Semitones)));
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
        holder.StartRoutine(PlayMusic(clip));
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
        if (!pd) bgAudioSource.Stop();
        else if (bgAudioSource.Clip is { } clip) holder.StartRoutine(PlayMusic(clip));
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

    /// <summary>Reading a piece of music takes longer than a picture may.</summary>
    private IEnumerator<Wait> PlayMusic(string clip)
    {
        var request = Assets.LoadInBackground<AudioClip>(clip);
        while (!request.Done) yield return Wait.Step;
        if (_SettingMusic && bgAudioSource.Clip == clip) bgAudioSource.Play();
    }

    private IEnumerator<Wait> PlayEffect(string name, float delay)
    {
        yield return Wait.Seconds(delay);
        if (!_SettingVoice || Find(name) is not { } clip) yield break;
        if (ObjectPoolMgr.GetInstance().TakeTemplate(ProConst.SOUND, holder.Object, Vector3.One)?.Get<AudioSource>() is not { } source) yield break;
        source.Clip = clip;
        (source.Volume, source.Pitch) = table.TryGetValue(name, out var known) ? (known.Row.Volume, known.Pitches.Next(source.Scene.Clock.Elapsed)) : (1, 1);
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
}
