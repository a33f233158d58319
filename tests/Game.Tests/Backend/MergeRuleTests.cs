/*
 * Checks how each server container merges the record of one device with that of another. Holding
 * writes a record to Preferences and loads it into a container with its own PlayerDataManager, and
 * Uploaded passes a container through JSON, as if it came from the cloud. MergeWith then changes
 * the local side, which a test reads from Records or, after HardSaveAllData, from Preferences.
 * Containers of one type share one Preferences key, so the stored text is whatever was written
 * last. Most rules are rows of a table that one test runs in both directions, and the rest have
 * tests of their own.
 */
using Newtonsoft.Json.Linq;
using Tumbrix.Core.Boot;
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Boosters;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.Surroundings;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Economy;
using Tumbrix.Meta.Idle;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.Offers;
using Tumbrix.Meta.Offers.Endless;
using Tumbrix.Meta.PiggyRace;
using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Quests;
using Tumbrix.Meta.Refunds;
using Tumbrix.Meta.Skins;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Subscription;
using Tumbrix.Meta.Trade;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Backend;

/// <summary>The containers' merge rules: two copies must become equal whichever merges first, and stay equal afterwards.</summary>
public sealed class MergeRuleTests : EngineTest
{
    // Each rule gives the records of two devices, and what both devices must hold after the merge.
    // csharpier-ignore
    static readonly (Type Container, string One, string Other, string Merged)[] rules =
    [
        (typeof(ServerAppData), "{VersionsPlayed:[{VersionName:'1'}]}", "{}", "{VersionsPlayed:[{VersionName:'1'}]}"),
        (typeof(ServerLevelData), "{Level:9,FtueShieldUsedLevel:1}", "{Level:4,FtueShieldUsedLevel:3}", "{Level:9,FtueShieldUsedLevel:3}"),
        (typeof(ServerUpgradeData), "{keys:[60,61],values:[5,1]}", "{keys:[60,61],values:[2,7]}", "{keys:[60,61],values:[5,7]}"),
        (typeof(ServerUpgradeData), "{keys:[60],values:[9]}", "{keys:[60],values:[2],Resets:{keys:[60],values:[1]}}", "{keys:[60],values:[2]}"),
        (typeof(ServerSkinData), "{keys:[10],values:[3]}", "{}", "{keys:[10],values:[3]}"),
        (typeof(ServerStatData), "{keys:[20,60,200],values:[9,50,3]}", "{keys:[20,60,200],values:[4,0,1]}", "{keys:[20,60,200],values:[9,50,1]}"),
        // A statistic that only a later version will have.
        (typeof(ServerStatData), "{keys:[999],values:[9]}", "{keys:[999],values:[4]}", "{keys:[999],values:[9]}"),
        (typeof(ServerInventorySuperData), "{LastUpdateTime:2}", "{LastUpdateTime:1,SignUpReward:50}", "{LastUpdateTime:2,SignUpReward:50}"),
        (typeof(ServerItemSkinsData), "{SkinsPerWeapon:[{HostItemId:1,UnlockedIds:['a']}]}", "{SkinsPerWeapon:[{HostItemId:1,UnlockedIds:['a','b']},{HostItemId:2}]}", "{SkinsPerWeapon:[{HostItemId:1,UnlockedIds:['a','b']},{HostItemId:2}]}"),
        (typeof(ServerPerksData), "{Perks:[{},{}],LevelsPassed:2}", "{Perks:[{}],LevelsPassed:7,PerksCollected:true}", "{Perks:[{},{}],LevelsPassed:2,PerksCollected:true}"),
        (typeof(ServerPlayerAbilitiesData), "{TotalUsedCount:8}", "{TotalUsedCount:3}", "{TotalUsedCount:8}"),
        (typeof(ServerAbilityUnlockPopupData), "{UnlockedAbilityTypes:[1]}", "{BadgeSeenAbilityTypes:[2]}", "{UnlockedAbilityTypes:[1],BadgeSeenAbilityTypes:[2]}"),
        (typeof(ServerWeaponUnlockedPopupData), "{UnlockedWeaponIDs:[0,1]}", "{BadgeSeenWeaponIDs:[0,2]}", "{UnlockedWeaponIDs:[0,1],BadgeSeenWeaponIDs:[0,2]}"),
        (typeof(ServerUltimateUnlockedPopupData), "{UnlockedIDs:[1000]}", "{BadgeSeenIDs:[1001]}", "{UnlockedIDs:[1000],BadgeSeenIDs:[1001]}"),
        (typeof(ServerUnlockedCannonsData), "{UnlockedCannonIds:[0,1]}", "{BadgeSeenCannonIds:[0,2]}", "{UnlockedCannonIds:[0,1],BadgeSeenCannonIds:[0,2]}"),
        (typeof(ServerUnlockedThemesData), "{UnlockedThemeIds:[0,1],BadgeSeenThemeIds:[0,3]}", "{UnlockedPopupShownIds:[0,2]}", "{UnlockedThemeIds:[0,1],UnlockedPopupShownIds:[0,2],BadgeSeenThemeIds:[0,3]}"),
        (typeof(ServerBoostersData), "{IsFreeBoosterResourcesClaimed:true}", "{}", "{IsFreeBoosterResourcesClaimed:true}"),
        (typeof(ServerVuvarurData), "{PopupVuvarurClaimed:true}", "{}", "{PopupVuvarurClaimed:true}"),
        (typeof(ServerTradeHubData), "{IsUnlocked:true}", "{}", "{IsUnlocked:true}"),
        (typeof(ServerEconomyConversionData), "{IsConvertedNew:true,ConvertedTimestamp:5}", "{}", "{IsConvertedNew:true,ConvertedTimestamp:5}"),
        (typeof(ServerFreeUpgradeData), "{CooldownStartTime:9,CooldownDurationInSeconds:60,SelectedUpgradeType:60,CooldownByCostStartTime:1,CostUpgradeCountAfterCooldown:4}", "{CooldownStartTime:2,CooldownByCostStartTime:5,CostUpgradeCountAfterCooldown:1}", "{CooldownStartTime:9,CooldownDurationInSeconds:60,SelectedUpgradeType:60,CooldownByCostStartTime:5,CostUpgradeCountAfterCooldown:1}"),
        (typeof(ServerIdleRewardData), "{IdleRewardLastClaimTime:9,QuickRewardsEarned:2}", "{QuickRewardLastClaimTime:5}", "{IdleRewardLastClaimTime:9,QuickRewardLastClaimTime:5,QuickRewardsEarned:2}"),
        (typeof(ServerIdleRewardData), "{QuickRewardLastClaimTime:900000,QuickRewardsEarned:1}", "{QuickRewardLastClaimTime:5,QuickRewardsEarned:5}", "{QuickRewardLastClaimTime:900000,QuickRewardsEarned:1}"),
        (typeof(ServerFreeChestData), "{ClaimedChestCount:3,LastLeagueChestIndex:2}", "{NextGiftTime:9,HasShownChestKeysTutorial:true}", "{ClaimedChestCount:3,NextGiftTime:9,LastLeagueChestIndex:2,HasShownChestKeysTutorial:true}"),
        (typeof(ServerRefundData), "{RefundSkins:true,RefundIdleUpgrade:true,BridgeDefencePotentialRefund:{Value:7}}", "{RefundBackgrounds:true,RefundSkinsV2:true}", "{RefundBackgrounds:true,RefundSkins:true,RefundSkinsV2:true,RefundIdleUpgrade:true,BridgeDefencePotentialRefund:{Value:7}}"),
        (typeof(ServerRefundData), "{PendingLevelUpgradeRefund:true,PendingLevelUpgradeReward:{Value:7},LevelRefundCount:1}", "{}", "{PendingLevelUpgradeRefund:true,PendingLevelUpgradeReward:{Value:7}}"),
        (typeof(ServerRefundData), "{PendingLevelUpgradeRefund:true,LevelRefundCount:1,BridgeDefencePotentialRefund:{Value:7}}", "{LevelRefundCount:1,BridgeRefundCount:1}", "{PendingLevelUpgradeRefund:false,BridgeDefencePotentialRefund:{Value:0}}"),
        (typeof(ServerDailyQuestsData), "{LastRefreshTimestamp:90000}", "{LastRefreshTimestamp:10,LastSeenTimestamp:20,MasterQuest:{IsClaimed:true}}", "{LastRefreshTimestamp:90000,LastSeenTimestamp:20,MasterQuest:{IsClaimed:false}}"),
        (typeof(ServerDailyQuestsData), "{MasterQuest:{IsClaimed:true},StandardActiveQuestDatas:{keys:[1],values:[{CurrentObjectiveValue:{Value:9}}]}}", "{StandardActiveQuestDatas:{keys:[1],values:[{IsClaimed:true}]}}", "{MasterQuest:{IsClaimed:true},StandardActiveQuestDatas:{values:[{IsClaimed:true,CurrentObjectiveValue:{Value:9}}]}}"),
        (typeof(ServerPurchaseData), "{ExtraCannonEveryLevel:true,ChargedProducts:[{TransactionID:'a'}]}", "{BoughtAnyProductWhileNoAdsAfterAnyPurchaseWasActive:true}", "{ExtraCannonEveryLevel:true,BoughtAnyProductWhileNoAdsAfterAnyPurchaseWasActive:true,ChargedProducts:[{TransactionID:'a'}]}"),
        (typeof(ServerSubscriptionData), "{LastSubscriptionPayoutTime:9}", "{LastSubscriptionPayoutTime:2}", "{LastSubscriptionPayoutTime:9}"),
        (typeof(ServerStorePurchaseBonusData), "{FirstBonusSeenTimestamp:9}", "{FirstBonusSeenTimestamp:2}", "{FirstBonusSeenTimestamp:2}"),
        (typeof(ServerStorePurchaseBonusData), "{FirstBonusSeenTimestamp:9}", "{}", "{FirstBonusSeenTimestamp:9}"),
        (typeof(ServerStoreChestForAdsData), "{LastAdsTime:9,AdsAvailableCount:3}", "{LastAdsTime:2}", "{LastAdsTime:9,AdsAvailableCount:3}"),
        (typeof(ServerStoreCoinsForAdsData), "{CoinsLastAdsTime:9,CoinsAdsAvailableCount:3}", "{CoinsLastAdsTime:9,CoinsAdsAvailableCount:1}", "{CoinsLastAdsTime:9,CoinsAdsAvailableCount:1}"),
        (typeof(ServerStoreDiamondsForAdsData), "{LastAdsTime:9,AdsAvailableCount:3}", "{LastAdsTime:2}", "{LastAdsTime:9,AdsAvailableCount:3}"),
        (typeof(ServerStoreShardsData), "{ShardsLastAdsTime:9,ShardsAdsAvailableCount:3,ShardsBigType:20}", "{ShardsLastUpdateOffer:500000,ShardsAdsAvailableCount:1,ShardsSmallType:10}", "{ShardsLastAdsTime:9,ShardsAdsAvailableCount:1,ShardsLastUpdateOffer:500000,ShardsSmallType:10,ShardsBigType:0}"),
        (typeof(ServerStoreShardsData), "{ShardsLastUpdateOffer:5,ShardsBigAvailableCount:1}", "{ShardsLastUpdateOffer:5,ShardsSmallAvailableCount:1}", "{ShardsBigAvailableCount:0,ShardsSmallAvailableCount:0}"),
        (typeof(ServerStoreShardsData), "{ShardsLastUpdateOffer:900000,ShardsLastAdsTime:5,ShardsAdsAvailableCount:1,ShardsBigAvailableCount:1}", "{ShardsLastUpdateOffer:5,ShardsLastAdsTime:5}", "{ShardsAdsAvailableCount:1,ShardsBigAvailableCount:1}"),
        (typeof(ServerStoreShardsData), "{ShardsLastUpdateOffer:9,FreeAvailableCount:1,ShardsBigAvailableCount:1,ShardsBigType:20}", "{ShardsLastUpdateOffer:5,ShardsAdsAvailableCount:1,ShardsBigType:10}", "{ShardsLastUpdateOffer:9,FreeAvailableCount:0,ShardsAdsAvailableCount:0,ShardsBigAvailableCount:0,ShardsBigType:20}"),
        (typeof(ServerStoreProgressiveRewardsData), "{LastRefreshTimestamp:900000,ClaimedRewardsCount:1,CurrentRewards:[{}]}", "{LastRefreshTimestamp:2,ClaimedRewardsCount:4}", "{LastRefreshTimestamp:900000,ClaimedRewardsCount:1,CurrentRewards:[{}]}"),
        (typeof(ServerStoreProgressiveRewardsData), "{LastRefreshTimestamp:9,ClaimedRewardsCount:1,CurrentRewards:[{}]}", "{LastRefreshTimestamp:2,ClaimedRewardsCount:4}", "{LastRefreshTimestamp:9,ClaimedRewardsCount:4,CurrentRewards:[{}]}"),
        (typeof(ServerEndlessIap1Data), "{StartTimestamp:9,RewardIndex:1}", "{StartTimestamp:2,RewardIndex:6,RvCounter:2}", "{StartTimestamp:9,RewardIndex:1,RvCounter:0}"),
        (typeof(ServerEndlessIap2Data), "{StartTimestamp:9,RewardIndex:1}", "{StartTimestamp:9,RewardIndex:6,RvCounter:2}", "{StartTimestamp:9,RewardIndex:6,RvCounter:2}"),
        (typeof(ServerClaimedRaceData), "{ClaimedRaceId:3,ClaimTime:9}", "{ClaimedRaceId:7,ClaimTime:2}", "{ClaimedRaceId:3,ClaimTime:9}"),
        (typeof(ServerPreLevelStarterPackData), "{LastShownLevel:9}", "{LastShownLevel:2}", "{LastShownLevel:9}"),
        (typeof(ServerTimedOffersQueueData), "{Items:[{StartTimestamp:5,IsOver:true}]}", "{Items:[{StartTimestamp:5}]}", "{Items:[{IsOver:true}]}"),
        (typeof(ServerMapEnergyData), "{AccumulatingStarted:true,QuickRefillLastClaimTime:900000,QuickRefillsEarned:1}", "{EnergyLastClaimTime:5,QuickRefillsEarned:4,FreeRefillsClaimed:2}", "{AccumulatingStarted:true,EnergyLastClaimTime:5,QuickRefillLastClaimTime:900000,QuickRefillsEarned:1,FreeRefillsClaimed:2}"),
        (typeof(ServerMapEnergyData), "{QuickRefillLastClaimTime:9,QuickRefillsEarned:1}", "{QuickRefillLastClaimTime:5,QuickRefillsEarned:4}", "{QuickRefillLastClaimTime:9,QuickRefillsEarned:4}"),
        (typeof(ServerMapEnergyData), "{MapStart:7}", "{MapStart:1,QuickRefillLastClaimTime:9,QuickRefillsEarned:4,FreeRefillsClaimed:4}", "{MapStart:7,QuickRefillLastClaimTime:0,QuickRefillsEarned:0,FreeRefillsClaimed:0}"),
    ];

