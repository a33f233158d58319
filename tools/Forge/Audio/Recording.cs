using System.Runtime.InteropServices;

namespace Tumbrix.Forge.Audio;

/// <summary>Finished samples, their channels interleaved, and the last steps before they are a file.</summary>
sealed record Recording(float[] Samples, int Channels)
{
    public const int Rate = 44100;
    const float HighestPeak = .89f;

    public double Seconds => (double)Samples.Length / Channels / Rate;

    public float Peak => Samples.Max(Math.Abs);

    /// <summary>The loudest tenth of a second in decibels below full scale, not counting the bass that small speakers drop.</summary>
    public double Loudness
    {
        get
        {
            int window = Rate / 10;
            var squares = new double[Samples.Length / Channels];
            double bass = 0,
                energy = 0,
                loudest = 0;
            for (int i = 0; i < squares.Length; i++)
            {
                double sample = (Samples[i * Channels] + Samples[i * Channels + Channels - 1]) / 2;
                bass += (sample - bass) * Math.Tau * 150 / Rate;
                squares[i] = (sample - bass) * (sample - bass);
                energy += squares[i] - (i >= window ? squares[i - window] : 0);
                loudest = Math.Max(loudest, energy);
            }
            return 10 * Math.Log10(loudest / window);
        }
    }

    /// <summary>As loud as asked, or as near to it as is possible without clipping.</summary>
    public Recording Levelled(double loudness)
    {
        float gain = Math.Min((float)Math.Pow(10, (loudness - Loudness) / 20), HighestPeak / Peak);
        return this with { Samples = Array.ConvertAll(Samples, sample => sample * gain) };
    }

    /// <summary>With its first millisecond and its last hundredth of a second faded, against clicks.</summary>
    public Recording Faded() =>
        this with
        {
            Samples = [.. Samples.Select((sample, i) => sample * Math.Min(1, Math.Min(i / 40f, (Samples.Length - 1 - i) / 441f)))],
        };

    /// <summary>The stretch from one time to another, its end blended into what came just before its start so that it repeats without a seam.</summary>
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
}
