namespace Tumbrix.Meta.PiggyRace;

public sealed class PiggyRaceServerConfig : RemoteConfigs
{
    public bool IsFeatureEnabled = true;

    /// <summary>A race with less time left than this counts as over for a player who has not joined it.</summary>
    public float MinTimeBeforeJoinRaceMinutes = 30;
    public float MenuRequestCooldownSeconds = 60;

    public override string MinVersion => "4.1.0.0";
}
