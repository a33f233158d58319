namespace Tumbrix.Meta.PiggyRace;

/// <summary>The piggy race.</summary>
[NotYet("There is no race.")]
public sealed class ServerPiggyRaceManager
{
    public PiggyRaceEventState State => PiggyRaceEventState.NoEvent;
    public bool IsFeatureEnabled => false;
    public int PiggyCoinsForDestroyedBall => 0;
    public int BossPiggyCoinsCount => 0;
    public bool IsStarted => false;

    public bool TryShowButton() => false;

    public void SyncBackend() { }

    public void ProfileReload() { }
}
