using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.MapEvent;

/// <summary>The territory event.</summary>
[NotYet("There is no map.")]
public sealed class MapEventManager
{
    public bool IsMapOpened => false;

    /// <summary>Its leaderboard or its finish screen is visible.</summary>
    public bool IsShowingStandings => false;

    /// <summary>What the player's place in the standings pays; null without one.</summary>
    public Currencies<string>? PlayerRewards => null;

    public bool IsReady => false;

    public bool HasConnection => false;

    public bool IsEnoughLevel => false;

    public bool HasIncompleteMissions => false;

    public EventState State => EventState.Inactive;

    public SelfUpdatingTimer StartTimer { get; } = new();

    public void OpenMap() { }

    public void CloseMap() { }

    public void OpenLaunchScreen() { }

    public void OpenFinishScreen() { }
}
