using Tumbrix.Meta.Offers;
using Tumbrix.Meta.Offers.Sources;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Autoplay;

/// <summary>Marks the starter pack and the shard packs as over if the player's level has reached them.</summary>
sealed class OffersHeadStart : IHeadStart
{
    /// <summary>The levels from which <see cref="PredefinedTimedOffersConfig"/> offers each item's shards.</summary>
    static readonly (int Level, InventoryType Shard)[] packs =
    [
        (11, InventoryType.ShardAbilityShockWave),
        (30, InventoryType.ShardWeaponBoomerang),
        (45, InventoryType.ShardUltimateBfg),
    ];

    public void Give(PlayerDataManager save, int level)
    {
        var offers = save.Get<TimedOffersQueueData>().Items;
        if (level >= RemoteConfigs.GetItemOrDefault<StarterPackOffersConfig>().MinLevelToShow)
            offers.Add(new() { Type = TimedOfferType.StarterPack, IsOver = true });
        foreach (var pack in packs.Where(pack => level >= pack.Level))
            offers.Add(
                new()
                {
                    Type = TimedOfferType.Predefined,
                    Id = (int)pack.Shard,
                    IsOver = true,
                }
            );
        save.Save<TimedOffersQueueData>();
    }
}
