namespace Tumbrix.Ui.Kit;

/// <summary>Plays the clip of a tap and lets it be felt, before the listeners can close the screen.</summary>
sealed class TapSound : Component
{
    public string? Clip = "Button";

    // The support panel's buttons must work where the injection has failed.
    [Inject]
    readonly AudioManager? audioManager;

    static TapSound() => App.OnReset += () => Tapped = null;

    /// <summary>Raised when a tap has played its clip. A button without a clip answers its taps itself.</summary>
    public static event Action? Tapped;

    /// <summary>The element's button behaviour, added with its sound if it has none yet.</summary>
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
        // The switch that ends the vibration must not vibrate once more.
        if (clickable is not Checkable)
            Tapped?.Invoke();
    }
}
