namespace Tumbrix.Meta.Offers.Endless;

/// <summary>How far the player has climbed a ladder of rewards in its current period.</summary>
public abstract class EndlessIapBaseData : ISavedRecord
{
    /// <summary>The next slot to claim.</summary>
    public int RewardIndex;
    public long StartTimestamp;

    /// <summary>Videos watched for the next slot.</summary>
    public int RvCounter;
}

public sealed class EndlessIap1Data : EndlessIapBaseData;

public sealed class EndlessIap2Data : EndlessIapBaseData;
