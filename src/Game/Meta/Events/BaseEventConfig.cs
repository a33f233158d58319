namespace Tumbrix.Meta.Events;

/// <summary>What every event's configuration begins with.</summary>
public abstract class BaseEventConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool IsFeatureEnabled;

    [ShortKey("C")]
    public int MinLevelToStart;
}
