namespace Tumbrix.Player;

/// <summary>One line of the summary: a measured value and the range that it is meant to lie in.</summary>
/// <param name="Drift">The standard error of the value, or 0 if it is unknown.</param>
readonly record struct Verdict(string Name, double Value, double Least, double Most, double Drift = 0)
{
    /// <summary>The tolerance in standard errors. By chance alone, one value in twenty deviates by more than this.</summary>
    const double Doubt = 2;

    /// <summary>Whether the value lies in the range, or misses it by no more than the tolerance.</summary>
    public bool Holds => Least - Doubt * Drift <= Value && Value <= Most + Doubt * Drift;

    /// <summary>Calculates the value and, if there are several seeds, its standard error.</summary>
    public static Verdict Of<T>(
        string name,
        IReadOnlyList<T> seeds,
        Func<IReadOnlyList<T>, double> figure,
        (double Least, double Most) meant
    )
    {
        if (seeds.Count < 2)
            return new(name, figure(seeds), meant.Least, meant.Most);
        double[] without = [.. Enumerable.Range(0, seeds.Count).Select(left => figure([.. seeds.Where((_, seed) => seed != left)]))];
        double mean = without.Average();
        double drift = Math.Sqrt(without.Sum(value => (value - mean) * (value - mean)) * (seeds.Count - 1) / seeds.Count);
        return new(name, figure(seeds), meant.Least, meant.Most, drift);
    }

    public override string ToString() =>
        $"{(Holds ? "ok" : "MISSED"), -6} {Name, -52} {Value, 6:0.##} {(Drift > 0 ? $"± {Drift:0.#}" : ""), -6} ({Least} to {Most})";
}
