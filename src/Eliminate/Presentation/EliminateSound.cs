using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>
/// Plays the board's sounds and music from the table <c>assets/Audios/sounds.csv</c>. Which one sounds when is decided elsewhere: at a
/// match in <c>EliminateManager.Sounds.cs</c>. Some kinds have one for each life or variant.
/// </summary>
public sealed partial class EliminateSound : Component, IUpdate
{
    /// <summary>So many sounds may begin within so many seconds at their full volume. Of landings only one may: a long fall is a soft patter.</summary>
    private const double Few = 3, OneLanding = 1, Moment = 0.3;

    /// <summary>Obstacles are up to 2 dB louder than the rest. For so many seconds the match beside one is only so loud.</summary>
    private const double ObstacleWeight = 1.5, ObstacleTime = 0.2;
    private const float BesideObstacle = 0.5f;

    private readonly Dictionary<EliminateSoundType, List<OneSound>> sounds = [];
    private readonly List<(string Clip, float Volume)> backgrounds = [];
    private int backgroundIndex = -1;
    private AudioSource? currentBackgroundAudioSource;
    private double soundCurrentTime;
    private double crowd;
    private double crowdTime;
    private double obstacleTime;

    /// <summary>The match that has begun in this step, as long as it has its full volume.</summary>
    private AudioSource? match;

    /// <summary>At the start of each level: the next piece of music in turn, silent until it is asked for.</summary>
    public void InitialSound()
    {
        if (sounds.Count == 0) ReadTable();
        soundCurrentTime = crowd = crowdTime = 0;
        obstacleTime = double.NegativeInfinity;
        foreach (var variants in sounds.Values)
            foreach (var sound in variants) sound.ResetTime();
        if (backgrounds.Count == 0) return;
        backgroundIndex = (backgroundIndex + 1) % backgrounds.Count;
        var (clip, volume) = backgrounds[backgroundIndex];
        currentBackgroundAudioSource = new SceneObject("background", Object).Add(new AudioSource { Clip = clip, Volume = volume, Loop = true, Music = true });
    }

    private void ReadTable()
    {
        foreach (var row in SoundTable.Read(Scene.Assets))
        {
            string name = row.Name.Split('/')[0];
            if (name == SoundTable.Forms) continue;
            if (!Enum.TryParse<EliminateSoundType>(name, out var type)) Log.Error($"No sound of the board is called {name}.");
            else if (type == EliminateSoundType.Background) backgrounds.Add((row.Clip, row.Volume));
            else if (sounds.TryGetValue(type, out var variants)) variants.Add(new OneSound(this, row));
            else sounds[type] = [new OneSound(this, row)];
        }
    }

    private bool IsBesideObstacle => soundCurrentTime - obstacleTime < ObstacleTime;

    void IUpdate.Update()
    {
        soundCurrentTime += Scene.Clock.StepTime;
        match = null;
    }

    /// <summary>
    /// Matches and landings come with nearly everything: beside an obstacle one speaks for both, and softly, or nobody would make out what was hit.
    /// </summary>
    /// <param name="timeControl">Without it the sound also plays right after the last one, and beside anything.</param>
    public void PlaySound(EliminateSoundType soundType, Vector3 position, bool timeControl, int index)
    {
        if (!sounds.TryGetValue(soundType, out var variants) || index < 0 || index >= variants.Count) return;
        bool isLanding = soundType == EliminateSoundType.FallFinish && timeControl;
        if (isLanding && IsBesideObstacle) return;
        bool isObstacle = IsOfObstacle(soundType);
        if (isObstacle) obstacleTime = soundCurrentTime;
        if (!timeControl) variants[index].ResetTime();
        var source = variants[index].PlaySound(soundCurrentTime, position, isObstacle ? ObstacleWeight : 1, isLanding ? OneLanding : Few);
        if (IsMatch(soundType)) match = source ?? match;
        if (match is null || !IsBesideObstacle) return;
        match.Volume *= BesideObstacle;
        match = null;
    }

    /// <summary>The sound of a hit item, by the index of its life.</summary>
    public void PlaySound(EliminateItemType itemType, Vector3 position, bool timeControl, int lifeCount)
    {
        var (sound, variant) = Obstacles.Of(itemType).Sound(lifeCount);
        PlaySound(sound, position, timeControl, variant);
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

    private static bool IsMatch(EliminateSoundType type) => type is EliminateSoundType.Eliminate or (>= EliminateSoundType.Combo and <= EliminateSoundType.Combo5);

    /// <summary>Whatever it does, and however it is hit. New sounds go to the end of the list: most will be an obstacle's.</summary>
    private static bool IsOfObstacle(EliminateSoundType type) =>
        type is >= EliminateSoundType.ObstacleFive123 and not (>= EliminateSoundType.Combo and <= EliminateSoundType.PraiseSuper);

    /// <summary>The volume for one more. What begins together adds up: in a great salvo each has its share, or it would be deafening.</summary>
    private float TakeShare(double weight, double few)
    {
        crowd = crowd * Math.Exp((crowdTime - soundCurrentTime) / Moment) + weight;
        crowdTime = soundCurrentTime;
        return (float)Math.Min(1, Math.Sqrt(few / crowd));
    }

    /// <summary>One sound with the sources that play it: never too soon after itself, never too often at once.</summary>
    private sealed class OneSound(EliminateSound bank, SoundTable.Row row)
    {
        private const double timeControlThreshold = 0.1;
        private const int MostAtOnce = 11;

        private readonly List<AudioSource> soundList = [];
        private readonly PitchRun pitches = new(row.Semitones);
        private double lastTime = -100;

        public void ResetTime() => lastTime = -100;

        /// <returns>Null when it has played too lately or too often.</returns>
        public AudioSource? PlaySound(double currentTime, Vector3 position, double weight, double few)
        {
            if (currentTime - lastTime < timeControlThreshold) return null;
            lastTime = currentTime; // also when too many play already
            var source = soundList.FindLast(source => !source.IsPlaying);
            if (source is null)
            {
                if (soundList.Count >= MostAtOnce) return null;
                source = new SceneObject(row.File, bank.Object).Add(new AudioSource { Clip = row.Clip });
                soundList.Add(source);
            }
            source.Object.Position = position;
            source.Volume = row.Volume * bank.TakeShare(weight, few);
            source.Pitch = pitches.Next(currentTime);
            source.Play();
            return source;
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
