namespace Sounds;

/// <summary>One sound effect: its file's name, how loud it stands among the others, and its recipe.</summary>
sealed record Effect(string Name, Level Level, Func<Sound> Make);

/// <summary>
/// Groups of sounds that are equally loud. What happens many times a second must be felt more than heard;
/// only specials may cover the music.
/// </summary>
enum Level { Hush, Soft, Plain, Hit, Reward, Strong }

static class Levels
{
    /// <summary>Loudness of the loudest fifth of a second, in LUFS.</summary>
    public static float Target(this Level level) => level switch
    {
        Level.Hush => -26,
        Level.Soft => -22,
        Level.Plain => -20,
        Level.Hit => -18, // beside the match or the special that does it
        Level.Reward => -18,
        _ => -17.5f,
    };
}
