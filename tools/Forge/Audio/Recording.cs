using System.Runtime.InteropServices;

namespace Tumbrix.Forge.Audio;

/// <summary>A finished sound. The samples of its channels are interleaved.</summary>
sealed record Recording(float[] Samples, int Channels)
{
    public const int Rate = 44100;
    const float HighestPeak = .89f;

    // The two filters of ITU-R BS.1770 for this sample rate: b0, b1, b2, a1, a2.
    static readonly double[] earShelf = [1.53084123, -2.65098, 1.16907908, -1.66365511, 0.71259543];
    static readonly double[] earHighPass = [1, -2, 1, -1.98916967, 0.98919904];

    public double Seconds => (double)Samples.Length / Channels / Rate;

    public float Peak => Samples.Max(Math.Abs);

    /// <summary>The loudest tenth of a second, in decibels relative to full scale, without the bass that small speakers drop.</summary>
    public double Loudness
    {
        get
        {
            int window = Rate / 10;
            var powers = Powers();
            double energy = 0;
            double loudest = 0;
            for (int i = 0; i < powers.Length; i++)
            {
                energy += powers[i] - (i >= window ? powers[i - window] : 0);
                loudest = Math.Max(loudest, energy);
            }
            return Decibels(loudest / window);
        }
    }

    /// <summary>The average loudness of the first and of the second half, in LUFS.</summary>
    public (double First, double Second) Halves
    {
        get
        {
            var heard = Filtered(Filtered(Samples, earShelf), earHighPass);
            double Lufs(float[] part) => Decibels(Channels * part.Average(sample => (double)sample * sample)) - 0.691;
            return (Lufs(heard[..(heard.Length / 2)]), Lufs(heard[(heard.Length / 2)..]));
        }
    }

    /// <summary>The correlation of left and right in the worst two seconds. At -1, they cancel out on a single speaker.</summary>
    public double Agreement => Channels == 1 ? 1 : Samples.Chunk(2 * Rate * Channels).Where(part => part.Length > Rate).Min(Correlation);

    /// <summary>Returns the recording at this loudness, or as loud as is possible without clipping.</summary>
    public Recording Levelled(double loudness)
    {
        float gain = Math.Min((float)Math.Pow(10, (loudness - Loudness) / 20), HighestPeak / Peak);
        return this with { Samples = Array.ConvertAll(Samples, sample => sample * gain) };
    }

    /// <summary>Fades the recording in and out within milliseconds, to prevent clicks.</summary>
    public Recording Faded() =>
        this with
        {
            Samples = [.. Samples.Select((sample, i) => sample * Math.Min(1, Math.Min(i / 40f, (Samples.Length - 1 - i) / 441f)))],
        };

    /// <summary>The part between two times, with its end blended so that it loops without a seam.</summary>
    public Recording Looped(double from, double to)
    {
        int start = (int)Math.Round(from * Rate) * Channels;
        int blend = Rate / 25 * Channels;
        var loop = Samples[start..((int)Math.Round(to * Rate) * Channels)];
        for (int i = 0; i < blend; i++)
        {
            int end = loop.Length - blend + i;
            loop[end] = float.Lerp(loop[end], Samples[start - blend + i], (i + 1f) / blend);
        }
        return this with { Samples = loop };
    }

    public void Save(string file)
    {
        var pcm = Array.ConvertAll(Samples, sample => (short)MathF.Round(sample * short.MaxValue));
        string quality = Channels == 1 ? "7" : "2";
        string[] arguments =
        [
            "--quiet",
            "--raw",
            $"--raw-chan={Channels}",
            $"--raw-rate={Rate}",
            "--serial=1",
            "-q",
            quality,
            "-o",
            file,
            "-",
        ];
        OutsideTool.Run("oggenc", arguments, MemoryMarshal.AsBytes(pcm.AsSpan()));
    }

    static double Decibels(double power) => 10 * Math.Log10(power);

    static double Correlation(float[] stereo)
    {
        double Sum(Func<double, double, double> term) =>
            Enumerable.Range(0, stereo.Length / 2).Sum(i => term(stereo[2 * i], stereo[2 * i + 1]));
        return Sum((left, right) => left * right) / Math.Sqrt(Sum((left, _) => left * left) * Sum((_, right) => right * right));
    }

    float[] Filtered(float[] input, double[] k)
    {
        var output = new float[input.Length];
        for (int i = 2 * Channels; i < input.Length; i++)
        {
            int last = i - Channels;
            int before = last - Channels;
            output[i] = (float)(k[0] * input[i] + k[1] * input[last] + k[2] * input[before] - k[3] * output[last] - k[4] * output[before]);
        }
        return output;
    }

    /// <summary>The power at each moment, without the bass. Each channel counts by itself: a mix could be silent.</summary>
    double[] Powers()
    {
        var powers = new double[Samples.Length / Channels];
        var bass = new double[Channels];
        for (int i = 0; i < Samples.Length; i++)
        {
            ref double low = ref bass[i % Channels];
            low += (Samples[i] - low) * Math.Tau * 150 / Rate;
            powers[i / Channels] += (Samples[i] - low) * (Samples[i] - low) / Channels;
        }
        return powers;
    }
}
