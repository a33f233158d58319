/*
 * Does the bookkeeping for one accepted revive, called by SecondChanceState before play resumes.
 * Record picks the counter by kind of level and revive, grants bonuses unless the revive was free,
 * and then updates the level's own record.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.PowerUps;
using Tumbrix.Meta.Revives;

namespace Tumbrix.Core.States;

/// <summary>Counts a revive and grants the bonuses that come with it.</summary>
sealed class ReviveLedger
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly EnumMappings enumMappings = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly PowerUpManager powerUpManager = null!;

    [Inject]
    readonly PerksManager perksManager = null!;

    public void Record(LevelModel level, ReviveMode reviveMode)
    {
        // Map battles have their own counter and come first, so they never use up a free revive. A
        // free revive raises its own counter and stat and brings no bonuses.
        if (level.Parameters.LevelType == LevelType.MapEvent)
        {
            ApplyReviveBonuses(reviveMode);
            levelManager.TotalMapRevivesCount++;
        }
        else if (levelManager.CanReviveForFree)
            statManager.SetStat(StatType.RevivesFreeCountCurrent, ++levelManager.TotalFreeRevivesCount);
        else
        {
            ApplyReviveBonuses(reviveMode);
            statManager.SetStat(StatType.RevivesCountCurrent, ++levelManager.TotalRevivesCount);
        }

        // Raised only after the bonuses are granted, so the first revive on a level looks up its
        // rewards with 0 and the second with 1.
        levelManager.TotalRevivesCountOnCurrentLevel++;
        level.RevivesCount++;
        level.LastReviveMode = reviveMode;
        level.LevelEndReason = LevelEndReason.None;
    }

    void ApplyReviveBonuses(ReviveMode reviveMode)
    {
        // A revive won on the lucky wheel is still counted by Record, but brings no bonuses.
        if (reviveMode == ReviveMode.LuckyWheel)
            return;

        List<BaseBonusData> bonuses = [];
        foreach (var reward in remoteConfigsManager.ProgressiveReviveConfig.RewardsAfter(levelManager.TotalRevivesCountOnCurrentLevel))
        {
            // A mapping with both types starts only the power-up. One that is missing, or has
            // neither type, is skipped.
            var mapping = enumMappings.GetMapping(reward.LevelDropType);
            if (mapping is { PowerUpType: not PowerUpType.None })
                powerUpManager.StartPowerUp(mapping.PowerUpType);
            else if (mapping is { PerkBonusType: not PerkBonusType.None })
                bonuses.Add(new(mapping.PerkBonusType, reward.Value));
        }
        if (bonuses.Count > 0)
            perksManager.AddTemporaryBonuses([.. bonuses]);
    }
}
