/*
 * Decides which rewards are due as a level advances and lets the DropFactory create them.
 * OnSmallBall, OnScore and PayBossStep are the ways in. Cups, stars and metal follow a list of
 * progress points, coins follow either the ball plan or the steps of a boss, and diamonds follow
 * chance. The counts in droppedOnLevel are shared, so a cup dropped by OnScore also uses up the
 * point for OnSmallBall. Reset clears these counts, and without it a new level would go on from
 * the old ones.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Levels.Rewards;
using Tumbrix.Meta.Economy;
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.Tournament;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Drops;

/// <summary>Pays coins, cups, stars, metal and diamonds while a level is played.</summary>
sealed class ProgressLoot(DropFactory factory)
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly LevelResourceManager levelResourceManager = null!;

    [Inject]
    readonly BallSpawnManager ballSpawnManager = null!;

    [Inject]
    readonly EconomyManager economyManager = null!;

    [Inject]
    readonly LeagueManager leagueManager = null!;

    /// <summary>
    /// May be null, and then no stars are needed.
    /// </summary>
    [Inject]
    readonly TournamentsManager? tournamentsManager;

    /// <summary>
    /// The number of progress points used up for each kind, which is also the index of the next
    /// one.
    /// </summary>
    readonly Dictionary<InventoryType, int> droppedOnLevel = [];
    /// <summary>
    /// The progress at the last boss payment, not the step that was due, so the next step is
    /// measured from here.
    /// </summary>
    float previousBossCoinDropProgress;

    bool IsBossLevel => levelManager.Model?.Parameters.LevelType.IsBoss() == true;
    /// <summary>
    /// Chooses between two ways to pay coins: if this is true, PayBossStep pays and the ball plan
    /// is left out.
    /// </summary>
    bool BossPaysInSteps => remoteConfigsManager.BridgeDefenceConfig.IsEnabled && IsBossLevel;
    bool DropsCups => leagueManager.IsFeatureEnabled && LevelDrops(LevelDropType.Cup);
    bool NeedsStars => tournamentsManager?.NeedStarDrop() == true;

    public void Reset()
    {
        droppedOnLevel.Clear();
        previousBossCoinDropProgress = 0;
    }

    /// <summary>Drops what is due when a small ball is destroyed.</summary>
    public void OnSmallBall(Vector3 position)
    {
        // TakeStep uses up a point when it succeeds, so it must be the last condition. Asked
        // earlier, it could spend a point without a drop.
        if (DropsCups && TakeStep(InventoryType.Cup))
            factory.Cup(position);
        if (NeedsStars && LevelDrops(LevelDropType.Star) && TakeStep(InventoryType.Star))
            factory.Star(position);
        // TakeStep has just raised the count, so the first metal of a level is passed as number 1.
        if (LevelDrops(LevelDropType.MapMetal) && TakeStep(InventoryType.MapMetal))
            factory.MapMetal(position, droppedOnLevel[InventoryType.MapMetal]);
        // The coins of a formation, such as a snake, are in its prize balls.
        if (LevelDrops(LevelDropType.Coin) && !BossPaysInSteps && !levelManager.Traits.IsFormation)
            PayCoinPlan(position, levelManager.Model?.BlastedBallCount ?? 0);
        if (Rng.Range(0, 100) < remoteConfigsManager.MultiplySpinnerConfig.AddDiamondOnLosePercent)
            levelResourceManager.AddBonusGems(1);
        // Each ball rolls for itself and nothing is counted: a chance of 2.5 percent gives about
        // one diamond in 40 balls.
        if (
            LevelDrops(LevelDropType.Diamond)
            && Rng.Unit() * 100 < remoteConfigsManager.PowerUpDropsConfig.DiamondDropFromBallChancePercent
        )
            factory.Diamond(position);
    }

    public void OnScore()
    {
        // Rewards appear at the boss, or at a fixed place if there is none.
        var place = ballSpawnManager.FindBoss()?.Transform.Position.AsVector2() ?? Constants.Gameplay.DefaultStarDropPosition;
        var position = new Vector3(place, 0);
        if (DropsCups && TakeStep(InventoryType.Cup))
            factory.Cup(position);
        if (NeedsStars && TakeStep(InventoryType.Star))
            factory.Star(position);
        PayBossStep(position);
    }

    /// <summary>Drops a part of the level's coins if the boss pays in steps and has lost enough health since the last step.</summary>
    public void PayBossStep(Vector3 position)
    {
        if (!BossPaysInSteps)
            return;
        float progress = Mathf.Clamp01(levelManager.GetLevelPercentPassed(1));
        float share = economyManager.EconomyConfig.BossCoinDropFrequency;
        // With a share of 0.1 and a last payment at 0.2, nothing is paid below 0.3. A payment at
        // 0.34 moves the next one to 0.44. The clamp lets the last step fall due at 1, and the
        // second condition then stops it from being paid again and again.
        if (progress < Mathf.Clamp01(previousBossCoinDropProgress + share) || progress <= previousBossCoinDropProgress)
            return;
        previousBossCoinDropProgress = progress;
        // Each step pays the same share of the level's reward: 0.1 of 500 is 50 coins, whatever
        // the exact progress.
        factory.Coins(position, CoinNominalGenerator.Spray(Mathf.RoundToInt(share * levelManager.LevelCoinsReward)));
    }

    bool LevelDrops(LevelDropType type) => Array.IndexOf(levelManager.LevelParametersConfig.DropTypes, type) >= 0;

    /// <summary>
    /// Pays each entry whose ball count has been reached. With 10 coins at 5 balls and 20 at 12,
    /// the seventh ball pays 10 if they are still unpaid, and the 20 wait for the twelfth.
    /// </summary>
    void PayCoinPlan(Vector3 position, int blastedBalls)
    {
        var plan = levelManager.BallsCoinsDict;
        foreach (var (threshold, coins) in plan)
        {
            if (threshold > blastedBalls || coins < 1)
                continue;
            // Zero marks the entry as paid, so later balls skip it. The plan belongs to the
            // LevelManager, and Reset does not restore it.
            plan[threshold] = 0;
            factory.Coins(position, CoinsDropCalculator.CalculateCoins(coins, economyManager));
        }
    }

    /// <summary>Returns whether the level has passed the next point at which this kind drops. Each point counts only once.</summary>
    bool TakeStep(InventoryType kind)
    {
        float[] steps = remoteConfigsManager.PowerUpDropsConfig.GetProgressSteps(kind, IsBossLevel);
        int dropped = droppedOnLevel.GetValueOrDefault(kind);
        // The progress must be above the point, not just equal to it. A call takes one point at
        // most: with points at 0.2 and 0.5, a jump to 0.6 gives one drop now and one at the next
        // call. A kind without points never drops.
        if (dropped >= steps.Length || levelManager.GetLevelPercentPassed(1) <= steps[dropped])
            return false;
        droppedOnLevel[kind] = dropped + 1;
        return true;
    }
}
