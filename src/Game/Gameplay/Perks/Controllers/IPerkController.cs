namespace Tumbrix.Gameplay.Perks.Controllers;

/// <summary>Applies and removes the effects of one kind of perk and its bonuses. The methods also accept empty arrays.</summary>
interface IPerkController
{
    BasePerkConfig Config { get; }
    PerkType Type { get; }

    void ApplyPerk(PerkData[] perkData);
    void ApplyBonus(BaseBonusData[] bonuses);
    void RemovePerk(PerkData[] perkData);
    void RemoveBonus(BaseBonusData[] bonuses);

    /// <summary>Whether a perk of this rarity may be offered to a player who holds <paramref name="data"/>.</summary>
    bool CanApply(IReadOnlyList<IPerkController> perkControllers, PerkRarity rarity, IReadOnlyList<BasePerkData> data);
}
