namespace Tumbrix.Gameplay.Balls.Modifiers;

/// <summary>The chance of a critical hit, and the factor on its damage.</summary>
public sealed class CriticalDamageManager
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    readonly Contributions multipliers = new();
    readonly Contributions chances = new();

    internal float CriticalDamageMultiplier => remoteConfigsManager.BallCoreConfig.CriticalDamageBaseMultiplier + multipliers.Sum;

    /// <summary>The chance in percent.</summary>
    internal float CriticalDamageChance => remoteConfigsManager.BallCoreConfig.CriticalDamageBaseChancePercent + chances.Sum;

    public void AddCriticalDamageMultiplier(string key, float value) => multipliers.Add(key, value);

    public void RemoveCriticalDamageMultiplier(string key) => multipliers.Remove(key);

    public void AddCriticalDamageChance(string key, float value) => chances.Add(key, value);

    public void RemoveCriticalDamageChance(string key) => chances.Remove(key);

    /// <summary>Decides at random whether a hit is critical, and returns the factor on its damage.</summary>
    internal float GetDamageMultiplier() => Rng.Unit() * 100 < CriticalDamageChance ? CriticalDamageMultiplier : 1;
}
