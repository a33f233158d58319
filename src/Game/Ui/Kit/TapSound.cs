namespace Tumbrix.Ui.Kit;

/// <summary>Plays the clip of a tap, before the listeners can close the screen.</summary>
sealed class TapSound : Component
{
    public string? Clip = "Button";

    [Inject]
    readonly AudioManager? audioManager;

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
        if (Clip is not null && Object.Get<Clickable>() is { IsInteractable: true })
            audioManager?.PlaySound(Clip);
    }
}