    /// <summary>
    /// Passes the index of the row and not its contents, so the runner has only a string and a
    /// number to show. Several rows share a container, so the index also tells their cases apart. A
    /// new row in the table needs no change here.
    /// </summary>
    public static IEnumerable<object[]> Rules => rules.Select((rule, row) => new object[] { rule.Container.Name, row });

    /// <summary>
    /// Merges field by field where the row expects it: levels 5 and 1 against 2 and 7 must end as 5
    /// and 7 from either side. Other rows let one side win as a whole: power 9 loses to power 2
    /// when the latter comes with one more reset.
    /// </summary>
    [Theory]
    [MemberData(nameof(Rules))]
    public void Both_devices_end_with_the_better_of_the_two(string name, int row)
    {
        var (container, one, other, merged) = rules[row];
        // The same pair runs with the sides swapped, and both runs are held against the same
        // expected record. A rule that favours the local or the cloud side on a tie fails in one
        // of the two.
        foreach (var (here, there) in ((string, string)[])[(one, other), (other, one)])
        {
            // The local record is loaded before the loop, because the other side's Holding call
            // overwrites the same key in Preferences.
            var local = Holding(container, here);
            // The second round merges the same other record into the result of the first. A rule
            // that adds values up instead of choosing between them would pass once and then drift.
            for (var meetings = 0; meetings < 2; meetings++)
            {
                local.MergeWith(Uploaded(Holding(container, there)), isMergeAccounts: false);
                // Without this save, the key would still hold the other side's record, which
                // Holding wrote one line earlier, and the check would read that.
                local.Records.HardSaveAllData();
                var stored = Preferences.Get(KeyOf(container));
                // Members that the row does not name are ignored, but a named member that is
                // missing fails. Lists must match in length and order, so an extra entry in a list
                // fails too.
                Assert.True(Holds(JToken.Parse(stored), JToken.Parse(merged)), $"{name} ends as {stored}, not {merged}");
            }
        }
    }

