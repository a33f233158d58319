namespace Tumbrix.Gameplay.Ultimates;

/// <summary>Charges and fires an ultimate.</summary>
public interface IUltimateController
{
    bool IsEnabled { get; }
    UltimateCharge Charge { get; }

    /// <summary>The factor on the time between two charges that drop.</summary>
    float ChargeTimeFactor { set; }

    /// <param name="getTier">Returns the tier, counted from 0.</param>
    void Init(UltimateConfig config, Func<int> getTier);
    void Enable();
    void Disable(bool immediate);
}
