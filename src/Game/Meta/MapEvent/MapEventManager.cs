namespace Tumbrix.Meta.MapEvent;

/// <summary>The territory event.</summary>
[NotYet("There is no map.")]
public sealed class MapEventManager
{
    public bool IsMapOpened => false;
}
