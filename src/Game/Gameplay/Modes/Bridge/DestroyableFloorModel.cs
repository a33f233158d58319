namespace Tumbrix.Gameplay.Modes.Bridge;

/// <summary>The health of the bridge in one level.</summary>
sealed class DestroyableFloorModel(float fullHealth)
{
    float health = fullHealth;

    /// <summary>Raised with the old, the new and the full health.</summary>
    public event Action<float, float, float>? OnHealthChanged;

    public float FullHealth { get; } = fullHealth;

    /// <summary>While this is true, the bridge loses no health.</summary>
    public bool IsImmortal { get; set; }
    public float Share => FullHealth > 0 ? health / FullHealth : 0;

    public float Health
    {
        get => health;
        set
        {
            float old = health;
            if (value == old || (value < old && IsImmortal))
                return;
            health = Math.Clamp(value, 0, FullHealth);
            OnHealthChanged?.Invoke(old, health, FullHealth);
        }
    }
}
