/*
 * Runs the one generator that the first argument names, prints what the writers report, and
 * returns 0 as the exit code. Arguments that fit no case, or names that AreKnown rejects, end in
 * the usage text and exit code 2.
 */
using Tumbrix.Forge;
using Tumbrix.Forge.Levels;
using Tumbrix.Forge.Maps;

switch (args)
{
    case ["art", .. var names] when AreKnown(names, SheetList.Has):
        foreach (var sheet in SheetList.Named(names))
            Console.WriteLine(SheetWriter.Write(sheet, Folders.Art));
        return 0;
    case ["contact", var folder, .. var names] when AreKnown(names, SheetList.Has):
        foreach (var sheet in SheetList.Named(names))
            ContactSheet.Write(sheet, folder);
        return 0;
    // Clips must match by their whole name, whereas sheets match by the start of theirs. Without
    // names, the check passes and every clip is written.
    case ["sounds", .. var names] when AreKnown(names, name => Clip.All().Any(clip => clip.Name == name)):
        foreach (var clip in Clip.All().Where(clip => names.Length == 0 || names.Contains(clip.Name)))
            Console.WriteLine(clip.Write(Folders.Sounds));
        return 0;
    case ["levels"]:
        Console.WriteLine(LevelsWriter.Write(Folders.Configs));
        Console.WriteLine(LevelsWriter.WriteBlocks(Folders.Configs));
        return 0;
    case ["map"]:
        Console.WriteLine(MapWriter.Write(Folders.Configs, Folders.Maps));
        return 0;
    case ["icon"]:
        ProgramIcon.Write(Folders.Packaging);
        return 0;
    default:
        Console.Error.WriteLine("Usage: Forge art [SHEET ...] | contact DIR [SHEET ...] | sounds [CLIP ...] | levels | map | icon");
        return 2;
}

// Reports all unknown names at once, before the case can write anything.
static bool AreKnown(string[] names, Predicate<string> exists)
{
    string[] unknown = Array.FindAll(names, name => !exists(name));
    foreach (string name in unknown)
        Console.Error.WriteLine($"Nothing is called {name}.");
    return unknown.Length == 0;
}
