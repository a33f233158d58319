/*
 * Holds the tunes as data and offers them as clips that Orchestra records on demand. Tune turns
 * the text into notes: a melody needs eight entries for each chord in the harmony, or Notes throws
 * when the tune is recorded. Bars and line breaks in a melody are dropped, so the blank line only
 * shows the reader where the second half starts; the change of lead is found by counting. From
 * there on, Sparkle also plays broken chords. Sharps are the only accidentals that Tune reads, so
 * a flat must be written as the sharp below it.
 */
namespace Tumbrix.Forge.Audio;

/// <summary>
/// The music: a loop for the menu, two for the ordinary levels, one each for bosses, snakes, blocks and dragons, and two for the map.
/// </summary>
static class Tunes
{
    /// <summary>
    /// These keys are sent as pitches on the drum channel, where they select a drum instead of a
    /// tone. They serve both the patterns and the fill of a Groove.
    /// </summary>
    const int Kick = 36;
    const int Rim = 37;
    const int Snare = 38;
    const int Clap = 39;
    const int HiHat = 42;
    const int LowTom = 45;
    const int Tambourine = 54;
    const int HighBongo = 60;
    const int Shaker = 70;

    /// <summary>
    /// Celesta, then flute, over guitar and acoustic bass. The bass plays the root at eighth 0, the
    /// fifth at 3 and the root at 4; its dots hold a note, so the first lasts three eighths less 30
    /// ticks, or 690. The chords are short, 200 ticks each. Notes of a chord below 55 move up an
    /// octave, so a C chord sounds as 55, 60 and 64.
    /// </summary>
    static readonly Tune Menu = new(
        "Menu",
        98,
        new Band(Lead: 8, SecondLead: 73, Chords: 24, Bass: 32, Sparkle: 46) { Volumes = (110, 78, 75) },
        new Groove("1..51...", "..x..x.x", 1, HighBongo, (Kick, "x...x...", 62), (Rim, "..x...x.", 52), (Shaker, "xxxxxxxx", 42)),
        "C Am F G C Am Dm G F G Em Am F G C C Am F C G Am F Dm G F G Em Am Dm G C G",
        """
        G5 . . E5 G5 . C6 . | A5 . . E5 C5 . E5 . | F5 . A5 . C6 . A5 F5 | G5 . . . D5 . . .
        G5 . . E5 G5 . C6 . | E6 . D6 C6 A5 . . . | F5 . A5 . D6 . C6 A5 | B5 . . . G5 . . .
        A5 . . C6 A5 . F5 . | B5 . . D6 B5 . G5 . | G5 . B5 . E6 . D6 B5 | C6 . . . A5 . . .
        A5 . C6 . A5 G5 F5 . | D5 . G5 . B5 . D6 . | C6 . . G5 E5 . G5 . | C5 . . . . . D5 E5

        E5 . . . A5 . B5 C6 | C6 . A5 . F5 . . . | G5 . . . E5 . F5 G5 | D5 . . . - . . .
        E5 . . . A5 . B5 C6 | C6 . D6 C6 A5 . . . | F5 . A5 . D6 . C6 A5 | B5 . . . G5 . - .
        A5 . . G5 A5 . C6 . | B5 . . A5 B5 . D6 . | E6 . . D6 B5 . G5 . | A5 . . . C6 . . .
        D6 . C6 . A5 . F5 . | G5 . A5 . B5 . D6 . | C6 . . . G5 . E5 . | D5 . . . - . D5 E5
        """
    );

