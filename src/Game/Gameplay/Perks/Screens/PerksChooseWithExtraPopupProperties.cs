using Tumbrix.Ui.Shared;

namespace Tumbrix.Gameplay.Perks.Screens;

public sealed class PerksChooseWithExtraPopupProperties(PerkData[] perksData, PerkData? extraPerkData) : GameScreenProperties
{
    public PerkData[] PerksData => perksData;

    public PerkData? ExtraPerkData => extraPerkData;
}
