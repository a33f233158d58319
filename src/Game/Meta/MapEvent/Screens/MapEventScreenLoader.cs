namespace Tumbrix.Meta.MapEvent.Screens;

/// <summary>Builds the map's view ahead of its first showing.</summary>
[NotYet("There is no map.")]
public sealed class MapEventScreenLoader
{
    public Task PreloadAsync(CancellationToken token) => Task.CompletedTask;
}
