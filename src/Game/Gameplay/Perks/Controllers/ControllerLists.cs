namespace Tumbrix.Gameplay.Perks.Controllers;

/// <summary>Looks up the controller and the bonuses of a perk. A perk without a controller in the list gives no bonus.</summary>
static class ControllerLists
{
    extension(IReadOnlyList<IPerkController> controllers)
    {
        // These methods use plain loops to allocate less memory, because the missile weapons call them throughout a level.
        public IPerkController? Of(PerkType type)
        {
            for (int i = 0; i < controllers.Count; i++)
                if (controllers[i].Type == type)
                    return controllers[i];
            return null;
        }

        public BasePerkConfig.BonusData? RowOf(BasePerkData perk) => controllers.Of(perk.Type)?.Config.RowOf(perk.Rarity);

        public float StrengthOf(BasePerkData perk) => controllers.RowOf(perk)?.BonusValue ?? 0;

        public bool Serves(BasePerkData perk, PerkBonusType flags) =>
            controllers.Of(perk.Type) is { } kind && (kind.Config.BonusType & flags) != 0;

        public float StrengthOf(IReadOnlyList<BasePerkData> perks, PerkBonusType flags)
        {
            float sum = 0;
            for (int i = 0; i < perks.Count; i++)
                sum += controllers.Serves(perks[i], flags) ? controllers.StrengthOf(perks[i]) : 0;
            return sum;
        }
    }
}
