using System.IO;
using IoPath = System.IO.Path;

namespace Tumbrix.Engine.Hosting;

/// <summary>
/// The game's files, by paths like "Configs/GameCoreConfig.json". A file that can't be read gives null and one line in the log.
/// </summary>
public static class Content
{
    /// <summary>The nearest "content" folder beside or above the program.</summary>
    public static string Root { get; set; } = FindRoot();

    public static string FullPath(string path) => IoPath.Combine(Root, path);

    public static bool Exists(string path) => File.Exists(FullPath(path));

    /// <summary>The paths of a folder's files, sorted; none where there is no such folder.</summary>
    public static string[] Files(string folder, string pattern = "*") =>
        Directory.Exists(FullPath(folder))
            ?
            [
                .. Directory
                    .GetFiles(FullPath(folder), pattern)
                    .Select(file => $"{folder}/{IoPath.GetFileName(file)}")
                    .Order(StringComparer.Ordinal),
            ]
            : [];

    public static string? ReadText(string path) => Read(path, File.ReadAllText);

    public static byte[]? ReadBytes(string path) => Read(path, File.ReadAllBytes);

    static T? Read<T>(string path, Func<string, T> read)
        where T : class
    {
        try
        {
            return read(FullPath(path));
        }
        catch (Exception exception) when (SafeFile.IsFileFault(exception))
        {
            Log.ErrorOnce($"content/{path} can't be read: {exception.Message}");
            return null;
        }
    }

    static string FindRoot()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
        {
            string candidate = IoPath.Combine(folder.FullName, "content");
            if (Directory.Exists(candidate))
                return candidate;
        }
        return IoPath.Combine(AppContext.BaseDirectory, "content");
    }
}
