/*
 * Plays 160 seeded random moves that earn rewards or crash the game and shift its clock, and books
 * the expected rewards in a ledger kept apart from the wallet. A move books a reward as soon as it
 * is due, so between crashes the wallet may lag behind the ledger but not exceed it; after a crash
 * and restart the two must be equal. Chests, quests, master quests and spins pay in currencies of
 * their own, while idle earnings and refunds share coins. The other fields mirror what the game
 * has to remember, and Crash adapts them to the new time.
 */
using Tumbrix.Game.Tests.Rewards;
using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Idle;
using Tumbrix.Meta.Quests;
using Tumbrix.Meta.Refunds;
using Tumbrix.Meta.Wallet;
using Tumbrix.Meta.Wheel;

namespace Tumbrix.Game.Tests.Wallet;

/// <summary>Checks the rewards against a ledger of its own, which shows if a reward is paid twice or not at all.</summary>
public sealed class RewardLedgerTests : RewardTest
{
    const InventoryType OfChests = InventoryType.Diamond;
    const InventoryType OfQuests = InventoryType.KeyChestGold;
    const InventoryType OfMasterQuests = InventoryType.ExtraLife;
    const InventoryType OfSpins = InventoryType.BoosterDoubleDamage;
    const int Refund = 1000;
    const int MostIdleMinutes = 480;

    /// <summary>
    /// Zero stands twice, so about two crashes in nine leave the clock alone. Negative hours set it
    /// back.
    /// </summary>
    static readonly double[] HoursAway = [0, 0, 0.5, 5, 26, -3, 30 * 24, 365 * 24, -365 * 24];

    /// <summary>
    /// Unearned types need their zero too, because the ledger is compared with a wallet that lists
    /// all types.
    /// </summary>
    readonly Dictionary<InventoryType, long> ledger = InventoryManager.AllInventoryTypes.ToDictionary(type => type, _ => 0L);
    DateTime lastIdleClaim;
    DateTime day;
    /// <summary>
    /// 0 means nothing is claimed today, 1 the quest, 2 the master chest as well.
    /// </summary>
    int questsClaimed;
    int quickClaims;
    long refundOwed;

    public RewardLedgerTests()
    {
        FixChests();
        Game.With<BridgeDefenceConfig>(config => config.IsDefenceEnabled = false);
        Game.With<IdleRewardConfig>(config =>
        {
            config.IdleCoinRewards = TableOf(InventoryType.Coin, 1);
            config.IdleOtherRewards = [];
        });
        // A single slot leaves the spin one outcome, so Spin can book it without knowing the draw.
        Game.With<ReviveLuckyWheelConfig>(config => config.Steps = [new() { Slots = [new() { CurrencyType = OfSpins }] }]);
        Game.With<DailyQuestsConfig>(config =>
        {
            config.Pools = [new() { ObjectiveVariants = [QuestObjectiveType.Login] }];
            config.LoginConfig.RewardType = OfQuests;
            config.LoginConfig.RewardFormula = "1";
            config.MasterQuest.Rewards = new() { Resources = { [OfMasterQuests] = 1 } };
        });
    }

    IdleRewardManager Idle => Game.Get<IdleRewardManager>();

    [Theory]
    [InlineData(1, true)]
    [InlineData(2, false)]
    public void Every_reward_counts_exactly_once_through_crashes_and_clock_changes(int seed, bool withCloud)
    {
        Game.With<ServerConfig>(server => server.ServerFeatureEnabled = withCloud);
        Begin();
        day = Clock.Utc.Date;
        lastIdleClaim = Clock.Utc.AddHours(-1);
        var dice = new QVSeededRandom(seed);
        // The seed picks moves by index, so adding or reordering entries changes the run of both
        // seeds.
        Action[] moves =
        [
            BeginChest,
            TapBackground,
            () => Driver.Step(dice.Int(90)),
            ClosePopups,
            ClaimQuest,
            BeginMasterChest,
            ClaimIdle,
            ClaimQuick,
            Spin,
            () => Game.Get<ReviveLuckyWheelManager>().ClaimRewardsFromSlot(0, out _),
            ClaimRefund,
        ];
        for (int move = 0; move < 160; move++)
        {
            if (dice.Int(7) == 0)
                Crash(TimeSpan.FromHours(HoursAway[dice.Int(HoursAway.Length)]));
            else
                moves[dice.Int(moves.Length)]();
            // A reward paid twice breaks the upper bound at once. One still waiting in a popup
            // passes here and is settled by the next Crash.
            Assert.All(Game.Wallet(), held => Assert.InRange(held.Value, 0, ledger[held.Key]));
        }
        Crash(TimeSpan.Zero);

        Assert.All([OfChests, OfQuests, OfMasterQuests, OfSpins, InventoryType.Coin], type =>
            Assert.True(ledger[type] > 1, $"Too few {type}.")
        );
    }

