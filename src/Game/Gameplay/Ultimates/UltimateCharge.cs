namespace Tumbrix.Gameplay.Ultimates;

/// <summary>An ultimate's meter.</summary>
public sealed class UltimateCharge(float startAmount, float maxAmount)
{
    const float Tolerance = 0.00001f;

    float currentAmount = startAmount;

    public event Action? OnUpdated;
    internal event Action? OnFull;

    public float MaxAmount { get; private set; } = maxAmount;

    /// <summary>Whether hits and collected charges fill the meter. They don't while the ultimate's gun drains it.</summary>
    public bool IsRefilling { get; set; } = true;

    /// <summary>Whether changes are announced.</summary>
    public bool IsActive { get; set; } = true;
    public bool IsFull => currentAmount >= MaxAmount;
    public bool IsEmpty => currentAmount <= 0;

    public float CurrentAmount
    {
        get => currentAmount;
        set
        {
            if (Math.Abs(value - currentAmount) < Tolerance)
                return;
            currentAmount = Mathf.Clamp(value, 0, MaxAmount);
            if (!IsActive)
                return;
            if (MaxAmount - currentAmount < Tolerance)
                OnFull?.Invoke();
            OnUpdated?.Invoke();
        }
    }

    /// <summary>Sets both values without announcing them.</summary>
    internal void Init(float start, float max)
    {
        currentAmount = start;
        MaxAmount = max;
    }

    public void SetFull() => CurrentAmount = MaxAmount;

    internal void SetEmpty() => CurrentAmount = 0;
}
