namespace Tumbrix.Gameplay.Perks.Controllers;

/// <summary>Converts perks and bonuses to <see cref="Share"/>s, so that subclasses can treat both alike.</summary>
abstract class APerkController(PerkType type) : IPerkController
{
    [Inject]
    protected readonly RemoteConfigsManager RemoteConfigsManager = null!;

    public PerkType Type => type;

    public BasePerkConfig Config => RemoteConfigsManager.PerksConfig.Of(type);

    public void ApplyPerk(PerkData[] perkData) => Change(SharesOf(perkData), Apply);

    public void ApplyBonus(BaseBonusData[] bonuses) => Change(SharesOf(bonuses), Apply);

    public void RemovePerk(PerkData[] perkData) => Change(SharesOf(perkData), Remove);

    public void RemoveBonus(BaseBonusData[] bonuses) => Change(SharesOf(bonuses), Remove);

    public virtual bool CanApply(IReadOnlyList<IPerkController> perkControllers, PerkRarity rarity, IReadOnlyList<BasePerkData> data) =>
        Config.RowOf(rarity) is { } row && (row.Requirements ?? []).All(requirement => IsMet(requirement, perkControllers, data));

    /// <summary>Never called with an empty array.</summary>
    protected abstract void Apply(Share[] shares);

    /// <inheritdoc cref="Apply"/>
    protected abstract void Remove(Share[] shares);

    static void Change(Share[] shares, Action<Share[]> change)
    {
        if (shares.Length > 0)
            change(shares);
    }

    static bool IsMet(
        BasePerkConfig.PerkRequirement requirement,
        IReadOnlyList<IPerkController> controllers,
        IReadOnlyList<BasePerkData> held
    )
    {
        // A requirement with several flags matters only when lost perks are bought back, so it counts as met here.
        if (requirement.BonusType != PerkBonusType.None && !Enum.IsDefined(requirement.BonusType))
            return true;
        return requirement.IsMetBy(controllers.StrengthOf(held, requirement.BonusType))
            ?? throw new ArgumentOutOfRangeException(nameof(requirement), requirement.Operator, "There is no such operator.");
    }

    static Share[] SharesOf(BaseBonusData[] bonuses) => [.. bonuses.Select(bonus => new Share(bonus.GetKey(), bonus.Value, Rarity: null))];

    Share[] SharesOf(PerkData[] perks) =>
        [
            .. from perk in perks
            let row = Config.RowOf(perk.Rarity)
            where row is not null
            select new Share(perk.GetKey(), row.BonusValue, perk.Rarity),
        ];

    /// <summary>What one perk or one bonus adds. A bonus has no rarity.</summary>
    protected readonly record struct Share(string Key, float Value, PerkRarity? Rarity);
}
