using System.Reflection;

namespace Tumbrix.Forge.Sheets;

/// <summary>Gathers the sheets of all drawings and themes.</summary>
static class SheetList
{
    /// <summary>Returns the sheets whose names start with one of the words, or all sheets if there are no words.</summary>
    public static IEnumerable<Sheet> Named(string[] words) =>
        All().Where(sheet => words.Length == 0 || words.Any(word => sheet.Name.StartsWith(word, StringComparison.Ordinal)));

    /// <summary>Whether any sheet's name starts with the word.</summary>
    public static bool Has(string word) => Named([word]).Any();

    static IEnumerable<Sheet> All() =>
        Drawn()
            .GroupBy(share => share.Name, (name, shares) => new Sheet(name, shares.First().Scale, shares.SelectMany(share => share.Shapes)))
            .Concat(Theme.All.Select(theme => new Sheet("theme-" + theme.Name, 1, theme.Layers())));

    static IEnumerable<Sheet> Drawn() =>
        from type in typeof(SheetList).Assembly.GetTypes()
        from method in type.GetMethods(BindingFlags.Public | BindingFlags.Static)
        let sheet = method.GetCustomAttribute<OnSheetAttribute>()
        where sheet is not null
        orderby type.Name, method.Name
        select new Sheet(sheet.Name, sheet.Scale, (IEnumerable<Shape>)method.Invoke(null, null)!);
}
