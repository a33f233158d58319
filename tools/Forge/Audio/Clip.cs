namespace Tumbrix.Forge.Audio;

/// <summary>
/// One sound file. The loudness is in decibels: about -30 for sounds that are heard many times a second, and up to -15 for
/// great moments.
/// </summary>
sealed record Clip(string Name, double Loudness, Func<Recording> Record)
{
    public static IEnumerable<Clip> All() =>
        [
            .. BallSounds.All(),
            .. BridgeSounds.All(),
            .. ModeSounds.All(),
            .. WeaponSounds.All(),
            .. PerkSounds.All(),
            .. RewardSounds.All(),
            .. ChestSounds.All(),
            .. ContestSounds.All(),
            .. InterfaceSounds.All(),
            .. ItemSheetSounds.All(),
            .. MapSounds.All(),
            .. Tunes.All(),
        ];

    public static Clip Effect(string name, double loudness, double seconds, Func<Synth, Synth> voices) =>
        new(name, loudness, () => voices(new Synth(seconds)).Recording.Faded());

    /// <summary>An effect that repeats: the voices play for 3 seconds, of which the last two are kept.</summary>
    public static Clip Loop(string name, double loudness, Func<Synth, Synth> voices) =>
        new(name, loudness, () => voices(new Synth(3)).Recording.Looped(1, 3));

    /// <summary>Writes the sound file, and returns a line with its measurements.</summary>
    public string Write(string folder)
    {
        var recording = Record().Levelled(Loudness);
        recording.Save(Path.Combine(folder, Name + ".ogg"));
        string stereo =
            recording.Channels == 1
                ? ""
                : $"  halves {recording.Halves.First:F1} {recording.Halves.Second:F1} LUFS  agreement {recording.Agreement:F2}";
        return $"{Name, -24}{recording.Seconds, 6:F2} s  loudness {recording.Loudness:F1} (wanted {Loudness})  peak {recording.Peak:F2}{stereo}";
    }
}
