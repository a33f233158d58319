/*
 * Checks what DesktopMachine.Open reports on Linux when xdg-open succeeds, fails or cannot be
 * found. PATH is narrowed to a temporary folder, and as it belongs to the whole process, Dispose
 * puts it back.
 */
using System.IO;

namespace Tumbrix.Engine.Tests.Windowing;

/// <summary>In these tests, the program that opens web pages is a script, or missing.</summary>
public sealed class BrowserTests : EngineTest
{
    readonly string path = Environment.GetEnvironmentVariable("PATH")!;
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("launcher");

    public override void Dispose()
    {
        Environment.SetEnvironmentVariable("PATH", path);
        folder.Delete(recursive: true);
        base.Dispose();
    }

    [Theory]
    [InlineData("exit 0", true)]
    [InlineData("exit 3", false)]
    [InlineData(null, false)]
    public void Whether_a_page_was_opened_is_known_once_its_launcher_has_ended(string? launcher, bool isOpened)
    {
        if (!OperatingSystem.IsLinux())
            return;
        // Without a launcher the folder stays empty, so there is no program to start.
        if (launcher is not null)
        {
            var script = $"{folder}/xdg-open";
            File.WriteAllText(script, $"#!/bin/sh\n{launcher}\n");
            File.SetUnixFileMode(script, UnixFileMode.UserRead | UnixFileMode.UserExecute);
        }
        Environment.SetEnvironmentVariable("PATH", folder.FullName);

        var opening = new DesktopMachine("Tests", "").Open(new("https://example.org/"));
        // The script runs in a process of its own, so the number of frames it takes is not known.
        while (!opening.IsCompleted)
            Step();

        // A task that failed counts as not opened, and its outcome is not read.
        Assert.Equal(isOpened, opening.IsCompletedSuccessfully && opening.Outcome());
    }
}
