using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Gauges;

/// <summary>The door to the gauges of ability and ultimate.</summary>
public sealed class ItemsChargePanelController
{
    [Inject]
    readonly IUiManager uiManager = null!;

    public IReadOnlyDictionary<ChargeType, BaseChargeView> Views => Panel.Views;

    /// <summary>Where dropped charges fly to.</summary>
    public Transform UltimatesTransform => Views[ChargeType.Ultimate].Transform;

    ItemsChargePanelNew Panel =>
        field ??= uiManager.GetScreen<ItemsChargePanelNew>() ?? throw new InvalidOperationException("The gauges have not been made yet.");

    public void Open() => uiManager.Open<ItemsChargePanelNew>().Forget();

    /// <param name="softly">They fade. Until that is over they can't be opened again.</param>
    public void Close(bool softly) => uiManager.Close<ItemsChargePanelNew>(skipTransition: !softly);
}
