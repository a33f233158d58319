using System.Diagnostics;

namespace Tumbrix.Bench;

/// <summary>Measures how long work takes and how many bytes it allocates.</summary>
static class Meter
{
    const int Rounds = 301;

    static readonly TimeSpan warmUp = TimeSpan.FromSeconds(1.5);
    static readonly float[] unsorted = SeededFloats(10_000);
    static readonly float[] sorted = new float[unsorted.Length];

    /// <summary>The time of the work, as a multiple of the time that sorting 10,000 floats takes.</summary>
    /// <param name="prepare">Runs before each round and is not timed.</param>
    public static double Sorts(Action work, Action? prepare = null) => Ratio(work, Sort, prepare);

    /// <summary>The time of work that can run only once, as a multiple of the time that sorting 10,000 floats takes.</summary>
    public static double SortsOnce(Action work) => TimeOf(work) / TicksOfASort();

    /// <summary>Runs an action and then some frames. Returns the ticks of the longest frame; the first includes the action.</summary>
    public static double LongestFrame(Action deed, int frames, Action draw)
    {
        double first = TimeOf(deed) + TimeOf(Frame);
        return Enumerable.Range(1, frames - 1).Select(_ => TimeOf(Frame)).Append(first).Max();

        void Frame() => FrameOrder.Run(Time.FrameSeconds, draw);
    }

    public static double TicksOfASort(int rounds = Rounds) =>
        Enumerable.Range(0, rounds).Select(_ => TimeOf(Sort)).Order().ElementAt(rounds / 2);

    /// <summary>
    /// The time of the work divided by that of the yardstick, as the median of all rounds. The two take turns, so that a slow or busy
    /// machine hardly changes the result.
    /// </summary>
    public static double Ratio(Action work, Action yardstick, Action? prepare = null)
    {
        double Round()
        {
            prepare?.Invoke();
            return TimeOf(work) / TimeOf(yardstick);
        }

        // The runtime compiles hot code a second time, and players get that second version.
        for (long start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start) < warmUp; )
            Round();
        return Enumerable.Range(0, Rounds).Select(_ => Round()).Order().ElementAt(Rounds / 2);
    }

    /// <summary>The average bytes that one run of the work allocates, after its pools and lists have grown.</summary>
    public static double Bytes(Action work, int rounds = Rounds)
    {
        for (int i = 0; i < 10 * Rounds; i++)
            work();
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < rounds; i++)
            work();
        return (GC.GetAllocatedBytesForCurrentThread() - before) / (double)rounds;
    }

    /// <summary>The most bytes that one run of the work allocated.</summary>
    public static double MostBytes(Action work, int rounds) =>
        Enumerable
            .Range(0, rounds)
            .Max(_ =>
            {
                long before = GC.GetAllocatedBytesForCurrentThread();
                work();
                return GC.GetAllocatedBytesForCurrentThread() - before;
            });

    static double TimeOf(Action work)
    {
        long start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetTimestamp() - start;
    }

    static void Sort()
    {
        unsorted.CopyTo(sorted, 0);
        Array.Sort(sorted);
    }

    static float[] SeededFloats(int count)
    {
        var random = new RandomStream(1);
        return [.. Enumerable.Range(0, count).Select(_ => random.Unit())];
    }
}
