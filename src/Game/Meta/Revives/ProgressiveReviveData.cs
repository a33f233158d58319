namespace Tumbrix.Meta.Revives;

/// <summary>How many revives the player has paid for with a video on one day. They are counted only while a daily limit applies.</summary>
public sealed class ProgressiveReviveData : ISavedRecord
{
    public int Count;

    [Moment]
    public double LastReviveForRVTime;
}
