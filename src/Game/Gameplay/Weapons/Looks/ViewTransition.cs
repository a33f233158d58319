namespace Tumbrix.Gameplay.Weapons.Looks;

/// <summary>The timing of a swap between two weapon views, in seconds.</summary>
public sealed class ViewTransition
{
    public bool IsEnabled;
    public float HidePreviousDelay;
    public float ShowNextDelay;
}