    /// <summary>
    /// The timestamps already follow the wall clock, so the zone's offset must not be added again.
    /// Hours 8 and 20 share a date and the claim stays; with 9 hours added they would be 17 and 29,
    /// on two dates. Hours 20 and 26 are on two dates; with 9 added, 29 and 35 would share one.
    /// Each row therefore fails if the offset is applied.
    /// </summary>
    [Theory]
    [InlineData(9, 8, 20, true)]
    [InlineData(-8, 2, 20, true)]
    [InlineData(9, 20, 26, false)]
    public void A_quest_day_is_the_date_on_the_wall_clock_in_every_zone(int zone, int claimedAtHour, int drawnAtHour, bool staysClaimed)
    {
        Clock.Zone = TimeZoneInfo.CreateCustomTimeZone("Abroad", TimeSpan.FromHours(zone), null, null);
        var local = Quests(claimedAtHour, isClaimed: true);

        // The cloud's quests are the later ones and are not claimed. On the same date the local
        // claim has to survive, and on a new date the fresh quests have to win.
        local.MergeWith(Uploaded(Quests(drawnAtHour, isClaimed: false)), isMergeAccounts: false);

        Assert.Equal(staysClaimed, local.Records.Get<DailyQuestsData>().MasterQuest.IsClaimed);

        static BaseServerData Quests(int hour, bool isClaimed)
        {
            var device = Holding(typeof(ServerDailyQuestsData), "{}");
            // The hour counts from the zero of the timestamps, in seconds, so 26 means two o'clock
            // on the second day. The values are set on the loaded record, and Uploaded copies them
            // into the container afterwards.
            device.Records.Get<DailyQuestsData>().LastRefreshTimestamp = TimeSpan.FromHours(hour).TotalSeconds;
            device.Records.Get<DailyQuestsData>().MasterQuest.IsClaimed = isClaimed;
            return device;
        }
    }

