namespace Tumbrix.Gameplay.Weapons;

/// <summary>Turns fractional damage into whole points and carries the rest on to the next bullet.</summary>
public sealed class SpareDamage
{
    const float NoTime = 0.0001f;

    double spare;

    internal void Reset() => spare = 0;

    /// <summary>Returns a bullet's damage in whole points, with at most one extra point for fractions and late shots.</summary>
    internal long ProcessWithSpareDamage(double damage, float realTimeBetweenShots, float expectedTimeBetweenShots)
    {
        if (!(damage > 0))
            return 0;
        if (damage >= long.MaxValue)
            return long.MaxValue;

        long whole = (long)damage;
        bool isTimed = realTimeBetweenShots >= NoTime && expectedTimeBetweenShots >= NoTime;
        float lateness = isTimed ? (realTimeBetweenShots - expectedTimeBetweenShots) / expectedTimeBetweenShots : 0;
        spare += damage - whole + lateness * damage;
        if (spare <= 1)
            return whole;
        spare -= 1;
        return whole + 1;
    }
}
