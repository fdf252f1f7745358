using System.Numerics;

namespace EliminateModule;

/// <summary>Sounds and music of the level; the sound of a match among them. <c>assets/Audios/sounds.csv</c> names each sound's file.</summary>
public sealed partial class EliminateManager
{
    /// <summary>Each step of a cascade sounds higher than the one before.</summary>
    private void PlayComboSound() => PlaySound(comboCount switch
    {
        0 => EliminateSoundType.Eliminate,
        1 => EliminateSoundType.Combo,
        2 => EliminateSoundType.Combo1,
        3 => EliminateSoundType.Combo2,
        4 => EliminateSoundType.Combo3,
        5 => EliminateSoundType.Combo4,
        _ => EliminateSoundType.Combo5,
    }, default);

    /// <summary>A dull thud for what can't be done, whatever else sounds.</summary>
    internal void PlayRefusal(EliminateGrid cell) => PlaySound(EliminateSoundType.FallFinish, cell.Object.Position, timeControl: false);

    public void PlaySound(EliminateSoundType soundType, Vector3 position, bool timeControl = true, int index = 0)
    {
        if (!muteSound) sounds?.PlaySound(soundType, position, timeControl, index);
    }

    public void PlaySound(EliminateItemType itemType, Vector3 position, bool timeControl, int lifeCount)
    {
        if (!muteSound) sounds?.PlaySound(itemType, position, timeControl, lifeCount);
    }

    public void StopSound(EliminateSoundType soundType) => sounds?.StopSound(soundType, 0);

    public void SetMusicAndSound(bool shouldPlaySound, bool shouldPlayMusic)
    {
        (muteSound, muteMusic) = (!shouldPlaySound, !shouldPlayMusic);
        gamingUI?.SetMusicAndSoundState();
        if (sounds is null) return;
        if (muteSound || !isShowing) sounds.Clear();
        if (!muteMusic && isShowing) PlayBackgroundMuslc();
        else MuteBackgroundMusic();
    }

    /// <summary>It ends with the win, whatever is switched on and off afterwards.</summary>
    public void PlayBackgroundMuslc()
    {
        if (!muteMusic && !isWin) sounds?.PlayBackground();
    }

    public void MuteBackgroundMusic() => sounds?.MuteBackground();

    public bool IsMusicMuted() => muteMusic;

    public bool IsSoundMuted() => muteSound;

    public void NotifyMusicAndSoundChanged() => OnMusicAndSoundChanged?.Invoke(!muteSound, !muteMusic);
}
