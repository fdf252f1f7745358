namespace Sounds;

/// <summary>One sound effect: its file's name, how loud it stands among the others, and its recipe.</summary>
sealed record Effect(string Name, Level Level, Func<Sound> Make);

/// <summary>
/// Groups of sounds that are equally loud. What happens many times a second must be felt more than heard;
/// only specials may cover the music.
/// </summary>
enum Level { Hush, Soft, Plain, Reward, Strong }

static class Levels
{
    /// <summary>Loudness of the loudest fifth of a second, in LUFS.</summary>
    public static float Target(this Level level) => level switch
    {
        Level.Hush => -30,
        Level.Soft => -23,
        Level.Plain => -19,
        Level.Reward => -17,
        _ => -14,
    };
}
