namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>The map's own chance: the bots reseed it, which must leave a level's dice as they are.</summary>
static class MapDice
{
    /// <summary>One draw an element, in their order.</summary>
    public static List<T> Shuffled<T>(this RandomStream dice, IEnumerable<T> elements) =>
        [
            .. elements
                .Select(element => (Element: element, Draw: dice.Unit()))
                .ToList()
                .OrderBy(entry => entry.Draw)
                .Select(entry => entry.Element),
        ];
}
