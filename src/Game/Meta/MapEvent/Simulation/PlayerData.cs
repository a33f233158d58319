namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>Somebody on the map: this player, another, a bot, or the neutral owner of one untaken outpost.</summary>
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
