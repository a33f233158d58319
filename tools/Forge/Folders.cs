/*
 * Builds every path from the repository root, which is found once by searching upwards for the
 * solution file.
 */
namespace Tumbrix.Forge;

/// <summary>The folders that the forge reads and writes.</summary>
static class Folders
{
    /// <summary>
    /// Runs once, on first use of the class; if it throws, that use and later ones fail with a
    /// TypeInitializationException.
    /// </summary>
    static readonly string Root = FindRoot();

    public static string Art => Path.Combine(Root, "content", "Art");
    public static string Configs => Path.Combine(Root, "content", "Configs");
    public static string Fonts => Path.Combine(Root, "content", "Fonts");
    public static string Maps => Path.Combine(Root, "content", "Maps");
    public static string Sounds => Path.Combine(Root, "content", "Sounds");
    public static string Packaging => Path.Combine(Root, "src", "Desktop", "Packaging");

    static string FindRoot()
    {
        // Starts from the program's own folder, so the working directory does not matter. Parent
        // is null at the top of the drive, which ends the search.
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
        {
            if (File.Exists(Path.Combine(folder.FullName, "Tumbrix.slnx")))
                return folder.FullName;
        }
        throw new DirectoryNotFoundException("The forge must be run from inside the repository.");
    }
}
