namespace Tumbrix.Ui.Shared;

/// <summary>An on-demand screen that is created early, behind the splash, if <see cref="IsPreparedAtStart"/> is true.</summary>
public interface IPreparedAtStart
{
    /// <summary>This is read before the services are injected, so it can only depend on configurations.</summary>
    static abstract bool IsPreparedAtStart { get; }
}
