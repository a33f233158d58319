/*
 * Builds the default rewards of the league chests, one entry for each league from 0 to 8. ShardsOf
 * picks the shards, and Default wraps them in a reward whose condition names the league.
 */
using Tumbrix.Meta.Rewards;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Chests;

/// <summary>The chest for a promotion: shards of the barrier and of the saw in turn, and of both for the last promotion.</summary>
public sealed class LeagueChestConfig : RemoteConfigs
{
    const int LastLeague = 8;

    [ShortKey("_R"), Replace]
    public SerializableKeyValuePair<string, CurrenciesReward[]>[] LeagueChestReward =
    [
        .. Enumerable.Range(0, LastLeague + 1).Select(Default),
    ];

    public override string MinVersion => "3.3.0.0";
    public override string BuiltInJsonText => LocalCopyText;

    /// <summary>
    /// The last league is tested first, because 8 is even and would otherwise give only barrier
    /// shards.
    /// </summary>
    static InventoryType[] ShardsOf(int league) =>
        league == LastLeague ? [InventoryType.ShardAbilityBarrier, InventoryType.ShardWeaponSaw]
        : league % 2 == 0 ? [InventoryType.ShardAbilityBarrier]
        : [InventoryType.ShardWeaponSaw];

    static SerializableKeyValuePair<string, CurrenciesReward[]> Default(int league)
    {
        // The quantity equals the number of shard types, so league 8 gives both. Leagues 0 and 1
        // give 40 of a shard, later ones 100.
        var reward = new CurrenciesReward
        {
            UniqueQuantityWeights = [new(1, ShardsOf(league).Length)],
            TypeWeights =
            [
                .. ShardsOf(league)
                    .Select(shard => new SerializableKeyValuePair<InventoryType, SerializableKeyValuePair<float, string>>(
                        shard,
                        new(1, league < 2 ? "40" : "100")
                    )),
            ],
            ShouldBeUnique = true,
        };
        // Doubled braces leave a literal {li}, so league 3 gives IIF({li}=3, '1', '0').
        return new(FormattableString.Invariant($"IIF({{li}}={league}, '1', '0')"), [reward]);
    }
}
