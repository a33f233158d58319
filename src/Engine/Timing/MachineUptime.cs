using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Tumbrix.Engine.Timing;

/// <summary>
/// An uptime that goes on while the machine sleeps. On Linux and macOS a <see cref="Stopwatch"/> stands still then; on Windows it doesn't.
/// </summary>
static class MachineUptime
{
    const int LinuxBootTime = 7;
    const int MacMonotonicRaw = 4;

    static readonly int clock = OperatingSystem.IsMacOS() ? MacMonotonicRaw : LinuxBootTime;

    public static double Seconds =>
        !OperatingSystem.IsWindows() && clock_gettime(clock, out var time) == 0
            ? time.Seconds + time.Nanoseconds / 1e9
            : Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;

    [DllImport("libc")]
    static extern int clock_gettime(int clock, out TimeSpec time);

    // Both fields have the type "long" in C.
    readonly record struct TimeSpec(nint Seconds, nint Nanoseconds);
}
