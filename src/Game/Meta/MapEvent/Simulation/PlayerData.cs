namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>
/// A player on the map: the local player, another human, a bot, or the neutral owner of an outpost that nobody has taken.
/// </summary>
public sealed class PlayerData
{
    public int Id;
    public string? TextId;
    public string? Nickname;
    public int AvatarIndex;
    public int ColorSchemeId;
    public bool IsLocalPlayer;
    public bool IsOtherPlayer;
    public bool IsNeutral;
    public int MarchSlotCount;
    public int Level;
    public SuperNumber ArmyPower;
    public BotSimulationData BotSimulation = new();

    internal bool IsBot => !IsLocalPlayer && !IsNeutral && !IsOtherPlayer;
}

/// <summary>A bot's progress over the event and in its current period.</summary>
public sealed class BotSimulationData
{
    public int PresetIndex = -1;
    public SuperNumber Metals;
    public double PeriodStartTimestamp;
    public double PreviousOnlineAttackAttemptTimestamp;
    public double PreviousOfflineAttackAttemptTimestamp;
    public int TotalMissionsCompleted;
    public int PeriodMissionsCompleted;
    public double PeriodMissionsCompletedRaw;
    public int PeriodMissionsMax;
    public int PeriodAttacksSent;
    public int PeriodAttacksMax;
}
