/*
 * Adds a warning about endangered perks to the classic revive offer and adapts that offer to two
 * layouts. IsNewerLayout is worked out from the configuration and the level, and it decides on the
 * bridge mode, the bonus, the perks sticker and the delay before retry.
 */
using Tumbrix.Gameplay.Perks;
using Tumbrix.Meta.Wheel;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Revives.Screens;

/// <summary>Offers a revive without the lucky wheel.</summary>
[OnLayer(ScreenLayer.Panels, order: 70, LoadOnDemand = true)]
sealed class SecondChancePopup : ClassicReviveScreen, IPreparedAtStart
{
    Element perksContainer = null!;
    Label perksCount = null!;

    [Inject]
    readonly PerksManager perksManager = null!;

    public static bool IsPreparedAtStart =>
        !RemoteConfigs.GetItemOrDefault<UIConfig>().NewReviveFlowEnabled
        && !RemoteConfigs.GetItemOrDefault<ReviveLuckyWheelConfig>().IsEnabled;

    protected override bool IsBridgeMode => !IsNewerLayout && base.IsBridgeMode;
    protected override bool ShowsBonus => !IsNewerLayout;

    /// <summary>
    /// The minimum level itself is excluded. With a MinLevel of 20, the newer layout begins at
    /// level 21.
    /// </summary>
    bool IsNewerLayout =>
        RemoteConfigsManager.SecondChanceScreenConfig is { IsNewUIEnabled: true } config && LevelManager.LevelNumber > config.MinLevel;

    protected override Element Sketch() =>
        Offer(perksContainer = Sticker("purple", Icon("ui/warning", 56), Small("PERKS_AT_STAKE"), perksCount = Strong()).Hidden());

    protected override void OnOpening()
    {
        base.OnOpening();
        int perks = perksManager.PerksBeforeDeathCount;
        perksContainer.IsShown = IsNewerLayout && perks > 0;
        // Only one of the two warnings may show. ReviveScreen refreshes this panel on opening, so
        // the line must follow the base call, and it can hide the panel but never reveal it.
        SkillsAtRisk.IsShown &= !perksContainer.IsShown;
        perksCount.Text = FormattableString.Invariant($"x{perks}");
    }

    protected override float SecondsBeforeRetry() => IsNewerLayout ? RetryDelay : base.SecondsBeforeRetry();
}
