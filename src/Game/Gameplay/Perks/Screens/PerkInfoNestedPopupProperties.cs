/*
 * Carries the anchor and the two finished texts from the opener to the popup.
 */
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Gameplay.Perks.Screens;

sealed class PerkInfoNestedPopupProperties(NestedPopupProperties anchor, string header, string description) : NestedPopupProperties(anchor)
{
    internal string Header => header;

    internal string Description => description;
}
