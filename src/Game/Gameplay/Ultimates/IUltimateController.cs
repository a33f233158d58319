namespace Tumbrix.Gameplay.Ultimates;

/// <summary>Charges and fires an ultimate.</summary>
public interface IUltimateController
{
    bool IsEnabled { get; }
    UltimateCharge Charge { get; }

    /// <summary>Multiplies the time from one dropped charge to the next.</summary>
    float ChargeTimeFactor { set; }

    /// <param name="getTier">Returns the tier, counted from 0.</param>
    void Init(UltimateConfig config, Func<int> getTier);
    void Enable();
    void Disable(bool immediate);
}
