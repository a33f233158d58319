namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>Enforces a cooldown between two rounds of damage.</summary>
sealed class DamagePace
{
    const double SameMoment = 0.00001;

    double lastDamageTime = double.NegativeInfinity;

    public void Reset() => lastDamageTime = double.NegativeInfinity;

    /// <summary>Returns true if the cooldown is over. Further calls at that same moment return true as well.</summary>
    public bool TryPass(float cooldown)
    {
        double waited = Time.Now - lastDamageTime;
        if (waited < cooldown && waited >= SameMoment)
            return false;
        lastDamageTime = Time.Now;
        return true;
    }
}
