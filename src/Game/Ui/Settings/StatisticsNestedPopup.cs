using System.Globalization;
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Ui.Settings;

/// <summary>The player's lifetime statistics. The line of a feature appears when there is something to count.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class StatisticsNestedPopup : NestedPopupBase
{
    const float TerritoryUnitsPerPoint = 10_000;

    Repeat<StatView> lines = null!;

    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly PlaytimeManager playtimeManager = null!;

    protected override float Margin => SettingsPopup.BubbleMargin;

    protected override Element Content() => lines = Repeat<StatView>().Gaps(12);

    public override void Sample() => ShowLines();

    protected override void OnOpening()
    {
        base.OnOpening();
        ShowLines();
    }

    protected override void OnEnable() => playtimeManager.OnPlaytimeUpdated += OnPlaytimeUpdated;

    protected override void OnDisable() => playtimeManager.OnPlaytimeUpdated -= OnPlaytimeUpdated;

    static string Plain(long count) => count.ToString(CultureInfo.InvariantCulture);

    static string? IfAny(long count) => count > 0 ? Plain(count) : null;

    void OnPlaytimeUpdated(double seconds) => ShowLines();

    void ShowLines() => lines.Fill(Stats().Where(stat => stat.Value is not null), (line, stat) => line.Show(stat.Key, stat.Value!));

    (string Key, string? Value)[] Stats()
    {
        float territory = statManager.GetStat(StatType.MaxTerritoryControl) / TerritoryUnitsPerPoint;
        var cups = inventoryManager.Get(InventoryType.Cup);
        return
        [
            ("SETTINGS_STAT_BALLS", Plain(statManager.GetStat(StatType.TotalTumbrixs))),
            ("SETTINGS_STAT_LEVELS", Plain(Math.Max(0, playerDataManager.Get<LevelData>().Level - 1))),
            ("SETTINGS_STAT_TERRITORY", territory > 0 ? territory.ToString("0.##", CultureInfo.InvariantCulture) : null),
            ("SETTINGS_STAT_CONSECUTIVE", Plain(statManager.GetStat(StatType.ConsecutiveLevelsPassed))),
            ("SETTINGS_STAT_PLAYTIME", TimeSpan.FromSeconds(statManager.GetStat(StatType.Playtime)).ToPrettyTimeFormat()),
            ("SETTINGS_STAT_PIGGYTIER", IfAny(statManager.GetStat(StatType.PiggyRaceMaxTier))),
            ("SETTINGS_STAT_BOOSTERS", IfAny(statManager.GetStat(StatType.TotalBoostersUsed))),
            ("SETTINGS_STAT_CUPS", cups > 0 ? cups.ToLine() : null),
            ("SETTINGS_STAT_ABILITIES", IfAny(playerDataManager.Get<PlayerAbilitiesData>().TotalUsedCount)),
            ("SETTINGS_STAT_ULTIMATES", IfAny(statManager.GetStat(StatType.UltimatesUsed))),
            ("SETTINGS_STAT_POWERUPS", Plain(statManager.GetStat(StatType.PowerUpsCollected))),
        ];
    }
}
