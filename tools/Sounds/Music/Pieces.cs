namespace Sounds;

/// <summary>
/// The game's music. The pieces of the levels have a key, a tempo and tunes each of their own; map, win and loss are in F like the sound
/// effects. In all these keys the notes of the effects are at home. Tunes leave room: in a level the player's matches fill it. Held chords
/// pause in each bar, because a tone that never stops covers the board's small sounds more than anything else. Level pieces begin lightly,
/// grow to one full passage and come down again. That makes about 5 dB, by how many play: each instrument's own loudness stays. The full
/// passage comes after half a minute, since each level begins its piece anew and few last much longer.
/// </summary>
static class Pieces
{
    public static readonly Score[] All = [HomePieces.Dusk(), Workshop.Score(), Rooftops.Score(), Market.Score(), Brook.Score(), HomePieces.Feast(), HomePieces.Embers()];
}
