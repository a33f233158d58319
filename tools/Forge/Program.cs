using Tumbrix.Forge;
using Tumbrix.Forge.Levels;
using Tumbrix.Forge.Maps;

switch (args)
{
    case ["art", .. var names]:
        foreach (var sheet in SheetList.Named(names))
            Console.WriteLine(SheetWriter.Write(sheet, Folders.Art));
        return 0;
    case ["contact", var folder, .. var names]:
        foreach (var sheet in SheetList.Named(names))
            ContactSheet.Write(sheet, folder);
        return 0;
    case ["sounds", .. var names]:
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
