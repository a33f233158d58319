namespace Tumbrix.Gameplay.Ultimates;

/// <summary>Charges and fires an ultimate.</summary>
[NotYet("No ultimate charges or fires, so nothing hands it a configuration.")]
public interface IUltimateController
{
    bool IsEnabled { get; }
    UltimateCharge Charge { get; }
    float ChargeTimeFactor { set; }

    void Enable();
    void Disable(bool immediate);
}
