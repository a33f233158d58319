/*
 * Works out which currencies a lost level can pay as a bonus, shows them beside a video button and
 * pays them out once the video is earned. Offer gets the bonus from Due and, if it can be paid,
 * lets Show fill the header, rows and button. A tap runs Claim, which hides the view and starts
 * the video; its callback then adds the amounts to the inventory. The bonus field carries the
 * state from Offer to Claim, so Offer or Sample must have set it before a tap.
 */
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Levels.Rewards;
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Economy;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.PiggyRace;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.LevelFlow.Loot;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Defeat;

/// <summary>Offers a bonus for watching a video after a lost level. A tap on its button hides the offer.</summary>
sealed class DefeatBonusView : View
{
    const int PiggyCoinFactor = 2;

    Label header = null!;
    LootRow rows = null!;
    RVButton claimButton = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly LevelResourceManager levelResourceManager = null!;

    [Inject]
    readonly EconomyManager economyManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly GameAdsManager gameAdsManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly ServerPiggyRaceManager serverPiggyRaceManager = null!;

    [Inject]
    readonly RunningMap? runningMap;

    DefeatBonus bonus;
    Tween shake;

    /// <summary>
    /// Computed anew at each read from what the level resource manager reports: 7 collected coins
    /// give 14.
    /// </summary>
    SuperNumber PiggyCoins => levelResourceManager.GetCollectedPiggyCoinsBeforeDie() * PiggyCoinFactor;

    protected override Element Sketch() =>
        Card(
                "purple",
                Column(header = Strong(), rows = Insert<LootRow>()).Gaps(8).Grow(),
                claimButton = Insert<RVButton>().Named("ClaimButton")
            )
            .FullWidth();

    /// <summary>Shows the offer if the level has a bonus and there is a video or a ticket to pay for it.</summary>
    public void Offer()
    {
        bonus = Due();
        bool canBePaid = TamsekKelto.IsRewardedVideoAvailable() || claimButton.IsVuvarurAvailable;
        IsShown = canBePaid && levelManager.LevelParametersConfig.RVBonusOnLose && !bonus.IsEmpty;
        if (IsShown)
            Show();
    }

    public override void Sample()
    {
        // Sets the bonus directly instead of asking Due, so no level is needed. With coins alone
        // the header key is BONUS_COINS.
        bonus = new(1250, null, null);
        Show();
    }

    protected override void OnCreate() => claimButton.OnClicked += Claim;

    protected override void OnDisable() => shake.Kill();

    /// <summary>
    /// Without a level model the result is null, which the comparison turns into false.
    /// </summary>
    bool Drops(LevelDropType type) => levelManager.Model?.Parameters.DropTypes.Contains(type) == true;

    /// <summary>
    /// A currency that fails its conditions becomes null, which DefeatBonus takes as not offered.
    /// If all three are null, the bonus is empty and Offer keeps the view hidden.
    /// </summary>
    DefeatBonus Due()
    {
        bool hasCoins = economyManager.CanShowBonusCoins() && levelManager.LevelParametersConfig.CanClaimCoinsOnGameOver;
        bool hasPiggyCoins = PiggyCoins > 0 && Drops(LevelDropType.PiggyCoin) && serverPiggyRaceManager.IsStarted;
        // Without a running map the whole product is null, so no metal is offered even if the
        // level drops it.
        var metal = runningMap?.BattleReward * remoteConfigsManager.MapEventConfig.BonusMetalMultiplier;
        return new(
            hasCoins ? economyManager.GetGameOverCoinsValue() : null,
            hasPiggyCoins ? PiggyCoins : null,
            Drops(LevelDropType.MapMetal) ? metal : null
        );
    }

    void Show()
    {
        header.Say(bonus.HeaderKey);
        rows.Show(bonus.Rows());
        // Metal decides the tag even when piggy coins are offered too. Claim picks the placement
        // by the same test, so the two must change together.
        claimButton.RvTag = bonus.Metal is null ? RewardedVideoTag.BonusCoins : RewardedVideoTag.BonusMetal;
        // A shake that was killed halfway can leave the button tilted, so each new one starts from
        // a straight button.
        claimButton.Transform.LocalAngle = 0;
        var punch = claimButton.Transform.PunchRotation(new(0, 0, 7), 1, vibrato: 7, elasticity: 0);
        // The loop has no end of its own; OnDisable kills it.
        shake = Tween.Sequence().Append(punch).AppendInterval(2).Loops(Tween.Forever).OnRealTime().TiedTo(Object);
    }

    void Claim()
    {
        IsShown = false;
        var placement = bonus.Metal is null ? ItemPlacement.bonus_after_die : ItemPlacement.metal_after_die;
        var earned = bonus.Rows();
        // Taken at the tap, like the rows above, so that the callback pays the amounts of that
        // moment and doesn't ask the manager again.
        var piggyCoins = PiggyCoins;
        gameAdsManager.TryShowRewardedVideo(OnVideoOver, claimButton.RvTag, placement);

        void OnVideoOver(bool isEarned, bool usedTicket)
        {
            // An unearned video pays nothing, and the offer stays hidden because Claim has already
            // hidden it.
            if (!isEarned)
                return;
            // Stays open until the callback returns, so all the inventory changes below fall
            // within it.
            using var oneWrite = playerDataManager.SaveTogether();
            earned[InventoryType.PiggyCoin] = piggyCoins;
            foreach (var (type, amount) in earned)
                inventoryManager.Add(type, amount, placement, ItemSubPlacement.lose);
            levelResourceManager.CollectedInLevelPiggyCoins = (int)piggyCoins;
            audioManager.PlaySound("PowerUpActivatedCoin");
            rows.FlyToHud();
        }
    }
}
