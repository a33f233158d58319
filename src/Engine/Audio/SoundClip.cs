using System.IO;
using NVorbis;

namespace Tumbrix.Engine.Audio;

/// <summary>One file of <c>content/Sounds</c>, or a short beep in place of one that can't be read.</summary>
sealed class SoundClip
{
    const float LongestUnstreamed = 6;
    const float BeepSeconds = 0.15f;
    const int BeepRate = 22050;

    readonly string path;
    byte[]? file;
    byte[]? decoded;

    public SoundClip(string name)
        : this(PathOf(name), Content.ReadBytes(PathOf(name)))
    {
        try
        {
            Measure();
        }
        catch (Exception exception)
        {
            GiveUp(exception);
        }
    }

    SoundClip(string path, byte[]? file)
    {
        this.path = path;
        this.file = file;
    }

    public float Length { get; private set; } = BeepSeconds;
    public int Rate { get; private set; } = BeepRate;
    public int Channels { get; private set; } = 1;
    public bool IsBeep => file is null;
    public bool IsStreamed => Length > LongestUnstreamed;

    /// <summary>The reader of a streamed loop that was stopped. The clip's next voice continues with this reader.</summary>
    public VorbisReader? Interrupted { get; set; }

    /// <summary>
    /// Reads the clip and decodes it unless it is streamed. Safe on any thread. Returns null after any fault, without logging it.
    /// </summary>
    public static SoundClip? TryPrepare(string name)
    {
        try
        {
            SoundClip clip = new(PathOf(name), File.ReadAllBytes(Content.FullPath(PathOf(name))));
            clip.Measure();
            clip.decoded = clip.IsStreamed ? null : clip.ReadAll();
            return clip;
        }
        catch (Exception)
        {
            return null;
        }
    }

    public VorbisReader? OpenReader() => file is null ? null : new VorbisReader(new MemoryStream(file));

    /// <summary>The whole clip as 16-bit samples.</summary>
    public byte[] Decode()
    {
        try
        {
            if ((decoded ?? ReadAll()) is { } pcm)
                return pcm;
        }
        catch (Exception exception)
        {
            GiveUp(exception);
        }
        float[] beep = new float[(int)(Length * Rate)];
        for (int i = 0; i < beep.Length; i++)
            beep[i] = 0.3f * MathF.Sin(MathF.Tau * 880 * i / Rate) * MathF.Sin(MathF.PI * i / beep.Length);
        return ToPcm(beep, new byte[2 * beep.Length]);
    }

    /// <summary>Replaces a damaged clip with a beep. The decoder throws many types of exceptions, so callers catch all of them.</summary>
    public void GiveUp(Exception exception)
    {
        Log.ErrorOnce($"content/{path} is damaged: {exception.Message}");
        file = null;
        Length = BeepSeconds;
        Rate = BeepRate;
        Channels = 1;
    }

    public static byte[] ToPcm(ReadOnlySpan<float> samples, byte[] into)
    {
        for (int i = 0; i < samples.Length; i++)
            BitConverter.TryWriteBytes(into.AsSpan(2 * i), (short)(Math.Clamp(samples[i], -1, 1) * short.MaxValue));
        return into;
    }

    static string PathOf(string name) => $"Sounds/{name}.ogg";

    void Measure()
    {
        using var reader = OpenReader();
        if (reader is null)
            return;
        if (reader.TotalSamples <= 0 || reader.Channels > 2 || reader.SampleRate is < 8000 or > 48000)
            throw new InvalidDataException("It must hold mono or stereo sound at 8 to 48 kHz.");
        Length = (float)reader.TotalTime.TotalSeconds;
        Rate = reader.SampleRate;
        Channels = reader.Channels;
    }

    byte[]? ReadAll()
    {
        using var reader = OpenReader();
        if (reader is null)
            return null;
        float[] samples = new float[reader.TotalSamples * Channels];
        int count = reader.ReadSamples(samples, 0, samples.Length);
        return count > 0 ? ToPcm(samples.AsSpan(0, count), new byte[2 * count]) : throw new InvalidDataException("It is empty.");
    }
}
