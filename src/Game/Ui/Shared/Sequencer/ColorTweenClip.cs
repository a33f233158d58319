/*
 * Builds only the colour motion from Start to Finish over Duration; TweenClip.Create adds the
 * easing, delay and loops.
 */
namespace Tumbrix.Ui.Shared.Sequencer;

/// <summary>Recolours an image or a text.</summary>
[Unused("no sequence has one")]
sealed class ColorTweenClip(Renderer target) : TweenClip
{
    public Color Start;
    public Color Finish;

    protected override Tween CreateTween(SceneObject host) => target.ColorTo(Finish, Duration).From(Start);
}
