using Tumbrix.Gameplay.Perks.Controllers;

namespace Tumbrix.Gameplay.Perks;

/// <summary>Whether a lost perk is on offer, and the other perks that it needs.</summary>
readonly record struct PerkKeeping(bool Kept, List<PerkData> Dependencies);

/// <summary>Chooses which of a lost run's perks can be bought back. A perk is chosen only together with the perks that it needs.</summary>
sealed class PerksKeepSelector(IReadOnlyList<IPerkController> controllers)
{
    /// <summary>The perks on offer come first, and each perk comes after the perks that it needs.</summary>
    public OrderedDictionary<PerkData, PerkKeeping> GetAcquiredPerksWithDependencies(
        IReadOnlyList<PerkData> acquiredPerks,
        PerksLostConfig lostConfig
    )
    {
        var direct = acquiredPerks.ToDictionary(perk => perk, perk => DirectDependencies(perk, acquiredPerks));
        var needs = acquiredPerks.ToDictionary(perk => perk, perk => Reach(perk, direct, []));
        int budget = lostConfig.GetPerksAmount(acquiredPerks.Count).PerksToSelect;

        HashSet<PerkData> kept = [];
        foreach (var perk in acquiredPerks.OrderBy(perk => Rng.Unit() / lostConfig.PerksWeights.GetValueOrDefault(perk.Rarity, 1)))
        {
            HashSet<PerkData> widened = [.. kept, perk, .. needs[perk]];
            if (widened.Count <= budget)
                kept = widened;
        }

        var inOrder = acquiredPerks.OrderByDescending(kept.Contains).ThenBy(perk => needs[perk].Count);
        return new(inOrder.Select(perk => KeyValuePair.Create(perk, new PerkKeeping(kept.Contains(perk), needs[perk]))));
    }

    static List<PerkData> Reach(PerkData from, Dictionary<PerkData, List<PerkData>> direct, List<PerkData> reached)
    {
        foreach (var next in direct[from].Where(next => !reached.Contains(next)))
        {
            reached.Add(next);
            Reach(next, direct, reached);
        }
        return reached;
    }

    /// <summary>Chooses other perks, the weakest first, until they meet the requirements of this perk.</summary>
    List<PerkData> DirectDependencies(PerkData perk, IReadOnlyList<PerkData> all)
    {
        List<PerkData> needed = [];
        foreach (var requirement in controllers.RowOf(perk)?.Requirements ?? [])
        {
            float sum = 0;
            var helpers = all.Where(other => other != perk && controllers.Serves(other, requirement.BonusType));
            foreach (var helper in helpers.OrderBy(other => controllers.StrengthOf(other)).TakeWhile(_ => requirement.IsMetBy(sum) != true))
            {
                needed.Add(helper);
                sum += controllers.StrengthOf(helper);
            }
        }
        return [.. needed.Distinct()];
    }
}
