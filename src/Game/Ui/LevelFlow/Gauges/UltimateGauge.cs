/*
 * Connects the gauge to the charge of the current ultimate. Listen subscribes to the charge, and
 * each update goes through SetProgress to the fill and, if the subclass's IsReady agrees, on to
 * ShowCharged. An empty charge leads to HideCharged. While there is no charge, Reset, SetProgress
 * and Listen do nothing.
 */
using Tumbrix.Gameplay.Ultimates;

namespace Tumbrix.Ui.LevelFlow.Gauges;

/// <summary>The gauge of the equipped ultimate.</summary>
abstract class UltimateGauge() : BaseChargeView(ChargeType.Ultimate)
{
    [Inject]
    readonly UltimateManager ultimateManager = null!;

    protected UltimateCharge? Charge => ultimateManager.Controller?.Charge;
    protected int? UltimateId => Equipped?.UltimateData.UltimateId;
    protected override bool IsWanted => UltimateId is not null;
    protected override ChargeSkin? Skin => Skins.Ultimates.GetValueOrDefault(UltimateId ?? 0);
    protected override UltimateItem? Equipped => ItemsManager.GetEquippedItem<UltimateItem>();

    public override void Reset()
    {
        if (Charge is not null)
            base.Reset();
    }

    public override void SetProgress(float chargePercent)
    {
        if (Charge is not { } charge || !IsInitialized)
            return;
        base.SetProgress(chargePercent);
        if (IsReady(charge))
            ShowCharged();
    }

    /// <summary>Whether to show the gauge as charged. Called whenever <see cref="SetProgress"/> has set the fill.</summary>
    protected abstract bool IsReady(UltimateCharge charge);

    protected override void Listen(Subscriptions subscriptions)
    {
        if (Charge is not { } charge)
            return;
        // The handler is removed from the captured charge, even if the controller has a different
        // one by then.
        charge.OnUpdated += OnUpdated;
        subscriptions.OnClear(() => charge.OnUpdated -= OnUpdated);

        void OnUpdated()
        {
            // A maximum of 0 shows an empty gauge and avoids a division by zero.
            SetProgress(charge.MaxAmount > 0 ? charge.CurrentAmount / charge.MaxAmount : 0);
            if (charge is { IsFull: false, IsEmpty: true })
                HideCharged();
        }
    }
}

/// <summary>The ultimate's gauge as an orb.</summary>
sealed class UltimateChargeViewNew : UltimateGauge
{
    protected override Element Sketch() => Face = Insert<ChargeOrb>();

    /// <summary>
    /// Fill is the orb's target, not its drawn level. This stays true while the charge is full, but
    /// ChargeFace ignores a repeated IsCharged.
    /// </summary>
    protected override bool IsReady(UltimateCharge charge) => Mathf.Approximately(Face.Fill, 1) && !charge.IsRefilling;
}
