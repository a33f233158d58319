namespace Tumbrix.Autoplay;

/// <summary>The popups on the screen, for scripts and tests that play the game.</summary>
public static class OpenPopups
{
    public static List<UIScreenBase> All() =>
        [.. Scene.All<UIScreenBase>().Where(screen => screen is { ScreenType: ScreenType.Popup, IsVisible: true })];

    /// <summary>Closes all popups but those for which <paramref name="except"/> is true. Returns whether there were any to close.</summary>
    public static bool Close(Predicate<UIScreenBase>? except = null)
    {
        var popups = All().FindAll(popup => except?.Invoke(popup) != true);
        popups.ForEach(popup => popup.UI_Close());
        return popups.Count > 0;
    }
}
