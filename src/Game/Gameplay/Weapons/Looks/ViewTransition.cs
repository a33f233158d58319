namespace Tumbrix.Gameplay.Weapons.Looks;

/// <summary>How a weapon view overlaps with its neighbour in a swap.</summary>
public sealed class ViewTransition
{
    public bool IsEnabled;

    /// <summary>Coming in: seconds for which the previous view stays in the scene.</summary>
    public float HidePreviousDelay;

    /// <summary>Going out: seconds until the next view is shown.</summary>
    public float ShowNextDelay;
}