    /// <summary>
    /// Marimba, then steel drums, both raised to the highest MIDI volume, while the bass is lowered
    /// to 75. The chords fall only between the beats, against the kick on beats one and three and
    /// the clap on two and four. At 120 beats a minute, an eighth lasts a quarter of a second.
    /// </summary>
    static readonly Tune Sunny = new(
        "TXTrack1",
        120,
        new Band(Lead: 12, SecondLead: 114, Chords: 24, Bass: 32, Sparkle: 9) { Volumes = (127, 127, 75) },
        new Groove("1..11.5.", ".x.x.x.x", 1, Snare, (Kick, "x...x...", 92), (Clap, "..x...x.", 72), (Shaker, "xxxxxxxx", 58)),
        "C G Am F C G F G Am Em F C F G C G F G Em Am F G C C F G Em Am Dm F G G",
        """
        G5 . E5 E5 . D5 C5 . | D5 . . E5 D5 . B4 . | C5 . . D5 E5 . A5 . | A5 . G5 . F5 . . .
        G5 . E5 E5 . D5 C5 . | D5 . . E5 D5 . G5 . | A5 . . G5 F5 . E5 . | D5 . . . G5 . . .
        A5 . . B5 C6 . . . | B5 . . A5 G5 . . . | A5 . . G5 F5 . A5 . | G5 . . . E5 . . .
        F5 . F5 G5 A5 . C6 . | B5 . . A5 G5 . B5 . | C6 . . . G5 . E5 . | D5 . . . - . . .

        C6 . A5 C6 . A5 F5 . | B5 . G5 B5 . G5 D5 . | G5 . . A5 B5 . . . | C6 . B5 . A5 . . .
        C6 . A5 C6 . A5 F5 . | B5 . G5 B5 . D6 B5 . | E6 . . D6 C6 . . . | - . . . G5 . A5 B5
        C6 . . . A5 . C6 . | D6 . . . B5 . D6 . | E6 . D6 . B5 . G5 . | A5 . . . - . A5 B5
        D6 . . C6 A5 . F5 . | A5 . . G5 F5 . A5 . | G5 . A5 . B5 . D6 . | G5 . . . - . . .
        """
    );

    /// <summary>
    /// Clarinet, then marimba, over strings. The bass has no dots, so it strikes all eight eighths
    /// for 210 ticks each, with the fifth on the seventh. The single chord is held for eight
    /// eighths less 40 ticks, 1880 of the bar's 1920. E is a major chord here, which is why the
    /// melody has G# over it.
    /// </summary>
    static readonly Tune Chase = new(
        "TXTrack2",
        140,
        new Band(Lead: 71, SecondLead: 12, Chords: 48, Bass: 34, Sparkle: 45) { Volumes = (85, 127, 100) },
        new Groove("11111151", "x.......", 8, Snare, (Kick, "x..xx...", 94), (Snare, "..x...x.", 74), (HiHat, "xxxxxxxx", 58)),
        "Am Am F G Am Am F E Dm Am F C Dm Am E E F G Am Am F G C E F G Am Dm F E Am E",
        """
        A4 . A4 C5 E5 . D5 C5 | A4 . A4 C5 E5 . G5 E5 | F5 . E5 D5 C5 . D5 E5 | D5 . B4 . G4 . B4 D5
        A4 . A4 C5 E5 . D5 C5 | A5 . G5 E5 C5 . E5 G5 | F5 . E5 F5 A5 . F5 C5 | E5 . G#4 . B4 . E5 .
        F5 . . D5 F5 . A5 . | E5 . . C5 E5 . A5 . | F5 . . C5 F5 . A5 . | G5 . E5 . C5 . E5 G5
        F5 . D5 F5 A5 . F5 D5 | E5 . C5 E5 A5 . E5 C5 | B4 . E5 . G#5 . B5 . | G#5 . E5 . B4 . G#4 .

        A5 A5 . G5 A5 . C6 . | B5 B5 . A5 B5 . D6 . | C6 . B5 A5 E5 . . . | - . A5 B5 C6 . B5 A5
        A5 A5 . G5 A5 . C6 . | B5 B5 . A5 B5 . D6 . | E6 . D6 C6 G5 . . . | G#5 . . . B5 . . .
        C6 . . A5 F5 . A5 . | D6 . . B5 G5 . B5 . | E6 . . C6 A5 . C6 . | D6 . C6 . A5 . F5 .
        A5 . G5 F5 C5 . F5 . | E5 . G#5 . B5 . E6 . | C6 . B5 . A5 . . . | G#5 . . . E5 . . .
        """
    );

