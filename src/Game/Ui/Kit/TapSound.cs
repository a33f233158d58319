namespace Tumbrix.Ui.Kit;

/// <summary>Plays the sound of a tap before the tap's listeners can close the screen.</summary>
sealed class TapSound : Component
{
    public string? Clip = "Button";

    // Null if start-up failed before the injection. The splash screen then shows an error message, whose buttons must still work.
    [Inject]
    readonly AudioManager? audioManager;

    static TapSound() => App.OnReset += () => Tapped = null;

    /// <summary>Raised after the sound of a tap, except on a toggle.</summary>
    public static event Action? Tapped;

    /// <summary>
    /// Returns the component that makes the element react to taps. If there is none yet, it is added together with its sound.
    /// </summary>
    public static T On<T>(Element element)
        where T : Clickable, new()
    {
        element.Solid().Ensure<TapSound>();
        return element.Ensure<T>();
    }

    public void PlayRefusal() => audioManager?.PlaySound("Deny");

    protected override void OnClick()
    {
        if (Clip is null || Object.Get<Clickable>() is not { IsInteractable: true } clickable)
            return;
        audioManager?.PlaySound(Clip);
        // The switch that turns vibration off must not vibrate once more.
        if (clickable is not Checkable)
            Tapped?.Invoke();
    }
}