    void Crash(TimeSpan away)
    {
        Restart(crash: true, away);
        Assert.Equal(ledger, Game.Wallet());
        // After the clock has been far ahead, the idle earnings start again from zero.
        if (lastIdleClaim > Clock.Utc.AddMinutes(MostIdleMinutes))
            lastIdleClaim = Clock.Utc;
        // This must run before the day is moved below, or a new day would not be noticed.
        if (Clock.Utc.Date > day)
            (questsClaimed, quickClaims) = (0, 0);
        // If the day is the 10th, a clock set back to the 8th keeps it, but the 7th replaces it.
        // The claims of the day stay counted in both cases.
        if (Clock.Utc.Date > day || Clock.Utc.Date < day.AddDays(-2))
            day = Clock.Utc.Date;
    }

    void BeginChest()
    {
        ClosePopups();
        ShowChest(ChestType.BossChest);
        ledger[OfChests] += Prize;
    }

    void ClaimQuest()
    {
        // The claim is also tried when it is used up, so that a second payment would show against
        // the ledger.
        Quests.ClaimQuest(Quests.ActiveQuestTrackers[0]);
        if (questsClaimed > 0)
            return;
        questsClaimed = 1;
        ledger[OfQuests]++;
    }

    void BeginMasterChest()
    {
        ClosePopups();
        ShowChest(ChestType.DailyQuestChest);
        if (questsClaimed != 1)
            return;
        questsClaimed = 2;
        ledger[OfMasterQuests]++;
    }

    void ClaimIdle()
    {
        ClosePopups();
        Idle.TryOpenPopup();
        // After 500 minutes 480 count. With the clock behind the last claim this is negative, and
        // the claim must be refused.
        double minutes = Math.Min((Clock.Utc - lastIdleClaim).TotalMinutes, MostIdleMinutes);
        long before = Coins;
        Assert.Equal(minutes >= 10, Idle.ClaimIdleReward());
        if (minutes < 10)
            return;
        Assert.Equal(minutes, Coins - before, tolerance: 1.1);
        ledger[InventoryType.Coin] += Coins - before;
        lastIdleClaim = Clock.Utc;
    }

    void ClaimQuick()
    {
        Idle.ClaimQuickReward();
        if (quickClaims++ < 2)
            ledger[InventoryType.Coin] += 240;
    }

    void Spin()
    {
        Game.Get<ReviveLuckyWheelManager>().SpinWithResult();
        ledger[OfSpins]++;
    }

    /// <summary>One call makes a refund, and the next call claims it in its popup.</summary>
    void ClaimRefund()
    {
        ClosePopups();
        if (refundOwed == 0)
        {
            refundOwed = Refund;
            using var oneWrite = Game.Get<PlayerDataManager>().SaveTogether();
            Game.Record<RefundData>().BridgeDefencePotentialRefund = Refund;
            Game.Get<PlayerDataManager>().Save<RefundData>();
            return;
        }
        Game.Get<RefundManager>().CheckRefundsOnInit();
        // Popups are let through just for this tap.
        HoldsPopups = false;
        Driver.Tap("RefundPopup/ClaimButton");
        HoldsPopups = true;
        ledger[InventoryType.Coin] += refundOwed;
        refundOwed = 0;
    }
}
