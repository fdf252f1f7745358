using static Sounds.Noise;
using static Sounds.Sound;
using static Sounds.Struck;
using static Sounds.Tone;

namespace Sounds;

/// <summary>
/// What things on the board are made of and what they do. A tap leaves a thing standing, a break ends it. Each sounds together with a
/// match, so what tells the material lies above the notes of the matches.
/// </summary>
static class ObstacleSounds
{
    public static IEnumerable<Effect> All =>
    [
        new("wood_tap", Level.Hit, () => (Wood("F4") + Wood("C4") * 0.5f).InRoom(0.1f)),
        new("wood_break", Level.Hit, () => (Glide(270, 120, 0.2f) * 0.7f + Scatter(7, 0.2f, i => Wood(260 + 90 * (i * 3 % 7)))
            + Burst(1000, 4200, 0.001f, 0.09f) * 0.5f).InRoom(0.12f)),
        // A chest: thick boards under iron bands
        new("iron_tap", Level.Hit, () => (Wood("F3") * 0.7f + Bell("F5").Damped(0.35f) * 0.6f + Bell("C6").Damped(0.2f) * 0.4f).InRoom(0.1f)),
        new("iron_break", Level.Hit, () => (Glide(170, 75, 0.2f) * 0.7f + Scatter(5, 0.18f, i => Wood(210 + 70 * (i * 3 % 5)))
            + Scatter(5, 0.3f, i => Bell(700 + 160 * (i * 2 % 5)).Damped(0.25f)).At(0.04f) * 0.8f + Burst(800, 6000, 0.001f, 0.07f) * 0.4f).InRoom(0.12f)),
        // A barrel: staves around nothing
        new("barrel_tap", Level.Hit, () => (Glide("C4", "F3", 0.22f) + Wood("C4") * 0.7f + Wood("F5").Damped(0.1f) * 0.4f).InRoom(0.25f, 0.3f)),
        new("barrel_break", Level.Hit, () => (Glide(240, 95, 0.26f) + Scatter(6, 0.3f, i => Wood(330 + 60 * (i * 5 % 6))).At(0.03f) * 0.8f
            + Burst(700, 3000, 0.001f, 0.08f) * 0.4f).InRoom(0.2f, 0.4f)),
        // A basket: dry twigs
        new("basket_tap", Level.Hit, () => Scatter(5, 0.09f, i => Burst(900 + 150 * i, 3600, 0.001f, 0.03f)) + Wood("F4").Damped(0.08f) * 0.5f),
        new("basket_break", Level.Hit, () => Scatter(16, 0.32f, i => Burst(700 + 130 * (i * 5 % 8), 6000, 0.001f, 0.035f)) + Wood("C4").Damped(0.1f) * 0.5f
            + Glide(190, 95, 0.12f) * 0.4f),
        new("clay_tap", Level.Hit, () => (Clay("C4") + Clay("F4") * 0.3f).InRoom(0.1f)),
        new("clay_break", Level.Hit, () => (Glide(160, 75, 0.2f) * 0.6f + Scatter(8, 0.28f, i => Clay(300 + 110 * (i * 5 % 8)))
            + Crumbs(6, 0.25f, 1100, 4200) * 0.45f).InRoom(0.12f)),
        new("ice_crack", Level.Hit, () => Scatter(4, 0.07f, i => Glass(1150 + 240 * (i * 3 % 4)).Damped(0.12f))
            + Burst(700, 6000, 0.001f, 0.07f) * 0.5f + Clay("C4").Damped(0.07f) * 0.5f),
        new("ice_break", Level.Hit, () => (Scatter(9, 0.25f, i => Glass(900 + 190 * (i * 4 % 9)).Damped(0.25f))
            + Burst(400, 6000, 0.001f, 0.16f) * 0.5f + Glide(200, 100, 0.12f) * 0.6f).InRoom(0.12f)),
        new("glass_tap", Level.Hit, () => Glass("F6").Damped(0.5f) + Clay("C5") * 0.25f),
        new("glass_break", Level.Hit, () => (Scatter(10, 0.35f, i => Glass(1000 + 170 * (i * 7 % 10)).Damped(0.4f))
            + Burst(500, 6000, 0.001f, 0.12f) * 0.4f + Clay("F4") * 0.4f).InRoom(0.15f)),
        new("tin_tap", Level.Hit, () => (Bell("F4").Damped(0.12f) + Clay("C4") * 0.5f).InRoom(0.08f)),
        new("tin_open", Level.Hit, () => (Scatter(7, 0.22f, i => Bell(380 + 70 * (i * 5 % 7)).Damped(0.1f)) + Sweep(600, 2600, 0.2f, 0.3f) * 0.5f
            + Clay("F3") * 0.5f).InRoom(0.1f)),
        new("cookie_crack", Level.Hit, () => Crumbs(5, 0.1f, 350, 2400) + Wood("A3").Damped(0.1f) * 0.6f),
        new("cookie_break", Level.Hit, () => Crumbs(14, 0.3f, 300, 2600) + Wood("F3").Damped(0.12f) * 0.7f + Glide(180, 90, 0.12f) * 0.5f),
        new("grass", Level.Plain, () => Scatter(7, 0.22f, i => Burst(900, 4800, 0.012f, 0.07f)) + Marimba("C4").Damped(0.2f) * 0.3f),
        new("leaf", Level.Plain, () => Scatter(4, 0.18f, i => Burst(500 + 100 * i, 4500, 0.015f, 0.09f)) + Kalimba("G4").Damped(0.4f) * 0.5f),
        new("chain", Level.Plain, () => Scatter(6, 0.2f, i => Bell(620 + 130 * (i * 4 % 6)).Damped(0.1f)) + Wood("F3") * 0.6f),
        new("paper", Level.Soft, () => Scatter(6, 0.2f, i => Burst(500, 4500 + 100 * i, 0.006f, 0.05f)) + Wood("C4") * 0.2f),
        new("bag_open", Level.Hit, () => Crumbs(5, 0.15f, 400, 2200) * 0.5f + Run(0.07f, Kalimba("F5"), Kalimba("C6")).Damped(0.6f).At(0.06f)),

        // Bees at home
        new("hive", Level.Soft, () => Run(0.02f, Enumerable.Range(0, 14).Select(i => Glide(225 + 6 * (i * 3 % 5), 205, 0.019f) * (1 - Math.Abs(i - 5) * 0.09f)))
            + Wood("F3") * 0.7f + Burst(600, 3500, 0.002f, 0.1f) * 0.4f),

        new("squish", Level.Plain, () => Glide(130, 260, 0.12f) + Burst(120, 900, 0.02f, 0.12f) * 0.6f + Glide(240, 120, 0.14f).At(0.07f) * 0.7f),
        new("creep", Level.Soft, () => Scatter(4, 0.35f, i => Glide(110 + 25 * i, 210 + 40 * i, 0.16f)) + Burst(400, 3000, 0.1f, 0.3f) * 0.6f),
        new("water", Level.Plain, () => Scatter(6, 0.3f, i => Glide(600 + 130 * (i * 5 % 6), 1300 + 240 * (i * 5 % 6), 0.07f))
            + Burst(400, 4000, 0.03f, 0.3f) * 0.4f),
        new("bubble", Level.Soft, () => Glide(420, 900, 0.11f) + Glide(560, 1150, 0.08f).At(0.08f) * 0.5f),
        new("pop", Level.Soft, () => Glide(700, 260, 0.07f) + Burst(500, 2500, 0.001f, 0.03f) * 0.4f),
        new("fizz", Level.Soft, () => Scatter(24, 0.5f, i => Glide(600 + 50 * (i * 7 % 12), 1000 + 90 * (i * 7 % 12), 0.03f)) * 0.6f + Burst(1200, 6000, 0.04f, 0.5f) * 0.4f),
        // Paint: it slaps down and drips.
        new("dye", Level.Hit, () => Burst(300, 5000, 0.002f, 0.2f) + Glide(200, 420, 0.14f) * 0.5f
            + Scatter(7, 0.32f, i => Glide(700 + 170 * (i * 5 % 7), 1400 + 260 * (i * 5 % 7), 0.08f)).At(0.03f) * 0.8f),

        new("click", Level.Soft, () => Run(0.05f, Wood("C5"), Wood("F4"))),
        new("flap", Level.Plain, () => Burst(150, 1600, 0.001f, 0.06f) * 0.7f + Wood("D4") + Wood("G3").At(0.05f) * 0.7f),
        new("ratchet", Level.Plain, () => Run(0.055f, Enumerable.Range(0, 6).Select(i => Wood(i % 2 == 0 ? "A5" : "G5") * (1 - 0.1f * i)))),
        new("belt", Level.Soft, () => Run(0.075f, Enumerable.Range(0, 5).Select(i => Wood("C4").Below(2500))) + Burst(70, 350, 0.1f, 0.6f) * 0.4f),
        new("train", Level.Plain, () => Run(0.14f, Puff(1), Puff(0.7f), Puff(0.8f), Puff(0.5f)) + Flute("C5", 0.3f) * 0.18f + Flute("A4", 0.3f) * 0.18f),
        new("load", Level.Soft, () => Wood("F3") + Marimba("A4").Damped(0.3f) * 0.7f),
        new("wind", Level.Soft, () => Sweep(350, 1300, 1.1f, 0.3f) + Sweep(2400, 1200, 0.9f).At(0.2f) * 0.8f),
        new("charge", Level.Plain, () => Glide(110, 220, 0.3f) * 0.5f + Run(0.06f, Marimba("F4"), Marimba("A4"), Marimba("C5")).Damped(0.7f)),
        new("launch", Level.Plain, () => Glide(170, 75, 0.2f) * 0.8f + Sweep(350, 1600, 0.35f, 0.25f) * 0.8f + Kalimba("C5").Damped(0.5f) * 0.3f),
        new("peep", Level.Plain, () => Flute("C6", 0.05f) + Flute("F6", 0.09f).At(0.1f) + Burst(2500, 7000, 0.02f, 0.4f) * 0.15f),
        new("peep_away", Level.Plain, () => Flute("D6", 0.05f) + Flute("G5", 0.08f).At(0.09f) + Wood("C4").At(0.16f) * 0.4f + Burst(2000, 6000, 0.02f, 0.4f) * 0.15f),
        new("record", Level.Soft, () => Scatter(5, 0.4f, _ => Burst(1000, 5000, 0.001f, 0.02f)) * 0.4f
            + Run(0.11f, Pluck("F4"), Pluck("A4"), Pluck("C5"), Pluck("A4")).Damped(1.2f)),
        new("gem", Level.Reward, () => (Run(0.07f, Glass("F5"), Glass("A5"), Glass("C6")).Damped(0.9f) + Kalimba("F5") * 0.5f).InRoom(0.2f)),
        new("bell", Level.Plain, () => Bell("C6").Damped(0.9f) + Clay("C5") * 0.15f),
        new("nut", Level.Hit, () => Wood("D5") + Clay("D6").Damped(0.1f) * 0.6f + Wood("A4").At(0.07f) * 0.4f),
    ];

    static Sound Puff(float strength) => (Burst(180, 1300, 0.02f, 0.13f) + Glide(120, 80, 0.1f) * 0.6f) * strength;
}
