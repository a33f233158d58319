using Tumbrix.Autoplay;

namespace Tumbrix.Game.Tests.Sounds;

/// <summary>Plays up to twenty seconds of the current level, and mixes the sounds as the sound card does.</summary>
sealed class HeardFight
{
    const int Rate = 44100;
    const float Seconds = 20;

    /// <summary>The sound card plays a mono clip at this volume in each ear, and stereo unchanged.</summary>
    const float MonoGain = 0.594f;

    static readonly double[] thirdsOfOctaves = [.. Enumerable.Range(0, 18).Select(third => 200 * Math.Pow(2, third / 3.0))];

    readonly Dictionary<Voice, (double From, double To)> heard = [];
    readonly Dictionary<string, float[]> clips = [];
    readonly float[] mix = new float[(int)(Seconds * Rate)];

    public HeardFight(TestGame game)
    {
        var pilot = new Pilot(Skill.Middling);
        double start = Time.RealNow;
        game.Driver.Pilot = () =>
        {
            double now = Time.RealNow - start;
            foreach (var voice in Sound.Voices)
                heard[voice] = (heard.TryGetValue(voice, out var known) ? known.From : now, now);
            return pilot.Steer();
        };
        game.Driver.Autoplay(() => Time.RealNow >= start + Seconds || game.State != GameState.Playing);
        foreach (var voice in heard.Keys)
            Add(voice, 1);
    }

    /// <summary>
    /// Returns the share of a clip's playbacks that can be heard. A playback counts as heard if, in at least one frequency band, it has
    /// more than twice the power of all other sounds.
    /// </summary>
    public double ShareHeard(string clip) => heard.Keys.Where(voice => voice.Clip == clip).Average(hit => IsHeard(hit) ? 1 : 0);

    bool IsHeard(Voice hit)
    {
        float[] own = Samples(hit);
        Add(hit, -1);
        float[] rest = [.. mix.Skip(StartOf(hit)).Take(own.Length)];
        Add(hit, 1);
        return thirdsOfOctaves.Any(pitch => Power(own, pitch) > 2 * Power(rest, pitch));
    }

    void Add(Voice voice, int sign)
    {
        float[] samples = Samples(voice);
        int start = StartOf(voice);
        for (int i = 0; i < samples.Length && start + i < mix.Length; i++)
            mix[start + i] += sign * samples[i];
    }

    int StartOf(Voice voice) => (int)(heard[voice].From * Rate);

    float[] Samples(Voice voice)
    {
        if (!clips.TryGetValue(voice.Clip, out var clip))
            clips[voice.Clip] = clip = LeftEar(new SoundClip(voice.Clip));
        var (from, to) = heard[voice];
        float[] samples = new float[voice.IsLooping ? (int)((to - from) * Rate) : (int)(clip.Length / voice.Pitch)];
        for (int i = 0; i < samples.Length; i++)
            samples[i] = voice.Volume * clip[(int)(i * voice.Pitch) % clip.Length];
        return samples;
    }

    static float[] LeftEar(SoundClip clip)
    {
        byte[] pcm = clip.Decode();
        float gain = (clip.Channels == 1 ? MonoGain : 1) / short.MaxValue;
        int frame = 2 * clip.Channels;
        return [.. Enumerable.Range(0, pcm.Length / frame).Select(i => gain * BitConverter.ToInt16(pcm, i * frame))];
    }

    /// <summary>
    /// The power of the samples around a pitch. The filter is a third of an octave wide, and is applied twice to keep the bass out.
    /// </summary>
    static double Power(float[] samples, double pitch)
    {
        const double sharpness = 4.32;
        double angle = Math.Tau * pitch / Rate;
        double width = Math.Sin(angle) / (2 * sharpness);
        double[] wave = [.. samples];
        for (int pass = 0; pass < 2; pass++)
        {
            double[] input = [0, 0, .. wave];
            double last = 0;
            double before = 0;
            for (int i = 0; i < wave.Length; i++)
            {
                wave[i] = (width * (input[i + 2] - input[i]) + 2 * Math.Cos(angle) * last - (1 - width) * before) / (1 + width);
                before = last;
                last = wave[i];
            }
        }
        return wave.Sum(sample => sample * sample);
    }
}
