/*
 * Draws numbers from a ring of 55 values. The constructor fills and mixes the ring from the seed
 * alone. Each call of Int moves both positions on by one slot, overwrites a slot with the wrapped
 * difference and reduces it to the asked range, so even a draw with a max of 1 changes what
 * follows.
 */
namespace Tumbrix.Foundations.Utils;

/// <summary>A random generator that gives the same sequence for the same seed.</summary>
public sealed class QVSeededRandom
{
    const int Size = 55;

    readonly int[] state = new int[Size + 1];
    int next;
    int partner = 21;

    public QVSeededRandom(int seed)
    {
        // Math.Abs would throw for int.MinValue. A seed and its negative give the same sequence.
        var previous = state[Size] = 161803398 - (seed == int.MinValue ? int.MaxValue : Math.Abs(seed));
        var current = 1;
        for (var i = 1; i < Size; i++)
        {
            // 21 and 55 share no factor, so this fills each slot from 1 to 54 once. Slot 0 stays
            // unused.
            state[21 * i % Size] = current;
            (previous, current) = (current, Wrapped(previous - current));
        }
        for (var round = 0; round < 4; round++)
        for (var i = 1; i <= Size; i++)
            state[i] = Wrapped(state[i] - state[1 + (i + 30) % Size]);
    }

    /// <summary>A number from 0 to below <paramref name="max"/>.</summary>
    internal int Int(int max)
    {
        next = next % Size + 1;
        partner = partner % Size + 1;
        var difference = state[next] - state[partner];
        state[next] = Wrapped(difference == int.MaxValue ? difference - 1 : difference);
        return state[next] % max;
    }

    static int Wrapped(int value) => value < 0 ? value + int.MaxValue : value;
}
