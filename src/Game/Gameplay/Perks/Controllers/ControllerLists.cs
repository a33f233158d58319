namespace Tumbrix.Gameplay.Perks.Controllers;

/// <summary>Questions to the kinds that are switched on. A perk of any other kind has no row and counts for nothing.</summary>
static class ControllerLists
{
    extension(IReadOnlyList<IPerkController> controllers)
    {
        public IPerkController? Of(PerkType type) => controllers.FirstOrDefault(controller => controller.Type == type);

        public BasePerkConfig.BonusData? RowOf(BasePerkData perk) => controllers.Of(perk.Type)?.Config.RowOf(perk.Rarity);

        public float StrengthOf(BasePerkData perk) => controllers.RowOf(perk)?.BonusValue ?? 0;

        public bool Serves(BasePerkData perk, PerkBonusType flags) => controllers.Of(perk.Type) is { } kind && (kind.Config.BonusType & flags) != 0;

        public float StrengthOf(IEnumerable<BasePerkData> perks, PerkBonusType flags) =>
            perks.Where(perk => controllers.Serves(perk, flags)).Sum(perk => controllers.StrengthOf(perk));
    }
}
