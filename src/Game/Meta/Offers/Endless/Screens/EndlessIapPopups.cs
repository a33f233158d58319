namespace Tumbrix.Meta.Offers.Endless.Screens;

/// <summary>The ladder of rewards that opens on Mondays.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class EndlessIap1Popup() : EndlessIapBasePopup("ENDLESS_1_TITLE", "offer/ladder-1")
{
    [Inject]
    readonly EndlessIap1Manager endlessIap1Manager = null!;

    public override EndlessIapBaseManager EndlessIapManager => endlessIap1Manager;
}

/// <summary>The ladder of rewards that opens on Fridays.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class EndlessIap2Popup() : EndlessIapBasePopup("ENDLESS_2_TITLE", "offer/ladder-2")
{
    [Inject]
    readonly EndlessIap2Manager endlessIap2Manager = null!;

    public override EndlessIapBaseManager EndlessIapManager => endlessIap2Manager;
}
