/*
 * Turns a tune's notes into a one-track MIDI file. Of takes events at absolute ticks from
 * Messages, sorts them, and writes each one after its distance from the one before. The numbers of
 * the seats go straight into the status bytes as channels, so reordering Seat would send notes to
 * other instruments.
 */
namespace Tumbrix.Forge.Audio;

/// <summary>The players of a band, numbered by their MIDI channel.</summary>
enum Seat
{
    Lead,
    SecondLead,
    Chords,
    Bass,
    Sparkle,
    Drums = 9,
}

sealed record MidiNote(int Tick, Seat Seat, int Pitch, int Length, int Strength);

/// <summary>
/// Writes a tune's notes twice in a row as a standard MIDI file. Only the second pass is kept in the recording. Its start contains the
/// echoes of the tune's end, so that the music can be repeated without a break.
/// </summary>
static class MidiFile
{
    public const int TicksPerBeat = 480;

    public static byte[] Of(Tune tune, IEnumerable<MidiNote> notes)
    {
        var track = new List<byte>();
        int now = 0;
        // OrderBy is stable, so the tempo and the instruments, which are yielded first at tick 0,
        // stay ahead of the notes at tick 0. Sorting also keeps the delays from being negative.
        foreach (var (tick, message) in Messages(tune, notes).OrderBy(entry => entry.Tick))
        {
            AddDelay(track, tick - now);
            track.AddRange(message);
            now = tick;
        }
        return
        [
            .. "MThd"u8,
            .. BigEndian(6, 4),
            0,
            0,
            0,
            1,
            .. BigEndian(TicksPerBeat, 2),
            .. "MTrk"u8,
            .. BigEndian(track.Count, 4),
            .. track,
        ];
    }

    static IEnumerable<(int Tick, byte[] Message)> Messages(Tune tune, IEnumerable<MidiNote> notes)
    {
        const byte noteOff = 0x80,
            noteOn = 0x90,
            control = 0xB0,
            instrument = 0xC0,
            volume = 7,
            pan = 10;
        var band = tune.Band;
        (Seat, int, byte)[] players =
        [
            (Seat.Lead, band.Lead, 64),
            (Seat.SecondLead, band.SecondLead, 64),
            (Seat.Chords, band.Chords, 42),
            (Seat.Bass, band.Bass, 64),
            (Seat.Sparkle, band.Sparkle, 90),
        ];

        // Microseconds per beat, in three bytes: a tempo of 120 gives 500,000.
        yield return (0, [0xFF, 0x51, 3, .. BigEndian(60_000_000 / tune.Tempo, 3)]);
        foreach (var (seat, program, place) in players)
        {
            yield return (0, [(byte)(instrument | (int)seat), (byte)program]);
            yield return (0, [(byte)(control | (int)seat), pan, place]);
        }
        yield return (0, [control | (int)Seat.Lead, volume, band.Volumes.Lead]);
        yield return (0, [control | (int)Seat.SecondLead, volume, band.Volumes.SecondLead]);
        yield return (0, [control | (int)Seat.Bass, volume, band.Volumes.Bass]);
        foreach (var note in notes.SelectMany(note => new[] { note, note with { Tick = note.Tick + tune.Ticks } }))
        {
            yield return (note.Tick, [(byte)(noteOn | (int)note.Seat), (byte)note.Pitch, (byte)note.Strength]);
            // Ending one tick early releases a note that fills its whole step before the same
            // pitch can be struck again.
            yield return (note.Tick + note.Length - 1, [(byte)(noteOff | (int)note.Seat), (byte)note.Pitch, 0]);
        }
        // The track ends four beats after the second pass, beyond the part that Orchestra keeps.
        yield return (2 * tune.Ticks + 4 * TicksPerBeat, [0xFF, 0x2F, 0]);
    }

    /// <summary>
    /// Writes seven bits per byte, highest first, and skips leading zeros. 480 ticks become 0x83
    /// 0x60: 480 &gt;&gt; 7 is 3, with the high bit set because more follows, and 96 is left.
    /// </summary>
    static void AddDelay(List<byte> track, int ticks)
    {
        for (int shift = 21; shift > 0; shift -= 7)
        {
            if (ticks >> shift > 0)
                track.Add((byte)(0x80 | (ticks >> shift) & 0x7F));
        }
        track.Add((byte)(ticks & 0x7F));
    }

    static IEnumerable<byte> BigEndian(int value, int bytes) => Enumerable.Range(1, bytes).Select(i => (byte)(value >> 8 * (bytes - i)));
}
