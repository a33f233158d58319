namespace Tumbrix.Gameplay.Weapons.Looks;

/// <summary>The timing of a swap between two weapon views.</summary>
public sealed class ViewTransition
{
    public bool IsEnabled;

    /// <summary>
    /// Seconds for which the previous view stays when this view replaces it. A prepared ultimate's view also stays that long when it ends.
    /// </summary>
    public float HidePreviousDelay;

    /// <summary>
    /// Seconds until the next view is shown when this one goes. When a prepared ultimate begins, this view stays that long instead.
    /// </summary>
    public float ShowNextDelay;
}
