using Engine;

namespace MatchGame;

/// <summary>What the player has reached, kept in the preferences.</summary>
public sealed class LevelProgress(PreferencesFile preferences)
{
    public const int MaxStars = 3;

    /// <summary>The lowest level that was never won.</summary>
    public int Next => preferences.GetInt("level.next", 1);

    /// <summary>The most ever won at that level.</summary>
    public int Stars(int level) => preferences.GetInt($"level.{level}.stars");

    public int Wins(int level) => preferences.GetInt($"level.{level}.wins");

    public bool SoundOn => preferences.GetInt("sound", 1) != 0;

    public bool MusicOn => preferences.GetInt("music", 1) != 0;

    public void Win(int level, int stars)
    {
        preferences.Set($"level.{level}.stars", Math.Max(stars, Stars(level)));
        preferences.Set($"level.{level}.wins", Wins(level) + 1);
        preferences.Set("level.next", Math.Max(Next, level + 1));
        preferences.Flush();
    }

    public void Switch(bool sound, bool music)
    {
        preferences.Set("sound", sound ? 1 : 0);
        preferences.Set("music", music ? 1 : 0);
        preferences.Flush();
    }
}
