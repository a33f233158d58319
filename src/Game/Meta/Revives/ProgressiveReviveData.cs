namespace Tumbrix.Meta.Revives;

/// <summary>The number of revives paid for with a video or a ticket on one day, if there is a daily limit.</summary>
public sealed class ProgressiveReviveData : ISavedRecord
{
    public int Count;

    [Moment]
    public double LastReviveForRVTime;
}
