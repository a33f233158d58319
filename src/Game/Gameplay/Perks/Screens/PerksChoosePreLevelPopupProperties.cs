/*
 * Carries the perks on offer into the popup that deals them.
 */
using Tumbrix.Ui.Shared;

namespace Tumbrix.Gameplay.Perks.Screens;

public sealed class PerksChoosePreLevelPopupProperties(PerkData[] perksData) : GameScreenProperties
{
    internal PerkData[] PerksData => perksData;
}
