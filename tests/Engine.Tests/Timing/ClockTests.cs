/*
 * Compares Clock.Uptime, once it follows the machine, with the first number in Linux's
 * /proc/uptime, which also counts suspended time, and allows them to differ by a second.
 */
using System.Globalization;
using System.IO;

namespace Tumbrix.Engine.Tests.Timing;

public sealed class ClockTests : EngineTest
{
    [Fact]
    public void The_seconds_of_a_machine_include_its_sleep()
    {
        // Only Linux has the file that is read below.
        if (!OperatingSystem.IsLinux())
            return;
        Clock.FollowMachine();

        double sinceItWasStarted = double.Parse(File.ReadAllText("/proc/uptime").Split(' ')[0], CultureInfo.InvariantCulture);

        Assert.Equal(sinceItWasStarted, Clock.Uptime, tolerance: 1);
    }
}
