using System.Runtime;
using Tumbrix.Core.Boot;

namespace Tumbrix.Desktop;

/// <summary>
/// More than half of the start is compiling. From the second start on, another core compiles ahead what the previous start needed; the
/// first start has only the <see cref="StartTrials"/>.
/// </summary>
public static class QuickStart
{
    /// <param name="folder">Holds the list of methods to compile. If the list is missing or outdated, the start only takes longer.</param>
    internal static void Begin(string folder)
    {
        ProfileOptimization.SetProfileRoot(folder);
        ProfileOptimization.StartProfile("start.profile");
        StartTrials.Begin();
    }
}
