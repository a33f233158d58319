namespace Tumbrix.Ui.Game;

/// <summary>Darkens the screen's edges.</summary>
[NotYet("Nothing darkens.")]
public sealed class VignetteComponent : Component
{
    public void ShowFinalBallVignette() { }
}