    /// <summary>
    /// Brass, then distorted guitar, which is turned down to 85. Chords and kick share the pattern
    /// of eighths 0, 3 and 6, so they hit together and the bar divides into three, three and two;
    /// change both patterns to keep that. A# stands for B flat: "Bb" would be read as a plain B, a
    /// semitone too high.
    /// </summary>
    static readonly Tune Showdown = new(
        "BossMusic",
        152,
        new Band(Lead: 61, SecondLead: 30, Chords: 48, Bass: 34, Sparkle: 47) { Volumes = (100, 85, 100) },
        new Groove("11.11.51", "x..x..x.", 1, LowTom, (Kick, "x..x..x.", 100), (Snare, "..x...x.", 80), (HiHat, "xxxxxxxx", 56)),
        "Dm Dm A# A Dm Gm A# A Gm Dm A# F Gm A Dm A Dm C A# A Dm C Gm A A# C Dm Dm Gm A# A A",
        """
        D4 . . D4 F4 . A4 . | G#4 . A4 . F4 . D4 . | D4 . . F4 A#4 . D5 . | C#5 . . A4 E4 . A4 .
        D5 . . D5 F5 . D5 A4 | A#4 . . G4 D5 . A#4 G4 | F4 . A#4 . D5 . F5 . | E5 . C#5 . A4 G4 F4 E4
        G4 . . G4 A#4 . D5 . | D5 . C5 . A4 . F4 . | A#4 . . C5 D5 . F5 . | F5 . E5 . C5 . A4 .
        G4 . A#4 . D5 . G5 . | E5 . . C#5 A4 . C#5 . | D5 . . A4 D5 . . . | C#5 . E5 . A4 . . .

        A5 . . . F5 . D5 . | G5 . . . E5 . C5 . | F5 . . G5 F5 . D5 . | E5 . . . - . E5 F5
        A5 . . . F5 . D5 . | G5 . . . E5 . G5 . | A#5 . A5 . G5 . D5 . | A5 . . . E5 . . .
        D5 F5 . D5 A#5 . A5 F5 | E5 G5 . E5 C6 . A#5 G5 | A5 . . F5 D5 . F5 . | A5 . . . - . . .
        G5 . A5 . A#5 . D6 . | F5 . A#5 . D6 . . . | C#6 . . . A5 . . . | E5 . G5 . E5 . C#5 .
        """
    );

    /// <summary>
    /// Shanai, then sitar, with a kalimba for the broken chords. The colour comes from E major
    /// beside F major, so the melody moves between F and G#. Drum hits on odd eighths are 8 softer
    /// than written: the bongo at 60 plays eighths 1, 4, 5 and 7 at 52, 60, 52 and 52. The same
    /// bongo plays the fill at the end of every eighth bar.
    /// </summary>
    static readonly Tune Charmer = new(
        "SnakeMusic",
        116,
        new Band(Lead: 111, SecondLead: 104, Chords: 24, Bass: 32, Sparkle: 108) { Volumes = (100, 120, 75) },
        new Groove(
            "1..1..5.",
            "..x..x.x",
            1,
            HighBongo,
            (LowTom, "x..x..x.", 76),
            (HighBongo, ".x..xx.x", 60),
            (Tambourine, "..x...x.", 46)
        ),
        "E F E E Am F Dm E Am G F E Am Dm F E E E F E F Dm E E Am F Dm E F Dm E E",
        """
        E4 F4 G#4 . B4 . G#4 F4 | A4 . C5 . A4 G#4 F4 . | E4 F4 G#4 A4 B4 . C5 B4 | G#4 . F4 G#4 E4 . . .
        A4 . C5 . E5 . D5 C5 | C5 . A4 C5 F5 . E5 . | D5 . F5 E5 D5 C5 B4 A4 | G#4 A4 G#4 F4 E4 . . .
        E5 . . D5 C5 . A4 . | B4 . . C5 D5 . B4 . | A4 . C5 . F5 . E5 C5 | E5 . . . B4 . . .
        E5 . D5 . C5 . B4 A4 | F5 . E5 . D5 . A4 . | C5 . A4 . F4 . A4 . | G#4 . F4 G#4 E4 . . .

        B4 . . . G#4 . B4 . | E5 . D5 . B4 . . . | C5 . . A4 F4 . A4 C5 | B4 . . . - . . .
        A4 . C5 . F5 . . . | F5 . E5 D5 A4 . D5 . | E5 . D5 . B4 . G#4 . | E4 . . . - . . .
        A4 A4 . B4 C5 . E5 . | F5 F5 . E5 C5 . A4 . | D5 D5 . E5 F5 . D5 . | E5 . . D5 B4 . . .
        C5 . B4 . A4 . F4 . | A4 . F4 . D4 . F4 . | G#4 . B4 . E5 . D5 B4 | E5 . . . - . . .
        """
    );

