namespace Tumbrix.Meta.Wheel;

/// <summary>What a slice of the revive wheel gives.</summary>
public enum ReviveLuckyWheelRewardType
{
    FreeRevive = 0,
    Currency = 1,
}
