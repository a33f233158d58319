/*
 * Carries the free perks and the extra perk, null when there is none, into the popup.
 */
using Tumbrix.Ui.Shared;

namespace Tumbrix.Gameplay.Perks.Screens;

public sealed class PerksChooseWithExtraPopupProperties(PerkData[] perksData, PerkData? extraPerkData) : GameScreenProperties
{
    internal PerkData[] PerksData => perksData;

    internal PerkData? ExtraPerkData => extraPerkData;
}
