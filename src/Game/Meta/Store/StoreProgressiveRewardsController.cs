namespace Tumbrix.Meta.Store;

/// <summary>The shop's daily row of rewards for videos.</summary>
[NotYet("There are none.")]
public sealed class StoreProgressiveRewardsController
{
    /// <summary>A reward has become available or was claimed, or a new day has begun.</summary>
    public event Action? AvailabilityChanged
    {
        add { }
        remove { }
    }

    /// <summary>Switched on, and the player's level is high enough.</summary>
    public bool IsUnlocked => false;

    public void Init() { }

    public bool IsRewardAvailable() => false;
}
