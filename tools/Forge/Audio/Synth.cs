namespace Tumbrix.Forge.Audio;

/// <summary>A mono sound under construction. Times are in seconds, pitches in hertz, and notes are MIDI numbers.</summary>
sealed class Synth(double seconds)
{
    const int Rate = Recording.Rate;

    static readonly (double Ratio, double Level)[] BellPartials = [(1, 1), (2, .45), (3.01, .3), (4.1, .16), (5.43, .1)];
    static readonly (double Delay, float Feedback)[] Echoes = [(.0297, .6f), (.0371, .55f), (.0411, .5f), (.0437, .45f)];

    readonly float[] samples = new float[(int)(seconds * Rate)];
    readonly Dice dice = new(1);

    public Recording Recording => new(samples, 1);

    /// <summary>The pitch of a MIDI note. Note 60 is middle C.</summary>
    static double Note(int midi) => 440 * Math.Pow(2, (midi - 69) / 12.0);

    /// <summary>
    /// Adds a gliding tone. A <paramref name="square"/> of 0 makes a sine wave, 1 nearly a square wave. With a higher
    /// <paramref name="decay"/>, the tone fades sooner. With 0, it doesn't fade.
    /// </summary>
    public Synth Tone(
        double at,
        double length,
        double from,
        double to,
        double level,
        double square = 0,
        double attack = .003,
        double decay = 2,
        double vibrato = 0
    )
    {
        double phase = 0;
        return Mix(at, length, time =>
        {
            phase += Glide(from, to, time / length) * (1 + vibrato * Math.Sin(time * Math.Tau * 6)) / Rate;
            double wave = Math.Sin(phase * Math.Tau);
            return level * Envelope(time, length, attack, decay) * (square > 0 ? Math.Tanh(wave * (1 + 6 * square)) : wave);
        });
    }

    /// <summary>Adds noise below a gliding cutoff, for blasts and thuds.</summary>
    public Synth Rumble(double at, double length, double from, double to, double level, double attack = .002, double decay = 2.5)
    {
        var filter = new Resonator(.8);
        return Mix(at, length, time =>
            level * Envelope(time, length, attack, decay) * filter.Pass(dice.Between(-1, 1), Glide(from, to, time / length)).Low
        );
    }

    /// <summary>Adds noise around a gliding pitch, for clicks, wind and sparks.</summary>
    public Synth Hiss(double at, double length, double from, double to, double level, double attack = .002, double decay = 2.5)
    {
        var filter = new Resonator(2);
        return Mix(at, length, time =>
            level * Envelope(time, length, attack, decay) * filter.Pass(dice.Between(-1, 1), Glide(from, to, time / length)).Band
        );
    }

    /// <summary>A struck bell, whose higher partials die sooner.</summary>
    public Synth Bell(double at, double length, int note, double level) => Mix(at, length, time =>
        {
            double wave = BellPartials
                .Select((partial, k) => Sine(Note(note) * partial.Ratio, time) * partial.Level * Math.Exp(-time * (5 + 4 * k) / length))
                .Sum();
            return level * wave * Envelope(time, length, .002, .5);
        });

    /// <summary>A brassy chord.</summary>
    public Synth Horn(double at, double length, double level, params int[] notes) => Mix(at, length, time =>
        {
            double brightness = .35 + .4 * Math.Min(1, time / .05) * (1 - .5 * time / length);
            double bent = time + .00012 * Math.Sin(time * 34);
            double wave = notes.Sum(note => Enumerable.Range(1, 8).Sum(k => Math.Pow(brightness, k - 1) * Sine(Note(note) * k, bent)));
            return level * wave / notes.Length * Envelope(time, length, .015, .7);
        });

    /// <summary>Bells one after another.</summary>
    public Synth Run(double at, double step, double ring, double level, params int[] notes)
    {
        for (int i = 0; i < notes.Length; i++)
            Bell(at + i * step, ring, notes[i], level);
        return this;
    }

    /// <summary>Adds a short voice many times at random moments. The voice is given its start and a random number from 0 to 1.</summary>
    public Synth Scatter(double at, double length, int count, Action<Synth, double, double> voice)
    {
        for (int i = 0; i < count; i++)
            voice(this, at + length * (i + dice.Between(0, 1)) / count, dice.Between(0, 1));
        return this;
    }

    /// <summary>The crackle of fire or of debris coming down.</summary>
    public Synth Crackle(double at, double length, int count, double level) =>
        Scatter(at, length, count, (synth, start, chance) => synth.Hiss(start, .025, 1200 + 3500 * chance, 1500, level * (.4 + chance)));

    /// <summary>Adds short, high bells, for glass, ice and treasure.</summary>
    public Synth Glitter(double at, double length, int count, double level)
    {
        int[] notes = [91, 93, 96, 98, 100, 103];
        return Scatter(at, length, count, (synth, start, chance) => synth.Bell(start, .2, notes[(int)(chance * notes.Length)], level));
    }

    public Synth Drum(double at, double level) => Tone(at, .3, 170, 55, level, .1).Rumble(at, .08, 2500, 400, level * .7);

    /// <summary>Adds the echoes of a small room, so that effects do not sound dry.</summary>
    public Synth Room(float level)
    {
        foreach (var (delay, feedback) in Echoes)
        {
            var line = new float[(int)(delay * Rate)];
            float damped = 0;
            for (int i = 0; i < samples.Length; i++)
            {
                float echo = line[i % line.Length];
                damped += .45f * (echo - damped);
                line[i % line.Length] = samples[i] * .25f + damped * feedback;
                samples[i] += echo * level;
            }
        }
        return this;
    }

    static double Sine(double pitch, double time) => pitch < Rate / 2 ? Math.Sin(Math.Tau * pitch * time) : 0;

    static double Glide(double from, double to, double share) => from * Math.Pow(to / from, share);

    static double Envelope(double time, double length, double attack, double decay) =>
        Math.Min(1, time / attack) * Math.Pow(Math.Max(0, 1 - time / length), decay);

    Synth Mix(double at, double length, Func<double, double> voice)
    {
        int start = (int)(at * Rate);
        int count = Math.Min((int)(length * Rate), samples.Length - start);
        for (int i = 0; i < count; i++)
            samples[start + i] += (float)voice(i / (double)Rate);
        return this;
    }

    sealed class Resonator(double sharpness)
    {
        double low;
        double band;

        public (double Low, double Band) Pass(double input, double cutoff)
        {
            // The limit keeps the filter stable.
            double step = 2 * Math.Sin(Math.PI * Math.Min(.16, cutoff / Rate));
            low += step * band;
            band += step * (input - low - band / sharpness);
            return (low, band);
        }
    }
}
