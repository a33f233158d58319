using System.Globalization;
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Drops.Kinds;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Drops.Rules;

/// <summary>Rolls what a ball carries, leaving out what the player could not use.</summary>
public sealed class LevelDropCalculator : IInitializable
{
    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly EnumMappings enumMappings = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly PerksManager perksManager = null!;

    /// <summary>The perks that were rolled but not collected yet. They count towards a perk's limit.</summary>
    readonly List<PerkData> generatedPerkDrops = [];

    public void Init()
    {
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
        signalHub.Get<CollectDropSignal>().AddListener(OnDropCollected);
    }

    /// <summary>Draws one of the rules by weight. Returns null if the player could not use what was drawn.</summary>
    public BaseLevelDrop? GetWeightedRandomDrop(LevelDropRule[] rules)
    {
        int index = Array.ConvertAll(rules, rule => rule.Weight).GetWeightedRandomIndex();
        if (index < 0)
            return null;
        var rule = rules[index];
        var mapping = enumMappings.GetMapping(rule.DropType) ?? new();
        if (mapping.PerkType != PerkType.None)
            return RollPerk(rule, mapping.PerkType);
        return OwnsItem(mapping)
            ? new(rule.DropType, Math.Max(1, Mathf.RoundToInt((float)rule.AmountFormulaOrPerkRarity.Compute())))
            : null;
    }

    BaseLevelDrop? RollPerk(LevelDropRule rule, PerkType type)
    {
        if (!int.TryParse(rule.AmountFormulaOrPerkRarity, CultureInfo.InvariantCulture, out int rarity))
            return null;
        if (!perksManager.TryGetPerkFromPreset(type, (PerkRarity)rarity, generatedPerkDrops, out var perk) || perk is null)
            return null;
        generatedPerkDrops.Add(perk);
        return new(rule.DropType, (int)perk.Rarity, 1);
    }

    bool OwnsItem(MultiEnumMappingEntry item) =>
        (item.AbilityType is AbilityType.None or AbilityType.Laser || itemsManager.HasItemByAbilityType(item.AbilityType))
        && (item.WeaponType == WeaponType.None || itemsManager.HasItemByWeaponID((int)item.WeaponType))
        && (item.UltimateType == UltimateType.None || itemsManager.HasItemByUltimateID((int)item.UltimateType));

    // The drop has a PerkData object of its own, so the rolled perk is found by type and rarity.
    void OnDropCollected(ADrop drop)
    {
        if (
            drop is PerkDrop { PerkData: { } perk }
            && generatedPerkDrops.Find(rolled => (rolled.Type, rolled.Rarity) == (perk.Type, perk.Rarity)) is { } found
        )
            generatedPerkDrops.Remove(found);
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        if (next is GameState.GameOver or GameState.LevelComplete)
            generatedPerkDrops.Clear();
    }
}
