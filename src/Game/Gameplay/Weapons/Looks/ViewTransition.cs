namespace Tumbrix.Gameplay.Weapons.Looks;

/// <summary>The timing of a swap between two weapon views.</summary>
public sealed class ViewTransition
{
    public bool IsEnabled;

    /// <summary>Seconds for which the previous view stays in the scene when this one comes.</summary>
    public float HidePreviousDelay;

    /// <summary>Seconds until the next view is shown when this one goes.</summary>
    public float ShowNextDelay;
}
