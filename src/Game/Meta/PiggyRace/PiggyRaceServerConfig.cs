namespace Tumbrix.Meta.PiggyRace;

/// <summary>How the piggy race talks to the backend.</summary>
public sealed class PiggyRaceServerConfig : RemoteConfigs
{
    public bool IsFeatureEnabled = true;

    /// <summary>With less time left, a race that the player has not joined counts as over.</summary>
    public float MinTimeBeforeJoinRaceMinutes = 30;
    public float MenuRequestCooldownSeconds = 60;

    public override string MinVersion => "4.1.0.0";
}
