namespace Tumbrix.Forge.Audio;

/// <summary>
/// A tune in 4/4 time, written as text: a chord for each bar, and the melody in eighths. A dot holds the previous note, and a dash is
/// a rest. The second half is played by another instrument, over broken chords.
/// </summary>
sealed record Tune(string Name, int Tempo, Band Band, Groove Groove, string Harmony, string Melody)
{
    const int Eighth = MidiFile.TicksPerBeat / 2;
    const int Bar = 8 * Eighth;

    /// <summary>The usual loudness of a tune, in decibels.</summary>
    const double Usual = -25;

    /// <summary>A tune that is loud most of the time needs a lower value, because tunes are levelled by their loudest moment.</summary>
    public double Loudness { get; init; } = Usual;

    public int Ticks => Chords.Length * Bar;

    public double Seconds => (double)Ticks / MidiFile.TicksPerBeat * 60 / Tempo;

    string[] Chords => Harmony.Split(' ');

    public IEnumerable<MidiNote> Notes() => [.. Leads(), .. Enumerable.Range(0, Chords.Length).SelectMany(Backing)];

    static int Pitch(string name, int octave) => (octave + 1) * 12 + "C D EF G A B".IndexOf(name[0]) + (name.Contains('#') ? 1 : 0);

    static IEnumerable<int> Hits(string pattern) => Enumerable.Range(0, 8).Where(eighth => pattern[eighth] != '.');

    static int Held(IEnumerable<bool> isDot) => (1 + isDot.TakeWhile(dot => dot).Count()) * Eighth - 30;

    IEnumerable<MidiNote> Leads()
    {
        string[] steps = Melody.Split([' ', '|', '\n', '\r'], StringSplitOptions.RemoveEmptyEntries);
        if (steps.Length != Chords.Length * 8)
            throw new FormatException($"{Name} has {steps.Length} eighths for {Chords.Length} bars.");

        for (int i = 0; i < steps.Length; i++)
        {
            if (steps[i] is "." or "-")
                continue;
            var seat = i < steps.Length / 2 ? Seat.Lead : Seat.SecondLead;
            int length = Held(steps.Skip(i + 1).Take(5).Select(step => step == "."));
            yield return new(i * Eighth, seat, Pitch(steps[i], steps[i][^1] - '0'), length, i % 8 == 0 ? 98 : 84 + i * 7 % 9);
        }
    }

    IEnumerable<MidiNote> Backing(int bar)
    {
        string chord = Chords[bar];
        int root = Pitch(chord, 3);
        int[] triad = [root, root + (chord.EndsWith('m') ? 3 : 4), root + 7];
        int At(int eighth) => bar * Bar + eighth * Eighth;

        foreach (int i in Hits(Groove.Bass))
            yield return new(
                At(i),
                Seat.Bass,
                root - 12 + (Groove.Bass[i] == '5' ? 7 : 0),
                Held(Groove.Bass.Skip(i + 1).Select(c => c == '.')),
                i % 4 == 0 ? 100 : 86
            );

        foreach (var (i, pitch) in Hits(Groove.Chords).SelectMany(i => triad.Select(pitch => (i, pitch))))
            yield return new(At(i), Seat.Chords, pitch < 55 ? pitch + 12 : pitch, Groove.ChordEighths * Eighth - 40, 60);

        for (int i = 0; i < 8 && bar >= Chords.Length / 2; i++)
            yield return new(At(i), Seat.Sparkle, triad[i % 4 == 3 ? 1 : i % 4] + 24, Eighth, 46);

        foreach (var (drum, pattern, strength) in Groove.Drums)
        {
            foreach (int i in Hits(pattern))
                yield return new(At(i), Seat.Drums, drum, 60, strength - i % 2 * 8);
        }

        for (int i = 0; i < 4 && bar % 8 == 7; i++)
            yield return new(At(6) + i * Eighth / 2, Seat.Drums, Groove.Fill, 60, 48 + i * 8);
    }
}

/// <summary>General MIDI instruments, counted from 0.</summary>
sealed record Band(int Lead, int SecondLead, int Chords, int Bass, int Sparkle)
{
    /// <summary>MIDI volumes, for instruments that would be too loud or too soft among the others.</summary>
    public (byte Lead, byte SecondLead, byte Bass) Volumes { get; init; } = (100, 100, 100);
}

/// <summary>The rhythm of one bar, with a character for each eighth. In the bass, 5 plays the fifth. Drums are General MIDI keys.</summary>
sealed record Groove(string Bass, string Chords, int ChordEighths, int Fill, params (int Drum, string Pattern, int Strength)[] Drums);
