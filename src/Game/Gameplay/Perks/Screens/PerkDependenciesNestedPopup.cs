/*
 * Fills a row of perk icons from the list its opener passes in, each time the popup opens. The
 * opener works out which perks are missing; nothing is filtered here.
 */
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>Lists the perks that have to be bought back before a locked perk can be bought back.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class PerkDependenciesNestedPopup : NestedPopup<PerkDependenciesNestedPopupProperties>
{
    Repeat<PerkSmallUIItem> perksIcons = null!;

    protected override Element Content() => Column(Strong("PERK_NEEDS_FIRST"), perksIcons = RepeatAcross<PerkSmallUIItem>()).Gaps(12);

    public override void Sample() => Show(PerkSamples.Offer[..2]);

    protected override void OnOpening()
    {
        base.OnOpening();
        Show(Properties?.Dependencies ?? []);
    }

    /// <summary>
    /// Passes no parent screen to the icons, so a tap on one of them opens no further bubble.
    /// </summary>
    void Show(IEnumerable<PerkData> perks) => perksIcons.Fill(perks, (icon, perk) => icon.Show(perk));
}

sealed class PerkDependenciesNestedPopupProperties(NestedPopupProperties anchor, List<PerkData> dependencies)
    : NestedPopupProperties(anchor)
{
    internal List<PerkData> Dependencies => dependencies;
}
