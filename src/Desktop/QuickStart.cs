using System.Runtime;
using Tumbrix.Core.Boot;

namespace Tumbrix.Desktop;

/// <summary>
/// Much of the start is spent on compiling. From the second start on, another core compiles in advance what the previous start needed. The
/// <see cref="StartTrials"/> help on the first start too.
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
