/*
 * Dresses a side button with the perk emblem and hands each tap to the perks manager, which opens
 * the list.
 */
using Tumbrix.Ui.Shared.SideButtons;

namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>The side button that opens the list of the run's perks.</summary>
sealed class PerksButtonPanel : UISideButton
{
    SideOfferButtonState state = null!;

    [Inject]
    readonly PerksManager perksManager = null!;

    protected override Element Sketch() => state = Insert<SideOfferButtonState>().Wearing("purple", "perk/emblem", "PERKS_BUTTON");

    public override void Sample() => OnOpening();

    protected override void OnOpening()
    {
        state.SetOnClick(perksManager.TryOpenPopup);
        // Set on each opening, so that this button shows no badge.
        state.SetBadgeVisibility(false);
    }
}
