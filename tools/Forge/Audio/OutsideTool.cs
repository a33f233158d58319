/*
 * Starts a program, feeds it the input and waits for it to end; any exit code but 0 becomes an
 * exception.
 */
using System.Diagnostics;

namespace Tumbrix.Forge.Audio;

/// <summary>Runs an installed program, and throws an exception if the program fails.</summary>
static class OutsideTool
{
    public static void Run(string program, string[] arguments, ReadOnlySpan<byte> input = default)
    {
        using var process = Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardInput = true })!;
        process.StandardInput.BaseStream.Write(input);
        // A program that reads its input to the end, as oggenc does here, would otherwise keep
        // waiting.
        process.StandardInput.Close();
        process.WaitForExit();
        if (process.ExitCode != 0)
            throw new InvalidOperationException($"{program} ended with code {process.ExitCode}.");
    }
}
