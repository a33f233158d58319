namespace Tumbrix.Player;

/// <summary>One line of the summary: a measured value and the range that it is meant to lie in.</summary>
/// <param name="Drift">How far the value moves by chance from one set of seeds to the next: its standard error.</param>
readonly record struct Verdict(string Name, double Value, double Least, double Most, double Drift = 0)
{
    /// <summary>The tolerance in standard errors. By chance alone, one value in twenty deviates by more than this.</summary>
    const double Doubt = 2;

    /// <summary>A miss that chance can explain doesn't count.</summary>
    public bool Holds => Least - Doubt * Drift <= Value && Value <= Most + Doubt * Drift;

    /// <summary>With more than one seed, estimates the drift by leaving out each seed in turn.</summary>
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