    /// <summary>
    /// Clavinet, then celesta, over electric piano, with a music box for the broken chords. The
    /// bass ticks between root and fifth on each eighth, and the chords and the hi-hat answer
    /// between the beats. The hi-hat only hits odd eighths, so its written 60 is always played as
    /// 52.
    /// </summary>
    static readonly Tune Clockwork = new(
        "BlocksMusic",
        132,
        new Band(Lead: 7, SecondLead: 8, Chords: 4, Bass: 33, Sparkle: 10) { Volumes = (120, 127, 75) },
        new Groove("15151515", ".x.x.x.x", 1, Clap, (Kick, "x.x.x.x.", 88), (Clap, "..x...x.", 64), (HiHat, ".x.x.x.x", 60)),
        "Em C D B Em Am C B G D Em C G D C B Em Em C C Am Am B B G D C Em Am C B B",
        """
        E5 . B4 E5 G5 . F#5 E5 | G5 . E5 . C5 . E5 . | F#5 . D5 F#5 A5 . G5 F#5 | F#5 . D#5 . B4 . . .
        B5 . G5 . E5 . B4 . | A5 . E5 . C5 . A4 . | G5 E5 C5 E5 G5 E5 C5 G5 | F#5 . B4 . D#5 . F#5 .
        G5 . D5 G5 B5 . A5 G5 | A5 . F#5 . D5 . F#5 . | E5 . F#5 . G5 . B5 . | G5 . . . E5 . . .
        G5 . D5 G5 B5 . A5 G5 | A5 . F#5 . A5 . D6 . | C6 . B5 . G5 . E5 . | F#5 . . . B4 . . .

        B5 . . G5 E5 . . . | G5 . F#5 . E5 . B4 . | C5 . E5 . G5 . . . | E5 . . . - . . .
        A5 . . E5 C5 . . . | E5 . D5 . C5 . A4 . | B4 . D#5 . F#5 . . . | B5 . . . - . . .
        D6 . . B5 G5 . B5 . | A5 . . F#5 D5 . F#5 . | G5 . . E5 C5 . E5 . | B4 . . . E5 . F#5 .
        E5 . . C5 A5 . G5 . | G5 . E5 . C5 . E5 . | D#5 . F#5 . B5 . A5 . | F#5 . D#5 . B4 . . .
        """
    );

    /// <summary>
    /// French horn, then trumpet, over a choir that holds each chord for nearly the whole bar. No
    /// volumes are given, so both leads and the bass stay at 100. In every eighth bar, the fill
    /// adds four sixteenths of the low tom, rising from 48 to 72, over the two snare hits that
    /// close the bar.
    /// </summary>
    static readonly Tune Wings = new(
        "DragonMusic",
        126,
        new Band(Lead: 60, SecondLead: 56, Chords: 52, Bass: 43, Sparkle: 46),
        new Groove("1.111.5.", "x.......", 8, LowTom, (LowTom, "x.xxx...", 84), (Kick, "x...x...", 90), (Snare, "......xx", 58)),
        "Gm D# A# F Gm Cm D# D D# F Gm A# D# Cm D D Gm F D# D Gm F D# A# Cm Gm D# A# Cm D# D D",
        """
        G4 . . . D5 . . C5 | A#4 . . G4 D#4 . G4 A#4 | D5 . . A#4 F5 . . D5 | C5 . . . A4 . F4 .
        G4 . A#4 . D5 . G5 . | G5 . . D#5 C5 . D#5 . | A#4 . D#5 . G5 . F5 D#5 | D5 . . . F#4 . A4 .
        G4 . . . A#4 . D#5 . | C5 . . A4 F4 . A4 C5 | D5 . . . A#4 . G4 . | F5 . . D5 A#4 . . .
        G5 . . . D#5 . A#4 . | C5 . D#5 . G5 . D#5 . | D5 . . C5 A4 . . . | F#4 . A4 . D5 . . .

        D5 . . D5 G5 . . . | A5 . . G5 F5 . C5 . | G5 . . F5 D#5 . A#4 . | D5 . . . - . . .
        D5 . . D5 G5 . A5 . | C6 . . A#5 A5 . F5 . | G5 . A#5 . G5 . D#5 . | F5 . . . D5 . . .
        D#5 . D5 . C5 . G4 . | D5 . . . A#4 . D5 . | G5 . F5 . D#5 . A#4 . | D5 . . . F5 . . .
        G5 . . F5 D#5 . G5 . | A#5 . . G5 D#5 . G5 . | A5 . . . F#5 . . . | D5 . . . A4 . . .
        """
    );

