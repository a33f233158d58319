namespace Tumbrix.Core;

/// <summary>Which build this is, from the four numbers of the assembly's version.</summary>
public static class BuildRuntimeInfo
{
    static readonly Version build = typeof(BuildRuntimeInfo).Assembly.GetName().Version!;

    public static string Version => build.ToString(3);
    internal static string BuildId => FormattableString.Invariant($"{build.Revision}");
}