    /// <summary>
    /// The higher tier wins for each item on its own: 1000 keeps the local 3, 1001 takes the
    /// cloud's 4, and 1002 is added although only the cloud has it.
    /// </summary>
    [Fact]
    public void Items_of_both_sides_stay_each_at_its_higher_tier()
    {
        var local = Holding(typeof(ServerItemsData), "{}");
        var cloud = Holding(typeof(ServerItemsData), "{}");
        Own(local, (1000, 3), (1001, 1));
        Own(cloud, (1000, 2), (1001, 4), (1002, 1));

        local.MergeWith(Uploaded(cloud), isMergeAccounts: false);
        // Compares the whole sequence, so an item that appears twice or in another order fails as
        // well.
        Assert.Equal([(1000, 3), (1001, 4), (1002, 1)], local.Records.Get<ItemsData>().Items.Select(i => (i.Data.GetId(), i.Data.Level)));

        static void Own(BaseServerData device, params (int Id, int Tier)[] ultimates)
        {
            foreach (var (id, tier) in ultimates)
                device.Records.Get<ItemsData>().AddItem(new UltimateItem(id) { Data = { Level = tier } });
        }
    }

    /// <summary>
    /// This rule depends on the direction: mark 1 disappears and mark 2 is no longer shown, though
    /// the local side had both. It can't be a row of the table, where both directions must give the
    /// same result.
    /// </summary>
    [Fact]
    public void The_clouds_teasing_marks_replace_the_local_ones()
    {
        var local = Holding(typeof(ServerItemsTeasingData), "{Items:[{Id:1,IsTeasingShown:true},{Id:2,IsTeasingShown:true}]}");
        var cloud = Holding(typeof(ServerItemsTeasingData), "{Items:[{Id:2},{Id:3,IsTeasingShown:true}]}");

        local.MergeWith(Uploaded(cloud), isMergeAccounts: false);
        // The cloud's record was the last one written under this key, so the save is needed for
        // the check to read the merged one.
        local.Records.HardSaveAllData();

        var stored = JToken.Parse(Preferences.Get(KeyOf(typeof(ServerItemsTeasingData)))).ToObject<ItemsTeasingData>()!;
        Assert.Equal([(2, false), (3, true)], stored.Items.Select(item => (item.Id, item.IsTeasingShown)));
    }

