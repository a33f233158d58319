namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>Keeps a cooldown, in game time, between two passes of damage.</summary>
sealed class DamagePace
{
    const double SameMoment = 0.00001;

    double lastDamageTime = double.NegativeInfinity;

    public void Reset() => lastDamageTime = double.NegativeInfinity;

    /// <summary>True when the cooldown is over, and for every further call at that same moment.</summary>
    public bool TryPass(float cooldown)
    {
        double waited = Time.Now - lastDamageTime;
        if (waited < cooldown && waited >= SameMoment)
            return false;
        lastDamageTime = Time.Now;
        return true;
    }
}
