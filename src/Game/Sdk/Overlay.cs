/*
 * Open builds a canvas with the view on it, and Close fades both out and reports the answer.
 */
namespace Tumbrix.Sdk;

/// <summary>A view outside the system of screens, on its own canvas in front of them.</summary>
public abstract class Overlay : View
{
    const int AboveEverything = 30_000;

    Action<bool>? onClosed;
    bool isClosed;

    public override bool IsFullScreen => true;

    public static T Open<T>(Action<bool>? onClosed = null)
        where T : Overlay, new()
    {
        var canvas = new SceneObject("Overlay").Add<Canvas>(canvas => canvas.Order = AboveEverything);
        var overlay = Views.Make<T>(canvas.Transform);
        overlay.onClosed = onClosed;
        overlay.FadeIn();
        return overlay;
    }

    public void Close(bool answer)
    {
        if (isClosed || !this.IsAlive())
            return;
        // Set before the fade, so a second tap during it can't answer again. The callback runs
        // without waiting for the fade to end.
        isClosed = true;
        this.FadeOut(Object.Parent!.Destroy);
        onClosed?.Invoke(answer);
    }
}
