using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Gauges;

/// <summary>Opens and closes the gauges of the ability and the ultimate, and gives access to them.</summary>
public sealed class ItemsChargePanelController
{
    [Inject]
    readonly IUiManager uiManager = null!;

    public IReadOnlyDictionary<ChargeType, BaseChargeView> Views => Panel.Views;

    /// <summary>The ultimate's gauge, to which collected charges fly.</summary>
    public Transform UltimatesTransform => Views[ChargeType.Ultimate].Transform;

    ItemsChargePanelNew Panel =>
        field ??= uiManager.GetScreen<ItemsChargePanelNew>() ?? throw new InvalidOperationException("The gauges have not been made yet.");

    public void Open() => uiManager.Open<ItemsChargePanelNew>().Forget();

    /// <param name="softly">Whether the gauges fade out. They can't be opened again during the fade.</param>
    public void Close(bool softly) => uiManager.Close<ItemsChargePanelNew>(skipTransition: !softly);
}
