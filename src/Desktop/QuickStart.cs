using System.Runtime;
using Tumbrix.Core.Boot;

namespace Tumbrix.Desktop;

/// <summary>
/// More than half of the start is compiling. From the second start on, another core compiles ahead what the previous start needed;
/// the first has only the <see cref="StartTrials"/>.
/// </summary>
public static class QuickStart
{
    /// <param name="folder">Keeps the list of methods. A missing or outdated list only costs the gain.</param>
    internal static void Begin(string folder)
    {
        ProfileOptimization.SetProfileRoot(folder);
        ProfileOptimization.StartProfile("start.profile");
        StartTrials.Begin();
    }
}
