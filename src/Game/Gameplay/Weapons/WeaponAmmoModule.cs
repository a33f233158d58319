/*
 * Counts the shots left and raises an event when a value other than the current count is assigned.
 */
namespace Tumbrix.Gameplay.Weapons;

/// <summary>A magazine, counted in shots.</summary>
sealed class WeaponAmmoModule(int startAmount, int maxAmount)
{
    int currentAmount = startAmount;

    public event Action? OnUpdated;

    public int MaxAmount => maxAmount;
    public bool IsEmpty => currentAmount < 1;

    public int CurrentAmount
    {
        get => currentAmount;
        set
        {
            if (value == currentAmount)
                return;
            // A negative maximum counts as 0, because Math.Clamp throws when the upper bound is
            // below the lower.
            currentAmount = Math.Clamp(value, 0, Math.Max(maxAmount, 0));
            OnUpdated?.Invoke();
        }
    }

    public void SetFull() => CurrentAmount = maxAmount;
}
