using Tumbrix.Gameplay.Perks.Controllers;

namespace Tumbrix.Gameplay.Perks;

/// <summary>Passes perks and bonuses to their controllers, and remembers which perks and bonuses are in effect.</summary>
sealed class PerkEffects(IReadOnlyList<IPerkController> controllers)
{
    readonly List<PerkData> appliedPerks = [];
    readonly List<BaseBonusData> temporaryBonuses = [];
    readonly List<BaseBonusData> permanentBonuses = [];

    /// <summary>The controllers of the kinds of perks that are switched on.</summary>
    public IReadOnlyList<IPerkController> Controllers => controllers;

    public void Apply(IReadOnlyList<PerkData> perks)
    {
        appliedPerks.AddRange(perks);
        foreach (var controller in controllers)
            controller.ApplyPerk([.. perks.Where(perk => perk.Type == controller.Type)]);
    }

    /// <summary>Perks are compared by their keys. A perk that is not in effect is ignored.</summary>
    public void Remove(IEnumerable<PerkData> perks)
    {
        PerkData[] removed = [.. perks.ToList().Where(Forget)];
        foreach (var controller in controllers)
            controller.RemovePerk([.. removed.Where(perk => perk.Type == controller.Type)]);
    }

    public void RemoveAllPerks() => Remove(appliedPerks);

    /// <summary>Makes exactly these perks take effect. A perk that is already in effect isn't applied again.</summary>
    public void KeepOnly(IReadOnlyList<PerkData> perks)
    {
        Remove(appliedPerks.Where(applied => perks.All(perk => perk.GetKey() != applied.GetKey())));
        Apply([.. perks.Where(perk => appliedPerks.All(applied => perk.GetKey() != applied.GetKey()))]);
    }

    public void AddTemporaryBonuses(BaseBonusData[] bonuses)
    {
        BaseBonusData[] copies = [.. bonuses.Select(bonus => bonus.Copy())];
        temporaryBonuses.AddRange(copies);
        ApplyBonuses(copies);
    }

    public void RemoveTemporaryBonuses()
    {
        RemoveBonuses(temporaryBonuses);
        temporaryBonuses.Clear();
    }

    public void UpdateBonuses(BaseBonusData[] bonuses)
    {
        var wanted = bonuses.DistinctBy(bonus => bonus.GetKey()).ToDictionary(bonus => bonus.GetKey());
        BaseBonusData[] gone = [.. permanentBonuses.Where(bonus => !wanted.Remove(bonus.GetKey()))];
        RemoveBonuses(gone);
        permanentBonuses.RemoveAll(gone.Contains);

        // The caller may change a bonus later. The next update notices the change by comparing the bonus with its copy.
        BaseBonusData[] added = [.. wanted.Values.Select(bonus => bonus.Copy())];
        permanentBonuses.AddRange(added);
        ApplyBonuses(added);
    }

    static BaseBonusData[] Concerning(IPerkController controller, IEnumerable<BaseBonusData> bonuses) =>
        [.. bonuses.Where(bonus => (bonus.Type & controller.Config.BonusType) != 0)];

    bool Forget(PerkData perk)
    {
        int index = appliedPerks.FindIndex(applied => applied.GetKey() == perk.GetKey());
        if (index >= 0)
            appliedPerks.RemoveAt(index);
        return index >= 0;
    }

    void ApplyBonuses(IReadOnlyList<BaseBonusData> bonuses)
    {
        foreach (var controller in controllers)
            controller.ApplyBonus(Concerning(controller, bonuses));
    }

    void RemoveBonuses(IReadOnlyList<BaseBonusData> bonuses)
    {
        foreach (var controller in controllers)
            controller.RemoveBonus(Concerning(controller, bonuses));
    }
}
