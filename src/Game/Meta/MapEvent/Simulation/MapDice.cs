namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>Shuffles with the map's own random numbers, so that a level's stay as they are.</summary>
static class MapDice
{
    /// <summary>Draws one number for each element, in their order.</summary>
    public static List<T> Shuffled<T>(this RandomStream dice, IEnumerable<T> elements) =>
        [
            .. elements
                .Select(element => (Element: element, Draw: dice.Unit()))
                .ToList()
                .OrderBy(entry => entry.Draw)
                .Select(entry => entry.Element),
        ];
}
