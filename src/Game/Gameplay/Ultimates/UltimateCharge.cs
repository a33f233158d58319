namespace Tumbrix.Gameplay.Ultimates;

/// <summary>An ultimate's meter.</summary>
[NotYet("It stays empty.")]
public sealed class UltimateCharge
{
    public event Action? OnUpdated
    {
        add { }
        remove { }
    }

    public float CurrentAmount => 0;
    public float MaxAmount => 1;
    public bool IsRefilling => true;
    public bool IsFull => false;
    public bool IsEmpty => true;

    public void SetFull() { }
}
