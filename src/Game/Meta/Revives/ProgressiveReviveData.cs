namespace Tumbrix.Meta.Revives;

/// <summary>How many revives were paid with a video on the day of the last one.</summary>
public sealed class ProgressiveReviveData : ISavedRecord
{
    public int Count;

    [Moment]
    public double LastReviveForRVTime;
}
