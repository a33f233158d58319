/*
 * Renders a tune by writing a MIDI file, running fluidsynth on it and reading the raw samples
 * back. Play makes the full recording and checks its stereo image and its balance over time. It
 * then has CheckMelody render the tune twice more, in two groups of players, so each tune costs
 * three runs of the synthesiser. A failed check throws, and no recording is returned.
 */
using System.Runtime.InteropServices;

namespace Tumbrix.Forge.Audio;

/// <summary>Records a tune with the instruments of the sound font, and checks how the recording sounds.</summary>
static class Orchestra
{
    const double MostUnitsBetweenHalves = 4;

    static string SoundFont => Environment.GetEnvironmentVariable("SOUNDFONT") ?? "/usr/share/sounds/sf2/FluidR3_GM.sf2";

    public static Recording Play(Tune tune)
    {
        var take = Perform(tune, tune.Notes());
        if (take.Agreement < 0)
            throw new InvalidDataException($"Left and right of {tune.Name} oppose each other ({take.Agreement:F2}).");
        // The pattern matches any pair and only names the two values. The halves can drift apart
        // because the second has another lead and adds Sparkle.
        if (take.Halves is var (first, second) && Math.Abs(first - second) > MostUnitsBetweenHalves)
            throw new InvalidDataException($"The halves of {tune.Name} differ by {first - second:F1} LU.");
        CheckMelody(tune);
        return take;
    }

    /// <summary>Records the melody and the accompaniment separately, and checks that the melody is loud enough.</summary>
    static void CheckMelody(Tune tune)
    {
        // The first half is led by Lead and the second by SecondLead, so comparing the halves
        // separately tests each instrument by itself.
        var players = tune.Notes().ToLookup(note => note.Seat is Seat.Lead or Seat.SecondLead);
        var melody = Perform(tune, players[true]).Halves;
        var others = Perform(tune, players[false]).Halves;
        double first = melody.First - others.First;
        double second = melody.Second - others.Second;
        if (first < 0 || second < 0)
            throw new InvalidDataException($"The melody of {tune.Name} lies under its players: {first:F1} and {second:F1} LU.");
    }

    static Recording Perform(Tune tune, IEnumerable<MidiNote> notes)
    {
        // Without a sound font, the synthesiser would play silence and report success.
        if (!File.Exists(SoundFont))
            throw new FileNotFoundException("Install fluid-soundfont-gm or set SOUNDFONT.", SoundFont);

        var folder = Directory.CreateTempSubdirectory("forge");
        try
        {
            string score = Path.Combine(folder.FullName, "score.mid");
            string take = Path.Combine(folder.FullName, "take.raw");
            File.WriteAllBytes(score, MidiFile.Of(tune, notes));
            OutsideTool.Run(
                "fluidsynth",
                ["-q", "-n", "-i", "-r", $"{Recording.Rate}", "-T", "raw", "-O", "float", "-F", take, SoundFont, score]
            );
            // The file has no header: it is interleaved stereo floats, as the arguments above
            // request.
            var samples = MemoryMarshal.Cast<byte, float>(File.ReadAllBytes(take)).ToArray();
            // Keeps the second pass: 32 bars at tempo 120 last 64 seconds, so seconds 64 to 128
            // remain.
            return new Recording(samples, 2).Looped(tune.Seconds, 2 * tune.Seconds);
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }
}
