namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>Shuffles with the map's own random numbers, so that the random numbers of a level don't change.</summary>
static class MapDice
{
    /// <summary>Returns the elements in random order. It draws one number for each element.</summary>
    public static List<T> Shuffled<T>(this RandomStream dice, IEnumerable<T> elements) =>
        [
            .. elements
                .Select(element => (Element: element, Draw: dice.Unit()))
                .ToList()
                .OrderBy(entry => entry.Draw)
                .Select(entry => entry.Element),
        ];
}
