namespace Tumbrix.Meta.Events;

/// <summary>The base of an event's configuration: whether the event is switched on, and at which level it opens.</summary>
public abstract class BaseEventConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool IsFeatureEnabled;

    [ShortKey("C")]
    public int MinLevelToStart;
}
