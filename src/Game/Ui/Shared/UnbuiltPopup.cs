namespace Tumbrix.Ui.Shared;

/// <summary>A popup that has nothing to show and leaves at once, so that whoever opens it is never stuck behind it.</summary>
[NotYet("It goes with the last popup that derives from it.")]
public abstract class UnbuiltPopup : GameScreen
{
    public override bool ShowBackground => false;

    protected override Element Sketch() => Stack();

    protected override void OnOpened() => UI_Close();
}
