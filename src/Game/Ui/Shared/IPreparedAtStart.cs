namespace Tumbrix.Ui.Shared;

/// <summary>An on-demand screen that is nevertheless made behind the splash if its feature is switched on.</summary>
public interface IPreparedAtStart
{
    /// <summary>Read before there are any services, so it can only depend on configurations.</summary>
    static abstract bool IsPreparedAtStart { get; }
}
