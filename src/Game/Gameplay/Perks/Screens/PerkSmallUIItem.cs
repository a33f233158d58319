/*
 * Shows a perk as icon, glow and name, and can open a bubble with its description. Show stores the
 * perk and the parent screen, and a later tap reads both, so the bubble follows the last Show. The
 * bubble's texts are built only at the tap, from the UI settings and the bonus at that moment.
 */
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>A perk's picture over its name. In the list of collected perks, a tap shows what the perk does.</summary>
sealed class PerkSmallUIItem : View
{
    Picture glow = null!;
    PerkIcon icon = null!;
    Label title = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly PerksManager perksManager = null!;

    [Inject]
    readonly PerksUIDatabase perksUIDatabase = null!;

    UIScreenBase? parentScreen;

    public BasePerkData PerkData { get; private set; } = null!;

    protected override Element Sketch() =>
        Tappable(
                Column(
                        Stack(glow = Rays(270, Yellow), icon = Insert<PerkIcon>().Resized(170)),
                        title = Text().InPoints(30, isParagraph: true).Sized(180, 72).Align(Anchor.Top)
                    )
                    .Gaps(0)
            )
            .OnTap(OnButtonClick);

    public override void Sample() => Show(PerkSamples.Offer[^1]);

    /// <param name="parent">The screen over which a tap opens a bubble; null for no bubble.</param>
    public void Show(BasePerkData perk, UIScreenBase? parent = null)
    {
        PerkData = perk;
        parentScreen = parent;
        Object.Name = $"Perk{perk.Type}";
        icon.Show(perk);
        glow.IsShown = perk.Rarity == PerkRarity.Rare;
        // A perk without UI settings gets an empty name instead of failing.
        title.Say(perksUIDatabase.GetPerkUISettings(perk.Type)?.LocalizationName ?? "");
    }

    void OnButtonClick()
    {
        // No bubble opens without a parent screen, while the perks manager is not enabled, or for
        // a perk without UI settings.
        if (parentScreen is null || !perksManager.IsEnabled || perksUIDatabase.GetPerkUISettings(PerkData.Type) is not { } settings)
            return;
        // PerkViewData brings its own bonus; for other perk data the manager is asked.
        float bonus = (PerkData as PerkViewData)?.Bonus ?? perksManager.GetPerkBonus(PerkData);
        string name = Localization.GetTranslation(settings.LocalizationName);
        string description = Localization.Format(settings.LocalizationDescription, settings.GetAmount(bonus));
        // The bubble is anchored to the icon, not to the whole item with its name.
        uiManager
            .Open<PerkInfoNestedPopup>(
                new PerkInfoNestedPopupProperties(
                    NestedPopupProperties.At(icon, parentScreen, gap: Constants.UI.ButtonArrowRegularOffset),
                    name,
                    description
                )
            )
            .Forget();
    }
}
