namespace Tumbrix.Gameplay.Perks.Controllers;

/// <summary>Turns the perks and bonuses of one kind into their effect, and takes it back. Any array may be empty.</summary>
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
