namespace Tumbrix.Ui.Shared;

/// <summary>An on-demand screen that is made behind the splash after all, while its feature is on.</summary>
public interface IPreparedAtStart
{
    /// <summary>Asked before there are any services: it can only read configurations.</summary>
    static abstract bool IsPreparedAtStart { get; }
}
