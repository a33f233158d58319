namespace Tumbrix.Ui.Game;

/// <summary>Keeps nested screens with their owners.</summary>
[NotYet("No screen is nested.")]
public sealed class NestedScreenTracker
{
    public void CloseAllNestedScreens() { }
}
