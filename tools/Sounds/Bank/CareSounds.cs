using static Sounds.Noise;
using static Sounds.Sound;
using static Sounds.Tone;

namespace Sounds;

/// <summary>The voice of the bear cub in the care mini game: clay flutes, not a human child.</summary>
static class CareSounds
{
    public static IEnumerable<Effect> All =>
    [
        new("cub_laugh", Level.Plain, () => Run(0.13f, Ha("C5"), Ha("F5"), Ha("D5"), Ha("G5"), Ha("F5"))),
        new("cub_giggle", Level.Soft, () => Run(0.1f, Ha("F5"), Ha("E5"), Ha("F5"), Ha("E5"))),
        new("cub_coo", Level.Soft, () => Flute("D5", 0.1f) + Flute("G5", 0.25f).At(0.12f)),
        new("cub_sob", Level.Soft, () => Run(0.34f, Glide(560, 420, 0.3f), Glide(520, 380, 0.3f), Glide(470, 330, 0.45f))),
        new("cub_cry", Level.Soft, () => Run(0.6f, Flute("A4", 0.4f) + Glide(660, 480, 0.5f) * 0.5f, Flute("G4", 0.4f) + Glide(600, 420, 0.5f) * 0.5f)),
        new("cub_clap", Level.Soft, () => Run(0.19f, Enumerable.Range(0, 9).Select(_ => Burst(400, 2200, 0.001f, 0.06f)))),
    ];

    static Sound Ha(Pitch note) => Flute(note, 0.05f) + Burst(600, 2400, 0.004f, 0.04f) * 0.2f;
}
