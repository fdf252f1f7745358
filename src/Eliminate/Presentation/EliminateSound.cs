using System.Globalization;
using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>
/// The board's sounds and music. Which file a sound plays stands in Audios/sounds.csv; some kinds have one for each life or variant.
/// </summary>
public sealed partial class EliminateSound : Component, IUpdate
{
    private const string Table = "Audios/sounds";

    private readonly Dictionary<EliminateSoundType, List<OneSound>> sounds = [];
    private readonly List<(string Clip, float Volume)> backgrounds = [];
    private int backgroundIndex = -1;
    private AudioSource? currentBackgroundAudioSource;
    private double soundCurrentTime;

    /// <summary>At the start of each level: the next piece of music in turn, silent until it is asked for.</summary>
    public void InitialSound()
    {
        if (sounds.Count == 0) ReadTable();
        soundCurrentTime = 0;
        foreach (var variants in sounds.Values)
            foreach (var sound in variants) sound.ResetTime();
        if (backgrounds.Count == 0) return;
        backgroundIndex = (backgroundIndex + 1) % backgrounds.Count;
        var (clip, volume) = backgrounds[backgroundIndex];
        currentBackgroundAudioSource = new SceneObject("background", Object).Add(new AudioSource { Clip = clip, Volume = volume, Loop = true, Music = true });
    }

    private void ReadTable()
    {
        foreach (string line in (Scene.Assets.Load<string>(Table) ?? "").Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Skip(1))
        {
            string[] cells = line.Split(',');
            string name = cells[0].Split('/')[0];
            if (cells.Length < 3 || !Enum.TryParse<EliminateSoundType>(name, out var type)
                || !float.TryParse(cells[2], NumberStyles.Float, CultureInfo.InvariantCulture, out float volume))
            {
                Log.Error($"{Table}: '{line}' names no sound.");
                continue;
            }
            string clip = $"Audios/{cells[1]}";
            if (type == EliminateSoundType.Background) backgrounds.Add((clip, volume));
            else if (sounds.TryGetValue(type, out var variants)) variants.Add(new OneSound(Object, clip, volume));
            else sounds[type] = [new OneSound(Object, clip, volume)];
        }
    }

    void IUpdate.Update() => soundCurrentTime += Scene.Clock.StepTime;

    /// <summary>Without <paramref name="timeControl"/> it also plays right after the last one.</summary>
    public void PlaySound(EliminateSoundType soundType, Vector3 position, bool timeControl, int index)
    {
        if (!sounds.TryGetValue(soundType, out var variants) || index < 0 || index >= variants.Count) return;
        if (!timeControl) variants[index].ResetTime();
        variants[index].PlaySound(soundCurrentTime, position);
    }

    /// <summary>The sound of a hit item, by the index of its life.</summary>
    public void PlaySound(EliminateItemType itemType, Vector3 position, bool timeControl, int lifeCount)
    {
        var (sound, index) = Obstacles.Of(itemType).Sound(lifeCount);
        if (sound != EliminateSoundType.None) PlaySound(sound, position, timeControl, index);
    }

    public void StopSound(EliminateSoundType soundType, int index)
    {
        if (sounds.TryGetValue(soundType, out var variants) && index < variants.Count) variants[index].StopSound();
    }

    public void PlayBackground()
    {
        if (currentBackgroundAudioSource is { IsPlaying: false } music) music.Play();
    }

    public void MuteBackground() => currentBackgroundAudioSource?.Stop();

    public void ClearBackground()
    {
        currentBackgroundAudioSource?.Object.Destroy();
        currentBackgroundAudioSource = null;
    }

    public void Clear()
    {
        foreach (var variants in sounds.Values)
            foreach (var sound in variants) sound.Clear();
    }

    /// <summary>One sound with the sources that play it: never too soon after itself, never too often at once.</summary>
    private sealed class OneSound(SceneObject instanceHook, string clip, float volume)
    {
        private const double timeControlThreshold = 0.1;
        private const int MostAtOnce = 11;

        private readonly List<AudioSource> soundList = [];
        private double lastTime = -100;

        public void ResetTime() => lastTime = -100;

        public void PlaySound(double currentTime, Vector3 position)
        {
            if (currentTime - lastTime < timeControlThreshold) return;
            lastTime = currentTime; // also when too many play already
            var source = soundList.FindLast(source => !source.IsPlaying);
            if (source is null)
            {
                if (soundList.Count >= MostAtOnce) return;
                source = new SceneObject(clip, instanceHook).Add(new AudioSource { Clip = clip, Volume = volume });
                soundList.Add(source);
            }
            source.Object.Position = position;
            source.Play();
        }

        public void StopSound()
        {
            foreach (var source in soundList) source.Stop();
        }

        public void Clear()
        {
            foreach (var source in soundList) source.Object.Destroy();
            soundList.Clear();
        }
    }
}
