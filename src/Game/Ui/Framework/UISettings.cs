using System.Reflection;

namespace Tumbrix.Ui.Framework;

/// <summary>Every screen of the game, by layer from back to front.</summary>
public sealed record UISettings(IReadOnlyList<ScreenLayerInfo> ScreenLayers)
{
    public IEnumerable<ScreenInfo> Screens => ScreenLayers.SelectMany(layer => layer.Screens);

    /// <summary>The game's screens: all its classes with an <see cref="OnLayerAttribute"/>.</summary>
    public static UISettings OfGame() => Of(typeof(UISettings).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(UIScreenBase))));

    internal static UISettings Of(params IEnumerable<Type> types)
    {
        var byLayer = (
            from type in types.OrderBy(type => type.Name, StringComparer.Ordinal)
            let entry = type.GetCustomAttribute<OnLayerAttribute>()
            where entry is not null
            select (entry.Layer, Info: new ScreenInfo(type, entry.Order, entry.LoadOnDemand, entry.DestroyOnClose))
        ).ToLookup(screen => screen.Layer, screen => screen.Info);
        return new([.. Enum.GetValues<ScreenLayer>().Select(layer => new ScreenLayerInfo(layer, [.. byLayer[layer]]))]);
    }

    /// <summary>Returns a copy in which the function has changed every screen's entry.</summary>
    public UISettings With(Func<ScreenInfo, ScreenInfo> change) =>
        new([.. ScreenLayers.Select(layer => layer with { Screens = [.. layer.Screens.Select(change)] })]);
}