    /// <summary>
    /// French horn, then flute, over strings and contrabass. Each chord is struck twice a bar and
    /// held for three eighths less 40 ticks, or 680 of the 960 until the next, which leaves a gap
    /// between the steps of the march. The bass plays the root, then the fifth, for half a bar
    /// each.
    /// </summary>
    static readonly Tune March = new(
        "MapMusic_1",
        105,
        new Band(Lead: 60, SecondLead: 73, Chords: 48, Bass: 43, Sparkle: 46),
        new Groove("1...5...", "x...x...", 3, Snare, (Kick, "x...x...", 72), (Snare, "..xx..x.", 48)),
        "C F C G Am F G G C F C Am F G C C Am G F C Am G Dm G F C F C Dm F G G",
        """
        C4 . . G4 G4 . E4 G4 | A4 . . F4 C5 . A4 . | G4 . . E4 C4 . E4 G4 | D4 . . . G4 . . .
        A4 . . B4 C5 . A4 . | F4 . A4 . C5 . A4 . | B4 . . A4 G4 . A4 B4 | D5 . . . G4 . . .
        C5 . . G4 E4 . G4 C5 | C5 . . A4 F4 . A4 C5 | E5 . . D5 C5 . G4 . | A4 . . . E4 . . .
        F4 . A4 . C5 . D5 C5 | B4 . G4 . A4 . B4 . | C5 . . G4 E4 . G4 . | C4 . . . . . G4 .

        A5 . . B5 C6 . A5 . | B5 . . G5 D5 . . . | A5 . G5 . F5 . C5 . | G5 . . . E5 . . .
        A5 . . B5 C6 . E6 . | D6 . . B5 G5 . . . | F5 . A5 . D6 . C6 A5 | B5 . . . - . . .
        C6 . A5 . F5 . A5 C6 | G5 . E5 . C5 . E5 G5 | A5 . . C6 A5 . F5 . | E5 . . . G5 . . .
        A5 . F5 . D5 . F5 A5 | C6 . . A5 F5 . . . | G5 . A5 . B5 . D6 . | G5 . . . - . . .
        """
    )
    {
        // 1.2 dB below the default of -25.
        Loudness = -26.2,
    };

    /// <summary>
    /// Pan flute, then clarinet, over held strings, and the slowest tune: 32 bars at 90 beats a
    /// minute take about 85 seconds. A melody note counts at most five dots after it, so the final
    /// A4 with its seven dots sounds for six eighths less 30 ticks, 1410, and the rest of the bar
    /// is left to the other players.
    /// </summary>
    static readonly Tune Frontier = new(
        "MapMusic_2",
        90,
        new Band(Lead: 75, SecondLead: 71, Chords: 49, Bass: 32, Sparkle: 8) { Volumes = (100, 90, 100) },
        new Groove("1..5..1.", "x.......", 8, LowTom, (LowTom, "x..x....", 66), (Tambourine, "....x...", 44), (Shaker, "..x...xx", 38)),
        "Am G F Em Am G F G C G Dm Am F G Am Am F G Am Em F G C C Dm Am F C Dm Em Am Am",
        """
        A4 . . C5 E5 . A5 . | G5 . . D5 B4 . D5 . | C5 . . F5 A5 . G5 F5 | E5 . . . B4 . . .
        A4 . . C5 E5 . A5 . | B5 . . A5 G5 . D5 . | F5 . A5 . G5 F5 E5 C5 | D5 . . . . . E5 F5
        G5 . . E5 C6 . G5 . | B5 . . G5 D5 . G5 . | A5 . . F5 D5 . F5 A5 | E5 . . . C5 . . .
        C5 . F5 . A5 . G5 F5 | D5 . G5 . B5 . G5 . | A5 . . E5 C5 . B4 . | A4 . . . . . . .

        C5 . . A4 F4 . A4 . | B4 . . D5 G5 . . . | E5 . D5 . C5 . A4 . | B4 . . . - . . .
        C5 . . A4 C5 . F5 . | G5 . F5 . D5 . B4 . | C5 . . D5 E5 . G5 . | E5 . . . - . E5 F5
        A5 . . F5 D5 . . . | E5 . . C5 A4 . . . | F5 . E5 . C5 . A4 . | G4 . C5 . E5 . . .
        F5 . E5 . D5 . A4 . | G5 . E5 . B4 . E5 . | A4 . . C5 E5 . C5 . | A4 . . . . . . .
        """
    )
    {
        // 2 dB below the default, the lowest value among these tunes.
        Loudness = -27,
    };

    /// <summary>
    /// Orchestra.Play sits inside a lambda, so listing the clips records nothing; the synthesiser
    /// runs, and a faulty tune throws, only when a clip calls its function. Clips carry the name
    /// given in the tune, such as TXTrack1, not that of the field. A new tune must be added to this
    /// array to become a clip.
    /// </summary>
    public static IEnumerable<Clip> All() =>
        new[] { Menu, Sunny, Chase, Showdown, Charmer, Clockwork, Wings, March, Frontier }.Select(tune => new Clip(
            tune.Name,
            tune.Loudness,
            () => Orchestra.Play(tune)
        ));
}
