using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Perks.Controllers;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Perks;

/// <summary>Draws the perks that are offered or dropped. The player doesn't hold them yet.</summary>
sealed class PerkOffers(IReadOnlyList<IPerkController> controllers, HeldPerks held)
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    /// <summary>True after a run's first win, if the player holds no perks. All cards of the offer can then be taken together.</summary>
    public bool CanClaimAll => held.Record is { LevelsPassed: 1, Perks: [] };

    ExtraPerkConfig Extra => remoteConfigsManager.ExtraPerkConfig;

    float ExtraChancePercent => Math.Max(Extra.StartingChancePercent, held.Record.ExtraPerkChancesPercent);

    /// <summary>Draws the cards of an offer, each of a different kind. Returns none if no offer is due or no kind fits.</summary>
    public PerkData[] Draw(bool preLevel)
    {
        int levelsPassed = preLevel ? 1 : held.Record.LevelsPassed;
        if (!remoteConfigsManager.PerksConfig.IsOfferDue(levelsPassed))
            return [];

        // Won battles on the map raise LevelsPassed as well. Wins from before the choice must not shorten the time that the perk lasts.
        int passedWhenChosen = Math.Max(levelsPassed, held.Record.LevelsPassed);
        List<PerkData> offer = [];
        foreach (var rarity in DrawRarities(levelsPassed))
        {
            var kinds = Eligible(rarity).FindAll(kind => offer.All(perk => perk.Type != kind));
            if (kinds.Count > 0)
                offer.Add(Make(kinds[Rng.Range(0, kinds.Count)], rarity, passedWhenChosen));
        }
        return [.. offer];
    }

    public PerkData? DrawExtra(PerkData[] offer)
    {
        if (
            !Extra.IsEnabled
            || CanClaimAll
            || offer.Any(perk => perk.Rarity >= PerkRarity.Rare)
            || Rng.Range(0f, 100f) > ExtraChancePercent
        )
            return null;

        var rarity = DrawExtraRarity(offer);
        var kinds = Eligible(rarity);
        if (kinds.Count == 0)
            return null;
        var groups = rarity == PerkRarity.Uncommon ? Extra.UncommonWeightGroups : Extra.RareWeightGroups;
        float[] weights = [.. kinds.Select(kind => Array.Find(groups, group => group.Perks.Contains(kind))?.Weight ?? 0)];
        return Make(kinds[RandomExtra.WeightedIndex(weights)], rarity, held.Record.LevelsPassed);
    }

    /// <summary>Resets the chance of an extra perk if the offer had one, and raises the chance otherwise. Not called for rerolls.</summary>
    public void NoteExtra(bool wasOffered)
    {
        held.Record.ExtraPerkChancesPercent = wasOffered
            ? Extra.StartingChancePercent
            : Math.Min(ExtraChancePercent + Extra.DeltaChancePercent, 100);
        held.Save();
    }

    /// <summary>Makes the perk that a ball will drop. If the perk isn't allowed, its type is <see cref="PerkType.None"/>.</summary>
    public PerkData DrawDrop(PerkType type, PerkRarity rarity, List<PerkData> generatedPerks)
    {
        bool mayDrop =
            controllers.Of(type) is { } controller
            && controller.Config.RowOf(rarity) is { } row
            && (levelManager.Model is not { } level || row.EnableForLevelType.HasFlag(level.Parameters.LevelType))
            && controller.CanApply(controllers, rarity, [.. held.Current, .. generatedPerks]);
        return Make(mayDrop ? type : PerkType.None, rarity, levelsPassed: 0);
    }

    static PerkData Make(PerkType type, PerkRarity rarity, int levelsPassed) =>
        new()
        {
            Type = type,
            Rarity = rarity,
            ClaimTime = TrustedTime.Timestamp,
            ConsecutiveLevelsPassed = levelsPassed,
        };

    List<PerkType> Eligible(PerkRarity rarity) =>
        [
            .. controllers
                .Where(controller => controller.CanApply(controllers, rarity, held.Record.Perks))
                .Select(controller => controller.Type),
        ];

    List<PerkRarity> DrawRarities(int levelsPassed)
    {
        var slots = (remoteConfigsManager.PerksConfig.ShapeFor(levelsPassed)?.Presets ?? []).GroupBy(
            row => row.SlotId,
            (_, rows) => rows.ToArray()
        );
        return [.. slots.Select(rows => rows[RandomExtra.WeightedIndex([.. rows.Select(row => row.Chance)])].Rarity)];
    }

    // The extra perk must be rarer than the free cards. An uncommon extra perk costs a video or a ticket, so one of them must be available.
    PerkRarity DrawExtraRarity(PerkData[] offer)
    {
        bool canWatch = inventoryManager.Get(InventoryType.Vuvarur) >= 1 || TamsekKelto.IsRewardedVideoAvailable();
        if (!canWatch || offer.Any(perk => perk.Rarity >= PerkRarity.Uncommon))
            return PerkRarity.Rare;
        float uncommon = Extra.UncommonWeightGroups.Sum(group => group.Weight);
        float rare = Extra.RareWeightGroups.Sum(group => group.Weight);
        return Rng.Range(0, uncommon + rare) < uncommon ? PerkRarity.Uncommon : PerkRarity.Rare;
    }
}
