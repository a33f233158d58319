/*
 * Stores one bot's preset, metals and mission and attack counters, which BotLives resets with each
 * new period.
 */
namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>A bot's progress over the event and in its current period.</summary>
public sealed class BotSimulationData
{
    /// <summary>
    /// The range check in EnsurePresets rejects -1, so one bot without a preset makes it deal
    /// presets to all bots again.
    /// </summary>
    public int PresetIndex = -1;
    public SuperNumber Metals;
    public double PeriodStartTimestamp;
    public double PreviousOnlineAttackAttemptTimestamp;
    public double PreviousOfflineAttackAttemptTimestamp;
    public int TotalMissionsCompleted;
    public int PeriodMissionsCompleted;
    /// <summary>
    /// Carries fractions between steps: at 0.3 missions a step, the fourth step reaches 1.2 and
    /// completes one.
    /// </summary>
    public double PeriodMissionsCompletedRaw;
    public int PeriodMissionsMax;
    public int PeriodAttacksSent;
    public int PeriodAttacksMax;

    internal BotSimulationData MakeCopy() => (BotSimulationData)MemberwiseClone();
}
