namespace Tumbrix.Forge.Sheets;

/// <summary>Which families of drawings go on which sheet.</summary>
static class SheetList
{
    /// <summary>The sheets whose names start with one of the given words; all of them when there is none.</summary>
    public static IEnumerable<Sheet> Named(string[] words) =>
        All().Where(sheet => words.Length == 0 || words.Any(word => sheet.Name.StartsWith(word, StringComparison.Ordinal)));

    static IEnumerable<Sheet> All() =>
        [
            new("balls", 3, Balls.All()),
            new("play", 2, [.. Shots.All(), .. Particles.All(), .. Gadgets.All(), .. Drones.All()]),
            new("blocks", 2, [.. Blocks.All(), .. Bridge.All()]),
            new("cannons", 2, CannonLooks.Parts()),
            new("portraits", 2, CannonLooks.Portraits()),
            new("creatures", 2, [.. Bosses.All(), .. Reptiles.All(), .. Hero.All()]),
            new("currencies", 3, [.. Currencies.All(), .. BorrowedIcons.Of("currencies")]),
            new("treasure", 2, [.. Chests.All(), .. Packs.All()]),
            new("ui", 1, [.. Widgets.All(), .. Frames.All(), .. Logo.All()]),
            new("icons", 3, [.. Symbols.All(), .. Navigation.All(), .. BorrowedIcons.Of("icons")]),
            new("badges", 3, BorrowedIcons.Of("badges")),
            new("levels", 2, [.. LevelIcons.All(), .. Theme.All.Select(theme => theme.Preview())]),
            new("people", 2, [.. Leagues.All(), .. BorrowedIcons.Of("people")]),
            new("map", 2, Strongholds.All()),
            .. Theme.All.Select(theme => new Sheet("theme-" + theme.Name, 1, theme.Layers())),
        ];
}
