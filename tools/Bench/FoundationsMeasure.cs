using System.Diagnostics;

namespace Tumbrix.Bench;

/// <summary>What the registry of configurations adds to the start, and how long it takes to look up a remembered formula.</summary>
sealed class FoundationsMeasure : IMeasure
{
    const int Calls = 1000;

    /// <summary>The limit for all <see cref="Calls"/> together, in sorts. One sort takes about 0.65 ms.</summary>
    const double ThousandMicroseconds = 1.5;

    public IEnumerable<Figure> Take()
    {
        // Only the first run is timed, because that is the one players wait for.
        long start = Stopwatch.GetTimestamp();
        new RemoteConfigsManager().Init();
        yield return new("config-registry-seconds", Stopwatch.GetElapsedTime(start).TotalSeconds, 0.5);

        var cache = new FormulaCache();
        yield return new("cached-formula-1000-sorts", Meter.Sorts(ComputeMany), ThousandMicroseconds);

        void ComputeMany()
        {
            for (int i = 0; i < Calls; i++)
                cache.GetValue("(1+{fs}*0.1)*(3+{fs})*1.605", "(1+5*0.1)*(3+5)*1.605", static (_, text, _) => text);
        }
    }
}
