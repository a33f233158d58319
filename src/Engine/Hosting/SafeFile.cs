using System.IO;
using System.Runtime.InteropServices;
using System.Text;
using Microsoft.Win32.SafeHandles;
using IoPath = System.IO.Path;

namespace Tumbrix.Engine.Hosting;

/// <summary>
/// Writes a new file beside the old one and then renames it, so that a crash at any moment leaves either the old or the new file whole.
/// </summary>
public static class SafeFile
{
    const int DamagedOnesKept = 5;
    const string Damaged = ".damaged";

    // Error numbers of Linux and macOS. Some file systems don't support syncing.
    const int Interrupted = 4;
    static readonly int[] unsupported = [22, 45, 95];

    public static void Write(string path, string text) => Write(path, [Encoding.UTF8.GetBytes(text)]);

    internal static void Write(string path, ReadOnlyMemory<byte>[] pieces)
    {
        string beside = path + ".new";
        var stream = OpenPrivate(beside, FileMode.Create);
        try
        {
            using (stream)
            {
                foreach (var piece in pieces)
                    stream.Write(piece.Span);
                Sync(stream);
            }
            File.Move(beside, path, overwrite: true);
        }
        catch
        {
            // On a full disk, the unfinished file would take up room that other files need.
            File.Delete(beside);
            throw;
        }
        SyncFolderOf(path);
    }

    /// <summary>
    /// Opens a file for writing. On Linux and macOS, only the user can read a new file, since saves hold the session token.
    /// </summary>
    public static FileStream OpenPrivate(string path, FileMode mode)
    {
        var options = new FileStreamOptions { Mode = mode, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return new FileStream(path, options);
    }

    /// <summary>Renames a damaged file, or a folder in its place, and returns the new name. Only the newest few files are kept.</summary>
    public static string SetAside(string path)
    {
        string Numbered(int number) => $"{path}{Damaged}.{number}";

        // Folders are never deleted, because they may hold anything.
        int free = 1;
        while (Directory.Exists(Numbered(free)) || (free < DamagedOnesKept && File.Exists(Numbered(free))))
            free++;
        File.Delete(Numbered(free));
        for (int number = free; number > 1; number--)
            Directory.Move(Numbered(number - 1), Numbered(number));
        Directory.Move(path, Numbered(1));
        return IoPath.GetFileName(Numbered(1));
    }

    /// <summary>Deletes the damaged versions of this file that <see cref="SetAside"/> has kept.</summary>
    internal static void DeleteDamaged(string path)
    {
        foreach (string kept in Directory.GetFiles(FolderOf(path), $"{IoPath.GetFileName(path)}{Damaged}*"))
            File.Delete(kept);
    }

    /// <summary>Whether the exception means that a file couldn't be read or written.</summary>
    public static bool IsFileFault(Exception exception) => exception is IOException or UnauthorizedAccessException;

    static string FolderOf(string path) => IoPath.GetDirectoryName(IoPath.GetFullPath(path))!;

    static void Sync(FileStream stream)
    {
        // On Linux and macOS, the runtime doesn't report a failed sync, so this class syncs the file itself.
        stream.Flush(flushToDisk: !OperatingSystem.IsLinux());
        if (!OperatingSystem.IsWindows())
            Sync(stream.SafeFileHandle);
    }

    /// <summary>Writes the folder's own changes to the disk. Without this, a power cut could undo the renaming of the file.</summary>
    static void SyncFolderOf(string path)
    {
        if (OperatingSystem.IsWindows() || open(FolderOf(path), flags: 0) is not (>= 0 and var descriptor))
            return;
        using var folder = new SafeFileHandle(descriptor, ownsHandle: true);
        Sync(folder);
    }

    static void Sync(SafeFileHandle handle)
    {
        int error;
        do error = fsync((int)handle.DangerousGetHandle()) == 0 ? 0 : Marshal.GetLastPInvokeError();
        while (error == Interrupted);
        if (error != 0 && !unsupported.Contains(error))
            throw new IOException($"The disk did not take the data: {Marshal.GetPInvokeErrorMessage(error)}");
    }

    [DllImport("libc", SetLastError = true)]
    static extern int fsync(int descriptor);

    [DllImport("libc", SetLastError = true)]
    static extern int open([MarshalAs(UnmanagedType.LPUTF8Str)] string path, int flags);
}
