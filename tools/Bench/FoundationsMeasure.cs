using System.Diagnostics;

namespace Tumbrix.Bench;

/// <summary>Measures the time to register the configurations at the start, and to look up a cached formula.</summary>
sealed class FoundationsMeasure : IMeasure
{
    const int Calls = 1000;

    /// <summary>The limit for all <see cref="Calls"/> together, in <see cref="Meter.Sorts"/>. It equals about one millisecond.</summary>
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
