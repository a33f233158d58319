namespace Tumbrix.Foundations.Timers;

/// <summary>Shows <see cref="TrustedTime"/>, for a developer who is moving it.</summary>
sealed class DebugVisualizer : Component
{
    [Given]
    public Text TimeDisplay = null!;

    protected override void OnUpdate() => TimeDisplay.Value = TrustedTime.ToString(TrustedTime.Timestamp, "yyyy-MM-dd HH:mm:ss");
}