    /// <summary>
    /// The later wallet has 40 diamonds, and the buyer paid for 500. Holding 510, the buyer can
    /// still have all 500, which makes 540; holding 120, only those are left, which makes 160. At a
    /// first meeting, 20 against 40 makes 60, while 510 against 40 stays 510, because the buyer's
    /// own balance already includes the purchase.
    /// </summary>
    [Theory]
    [InlineData(false, 510, 540)]
    [InlineData(false, 120, 160)]
    [InlineData(true, 20, 60)]
    [InlineData(true, 510, 510)]
    public void What_was_bought_and_not_spent_is_carried_into_the_wallet_that_stays_and_only_once(
        bool isFirstMeeting,
        int buyerHolds,
        int expected
    )
    {
        var buyer = Wallet(buyerHolds, time: 100);
        var later = Wallet(40, time: 200);
        // Only the list of purchases is filled here. The balance that Wallet sets already counts
        // these diamonds, less what was spent.
        buyer.Records.Get<InventorySuperData>().Paid.Add(new("t1", InventoryType.Diamond, 500));

        // Except at a first meeting, the later wallet changes once more before the buyer's wallet is merged into it.
        buyer.MergeWith(Uploaded(later), isFirstMeeting);
        later.Records.Get<InventorySuperData>().LastUpdateTime += isFirstMeeting ? 0 : 1;
        // The purchase travels along in both wallets, so a second round would carry it again if
        // the merge did not recognise it: 540 would become 1040.
        for (var meetings = 0; meetings < 2; meetings++)
        {
            // The order matters within a round: the later wallet takes in the purchase first, and
            // the buyer then receives the result, so both can be compared after each round.
            later.MergeWith(Uploaded(buyer), isMergeAccounts: false);
            buyer.MergeWith(Uploaded(later), isMergeAccounts: false);
            Assert.All([buyer, later], device =>
                Assert.Equal(expected, (int)device.Records.Get<InventorySuperData>().Get(InventoryType.Diamond))
            );
        }

        static BaseServerData Wallet(int diamonds, long time) =>
            Holding(typeof(ServerInventorySuperData), $"{{keys:['Diamond'],values:[{{Value:{diamonds}}}],LastUpdateTime:{time}}}");
    }

