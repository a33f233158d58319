using System.IO;
using System.Text;

namespace Tumbrix.Engine.Hosting;

/// <summary>Writes beside a file and renames, so that a crash at any moment leaves the old or the new one whole.</summary>
public static class SafeFile
{
    /// <summary>The file is the user's alone, since saves hold the session token.</summary>
    public static void Write(string path, string text)
    {
        string beside = path + ".new";
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using (var stream = new FileStream(beside, options))
        {
            stream.Write(Encoding.UTF8.GetBytes(text));
            stream.Flush(flushToDisk: true);
        }
        File.Move(beside, path, overwrite: true);
    }

    /// <summary>Missing, locked, forbidden or a full disk.</summary>
    public static bool IsFileFault(Exception exception) => exception is IOException or UnauthorizedAccessException;
}
