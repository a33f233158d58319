using System.IO;
using System.Runtime.InteropServices;
using Microsoft.Win32;

namespace Tumbrix.Engine.Windowing;

/// <summary>The operating system's id for this computer.</summary>
static class MachineId
{
    const int DigitsOnLinux = 32;
    const int BytesOnMac = 16;

    /// <summary>Empty if the system has no id or doesn't let programs read it.</summary>
    public static string Read()
    {
        try
        {
            return OperatingSystem.IsWindows() ? ReadOnWindows()
                : OperatingSystem.IsMacOS() ? ReadOnMac()
                : ReadOnLinux();
        }
        catch (Exception exception)
        {
            Log.Warning($"The computer's id can't be read: {exception.Message}");
            return "";
        }
    }

    [System.Runtime.Versioning.SupportedOSPlatform("windows")]
    static string ReadOnWindows() =>
        Registry.GetValue(@"HKEY_LOCAL_MACHINE\SOFTWARE\Microsoft\Cryptography", "MachineGuid", null) as string ?? "";

    static string ReadOnMac()
    {
        var id = new byte[BytesOnMac];
        return gethostuuid(id, new(Seconds: 1, Nanoseconds: 0)) == 0 ? Convert.ToHexString(id) : "";
    }

    /// <summary>Returns an empty string if the files are missing or hold no id, as in some containers.</summary>
    static string ReadOnLinux() =>
        new[] { "/etc/machine-id", "/var/lib/dbus/machine-id" }
            .Where(File.Exists)
            .Select(path => File.ReadAllText(path).Trim())
            .FirstOrDefault(id => id.Length == DigitsOnLinux, "");

    [DllImport("libc")]
    static extern int gethostuuid(byte[] id, in TimeSpec longest);

    // Both fields have the type "long" in C.
    readonly record struct TimeSpec(nint Seconds, nint Nanoseconds);
}
