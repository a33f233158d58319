/*
 * Shows the lifetime statistics in three boxes of lines. Content makes the empty groups, Stats
 * collects the keys and formatted values from the managers, and ShowLines pairs the two by
 * position. The lines are filled at opening and again at each playtime update while the popup is
 * open.
 */
using System.Globalization;
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Ui.Settings;

/// <summary>The player's lifetime statistics: the levels, what was used in them, and the contests.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class StatisticsNestedPopup : NestedPopupBase
{
    /// <summary>
    /// A stored 125,000 becomes 12.5. The constant is a float, so the division keeps its fraction.
    /// </summary>
    const float TerritoryUnitsPerPoint = 10_000;
    /// <summary>
    /// Must equal the number of arrays that Stats returns, because Zip in ShowLines silently drops
    /// whatever has no partner.
    /// </summary>
    const int GroupCount = 3;

    Repeat<StatView>[] groups = null!;

    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly PlaytimeManager playtimeManager = null!;

    protected override float Margin => SettingsPopup.BubbleMargin;

    protected override Element Content()
    {
        groups = [.. Enumerable.Range(0, GroupCount).Select(_ => Repeat<StatView>().Gaps(0))];
        return Column([.. groups.Select(group => Well(group).Pad(24, 14).FullWidth(false))]).Gaps(8);
    }

    public override void Sample() => ShowLines();

    protected override void OnOpening()
    {
        base.OnOpening();
        ShowLines();
        playtimeManager.OnPlaytimeUpdated += OnPlaytimeUpdated;
        // Removes the handler when the popup closes. Without this, each opening would add another
        // one, and a closed popup would go on refilling its lines.
        WhileOpen.OnClear(() => playtimeManager.OnPlaytimeUpdated -= OnPlaytimeUpdated);
    }

    /// <summary>
    /// Gives bare digits in any language, so 12840 stays "12840" without separators.
    /// </summary>
    static string Plain(long count) => count.ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// The passed seconds aren't needed, since Stats reads the playtime from StatManager along with
    /// the rest.
    /// </summary>
    void OnPlaytimeUpdated(double seconds) => ShowLines();

    /// <summary>
    /// Fills all groups anew from current values. Passed levels are one less than the stored level
    /// and at least 0, so a stored 1 shows 0 and a stored 48 shows 47.
    /// </summary>
    void ShowLines()
    {
        foreach (var (group, stats) in groups.Zip(Stats()))
            group.Fill(stats, (line, stat) => line.Show(stat.Key, stat.Value));
    }

    (string Key, string Value)[][] Stats()
    {
        float territory = statManager.GetStat(StatType.MaxTerritoryControl) / TerritoryUnitsPerPoint;
        // Kept in a variable because it is used twice: a tier of 0 is shown as a dash, a higher
        // one as its number.
        long piggyTier = statManager.GetStat(StatType.PiggyRaceMaxTier);
        return
        [
            [
                ("SETTINGS_STAT_BALLS", Plain(statManager.GetStat(StatType.TotalTumbrixs))),
                ("SETTINGS_STAT_LEVELS", Plain(Math.Max(0, playerDataManager.Get<LevelData>().Level - 1))),
                ("SETTINGS_STAT_CONSECUTIVE", Plain(statManager.GetStat(StatType.ConsecutiveLevelsPassed))),
                ("SETTINGS_STAT_PLAYTIME", TimeSpan.FromSeconds(statManager.GetStat(StatType.Playtime)).ToPrettyTimeFormat()),
            ],
            [
                ("SETTINGS_STAT_ABILITIES", Plain(playerDataManager.Get<PlayerAbilitiesData>().TotalUsedCount)),
                ("SETTINGS_STAT_ULTIMATES", Plain(statManager.GetStat(StatType.UltimatesUsed))),
                ("SETTINGS_STAT_BOOSTERS", Plain(statManager.GetStat(StatType.TotalBoostersUsed))),
                ("SETTINGS_STAT_POWERUPS", Plain(statManager.GetStat(StatType.PowerUpsCollected))),
            ],
            [
                ("SETTINGS_STAT_CUPS", inventoryManager.Get(InventoryType.Cup).ToLine()),
                ("SETTINGS_STAT_PIGGYTIER", piggyTier > 0 ? Plain(piggyTier) : "-"),
                (
                    "SETTINGS_STAT_TERRITORY",
                    territory.ToString(Constants.League.RankUpBetterThanUsersPercentFormat, CultureInfo.InvariantCulture)
                ),
            ],
        ];
    }
}