    /// <summary>
    /// The record's type is the last type argument of the container's base class, so
    /// ServerItemsTeasingData gives "Tumbrix_ItemsTeasingData". A container that derives from its
    /// generic base through another class would break this lookup.
    /// </summary>
    static string KeyOf(Type container) => "Tumbrix_" + container.BaseType!.GenericTypeArguments[^1].Name;

    /// <summary>The container of a device whose save holds this record.</summary>
    static BaseServerData Holding(Type container, string record)
    {
        // The record has to be stored before PreInit, which loads it. Anything stored under this
        // key before is lost, so a test that needs an earlier result must read it first.
        Preferences.Set(KeyOf(container), record);
        // Creates the container by its type, which therefore needs a public constructor without
        // parameters. Records is set by hand, since no DI container does it here.
        var device = (BaseServerData)Activator.CreateInstance(container)!;
        device.Records = new PlayerDataManager();
        device.Records.PreInit();
        return device;
    }

    static BaseServerData Uploaded(BaseServerData container)
    {
        // Tests change the record and not the container, so the values have to be copied over
        // before writing. Reading the text back gives a separate object, so the merge can't share
        // lists with the device it came from, and a member that is not written to JSON is lost, as
        // it would be on the way through the cloud.
        container.CopyFromRecord();
        return ContainerJson.CreateFromRawData(container.GetType(), ContainerJson.Write(container, "other"))!;
    }

    /// <summary>Compares only the members that are expected.</summary>
    static bool Holds(JToken? actual, JToken expected) =>
        expected switch
        {
            JObject members => actual is JObject && members.Properties().All(member => Holds(actual[member.Name], member.Value)),
            JArray items => actual is JArray list && list.Count == items.Count && list.Zip(items, Holds).All(holds => holds),
            _ => actual is JValue value && value.CompareTo((JValue)expected) == 0,
        };
}
