using static Sounds.Noise;
using static Sounds.Sound;
using static Sounds.Struck;
using static Sounds.Tone;

namespace Sounds;

/// <summary>Sounds of forms and of the map. The forms name these files, so the names are theirs.</summary>
static class InterfaceSounds
{
    public static IEnumerable<Effect> All =>
    [
        new("UI_Btn", Level.Plain, () => Wood("C5") + Marimba("F4").Damped(0.12f) * 0.7f),
        // Mostly a button has just knocked: the window answers it a moment later, on other notes.
        new("UI_PopUp", Level.Soft, () => Sweep(300, 1000, 0.25f, 0.6f) * 0.35f + Run(0.07f, Marimba("A4"), Marimba("F5")).Damped(0.6f).At(0.1f)),
        new("hop", Level.Soft, () => Glide(260, 520, 0.1f) * 0.6f + Wood("F5").Damped(0.12f).At(0.02f) * 0.5f),
        new("step", Level.Soft, () => Wood("F4") + Clay("C5").Damped(0.08f) * 0.5f),
        // Feet slip, then the lava closes.
        new("sink", Level.Plain, () => Glide(620, 240, 0.45f) * 0.6f + (Burst(90, 700, 0.05f, 0.7f) + Scatter(7, 0.6f, i => Glide(150 + 30 * (i * 3 % 5), 300 + 50 * (i * 3 % 5), 0.09f)) * 0.6f).At(0.4f)),
        new("UI_Coin", Level.Soft, () => Run(0.05f, Bell("C6"), Bell("F6")).Damped(0.4f) + Clay("F5") * 0.2f),
        new("UI_BuyProps", Level.Reward, () => (Rise("F4", "A4", "C5", "F5") + Bell("C6").At(0.28f) * 0.25f).InRoom(0.25f, 0.9f)),
        new("UI_fail", Level.Reward, () => (Run(0.24f, Marimba("C5"), Marimba("A4"), Marimba("G4"), Marimba("D4"))
            + Pluck("D3").Damped(1.3f).At(0.72f) * 0.6f).InRoom(0.25f, 0.9f)),
        new("UI_star1", Level.Reward, () => Star("F5")),
        new("UI_star2", Level.Reward, () => Star("A5")),
        new("UI_star3", Level.Reward, () => Star("C6") + Rise("F5", "A5", "C6", "F6").At(0.1f) * 0.4f),
        new("sound_getlife", Level.Reward, () => (Thump(130, 75, 0.16f) + Thump(120, 70, 0.16f).At(0.17f) * 0.8f
            + Rise("C5", "F5", "A5").At(0.34f)).InRoom(0.25f, 0.8f)),
        new("sound_unlock", Level.Reward, () => (Wood("C4") + Bell("F5").Damped(0.15f).At(0.09f) * 0.4f
            + Rise("C5", "G5", "C6").At(0.18f)).InRoom(0.2f, 0.8f)),
        new("progress_bar_fill", Level.Soft, () => Run(0.07f, Notes("F4", "G4", "A4", "C5", "D5", "F5").Select(note => Marimba(note).Damped(0.25f)))),
        new("booster_appear", Level.Soft, () => Glide(250, 520, 0.12f) * 0.5f + Kalimba("F5").Damped(0.6f).At(0.05f)),
        new("icon_appear", Level.Soft, () => Glide(300, 600, 0.1f) * 0.4f + Marimba("C5").At(0.03f).Damped(0.5f)),
        new("icon_collect", Level.Soft, () => Run(0.06f, Kalimba("C5"), Kalimba("G5")).Damped(0.6f) + Wood("C4") * 0.2f),
        new("CollectElements", Level.Soft, () => Run(0.07f, Marimba("F4"), Marimba("A4"), Marimba("C5")).Damped(0.8f)),
        new("CollectElementsFlyTarget", Level.Soft, () => Marimba("F5").Damped(0.5f) + Clay("F4") * 0.4f),
        new("CollectRewardShow", Level.Reward, () => (Sweep(300, 1100, 0.4f, 0.7f) * 0.25f + Rise("C5", "D5", "G5").At(0.2f)).InRoom(0.2f, 0.8f)),
        new("CollectReward", Level.Reward, () => (Rise("F5", "A5", "C6") + Bell("F5").At(0.2f) * 0.3f + Marimba("F4").At(0.2f)).InRoom(0.25f, 0.9f)),
        new("daily_calender_reward_2", Level.Reward, () => (Rise("A4", "D5", "F5") + Clay("A4") * 0.3f).InRoom(0.2f, 0.7f)),
        new("chest_jump", Level.Plain, () => Run(0.16f, Box(1), Box(0.6f), Box(0.35f))),
        new("chest_open", Level.Reward, () => (Wood("F3") + Wood("C4").At(0.08f) * 0.5f + Rise("F4", "C5", "F5", "A5", "C6").At(0.12f)
            + Sweep(400, 1500, 0.6f) * 0.2f).InRoom(0.3f, 1)),
    ];

    static Sound Rise(params Pitch[] notes) => Arpeggio(0.085f, notes);

    static Pitch[] Notes(params Pitch[] notes) => notes;

    static Sound Star(Pitch note) =>
        (Kalimba(note) + Bell(note.Up(12)) * 0.2f + Marimba(note.Up(-12)) * 0.6f + Clay("F3") * 0.3f).InRoom(0.25f, 0.8f);

    static Sound Box(float strength) => (Wood("C4") + Glide(170, 80, 0.14f) * 0.8f) * strength;
}
