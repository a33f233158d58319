using Tumbrix.Core.Boot;
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.Quests;
using Tumbrix.Meta.Rewards;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Meta.Chests;

/// <summary>
/// Keeps each owed reward in the save until it is granted. If the game is closed before that, the reward is granted at the next start.
/// </summary>
public sealed class OwedRewards : IInitializable
{
    const float NoticeSeconds = 3;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly RewardManager rewardManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly FreeChestManager freeChestManager = null!;

    [Inject]
    readonly LeagueManager leagueManager = null!;

    [Inject]
    readonly UiPreloader uiPreloader = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly SplashScreenController splashScreenController = null!;

    [Inject]
    readonly QuestsManager? questsManager;

    List<OwedReward> Debts => playerDataManager.Get<RewardData>().Owed;

    public void Init()
    {
        if (Debts.ToList() is [_, ..] left)
            uiPreloader.RunWhenReady(() => App.Start(SettleFromLastRun(left)));
    }

    internal OwedReward OweChest(ChestType chest, bool isSecond)
    {
        var debt = new OwedReward
        {
            Chest = chest,
            IsSecond = isSecond,
            Placement = chest.GetPlacementType(isSecond),
        };
        if (!isSecond && chest == ChestType.DailyChest)
            debt.Deed = $"{chest} {playerDataManager.Get<FreeChestData>().ClaimedChestCount}";
        if (!isSecond && chest == ChestType.LeagueChest)
            debt.Deed = $"{chest} {leagueManager.UnrewardedLeagueIndex + 1}";
        // The rewards are noted now, because the day's master quest may be gone when the chest opens.
        if (chest == ChestType.DailyQuestChest && questsManager?.Daily?.MasterQuestTracker is { } master)
            if (isSecond || master.State == QuestStateType.Claimable)
                debt.Rewards = master.GetRewards();
        return Owe(debt);
    }

    public OwedReward Owe(OwedReward debt)
    {
        using var oneWrite = playerDataManager.SaveTogether();
        Debts.Add(debt);
        playerDataManager.Save<RewardData>();
        return debt;
    }

    /// <summary>Grants the owed reward and returns its contents. Returns null if the reward is unknown or no longer owed.</summary>
    public Currencies<SuperNumber>? Settle(OwedReward debt)
    {
        using var oneWrite = playerDataManager.SaveTogether();
        if (!Debts.Remove(debt))
            return null;
        playerDataManager.Save<RewardData>();
        using var once = inventoryManager.Once($"{debt.Deed}");
        var rewards = Grant(debt);
        if (!debt.IsSecond)
            freeChestManager.GiftOpened(debt.Chest);
        return rewards;
    }

    IEnumerator<Wait> SettleFromLastRun(List<OwedReward> left)
    {
        // Quest chests come last, because they have to wait for the quests. If a league chest waited too, the game would offer it again.
        foreach (var debt in left.OrderBy(debt => debt.Chest == ChestType.DailyQuestChest))
        {
            while (debt.Chest == ChestType.DailyQuestChest && questsManager?.IsPrepared == false)
                yield return Wait.Frame;
            Settle(debt);
        }
        yield return Wait.Until(() => !splashScreenController.View.IsShown);
        TinyMessageUtils.ShowTinyMessage(uiManager, Localization.GetTranslation("REWARD_DELIVERED"), NoticeSeconds);
    }

    Currencies<SuperNumber>? Grant(OwedReward debt) =>
        debt.Chest switch
        {
            ChestType.BossChest => rewardManager.GetAndClaimBossChestReward(debt.Placement),
            ChestType.DailyChest => rewardManager.GetAndClaimDailyChestReward(debt.Placement),
            ChestType.TournamentChest => rewardManager.Grant(rewardManager.GetTournamentChestReward(), debt.Placement),
            ChestType.LeagueChest => GrantLeagueChest(debt.Placement),
            ChestType.ShopChestSilver => rewardManager.GetShopChestReward(debt.Placement),
            ChestType.ShopChestGold => rewardManager.GetShopPremiumChestReward(debt.Placement),
            ChestType.MapEventChest => rewardManager.GetAndClaimMapEventChestReward(debt.Placement) ?? Nothing("Rewards is null!"),
            ChestType.SnakeChest => rewardManager.GetAndClaimSnakeChestReward(debt.Placement),
            ChestType.DragonChest => rewardManager.GetAndClaimDragonChestReward(debt.Placement),
            ChestType.FallingBlocks => rewardManager.GetAndClaimBlocksChestReward(debt.Placement),
            ChestType.DestroyableFloorChest => rewardManager.GetAndClaimDestroyableFloorChestReward(debt.Placement),
            ChestType.DailyQuestChest => GrantQuestChest(debt),
            ChestType.StoreProgressiveReward => Nothing("Progressive chest rewards are missing."),
            _ when debt.Rewards.Resources.Count > 0 => rewardManager.Grant(debt.Rewards, debt.Placement),
            _ => Nothing("Don't have option for this chest type"),
        };

    static Currencies<SuperNumber>? Nothing(string why)
    {
        Log.Error(why);
        return null;
    }

    Currencies<SuperNumber> GrantLeagueChest(ItemPlacement placement)
    {
        var rewards = rewardManager.GetLeagueChestReward(recalculate: false);
        // The chest is granted before the index below grows. Otherwise the player would get the next league's chest.
        rewardManager.CollectLeagueChestReward(placement);
        // Each chest raises the index by only one, so that a player who has climbed two leagues gets two chests.
        if (leagueManager.IsChestOwed)
            playerDataManager.Get<FreeChestData>().LastLeagueChestIndex++;
        playerDataManager.Save<FreeChestData>();
        return rewards;
    }

    Currencies<SuperNumber> GrantQuestChest(OwedReward debt) =>
        questsManager?.Daily is { } daily && (debt.IsSecond || daily.MasterQuestTracker.State == QuestStateType.Claimable)
            ? daily.ClaimMasterQuest(debt.Placement, silent: debt.IsSecond)
            : rewardManager.Grant(debt.Rewards, debt.Placement);
}
