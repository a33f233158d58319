namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>The perks of this run, on the pause screen.</summary>
[NotYet("There are no perks to list.")]
public sealed class PerksCollectedSection : View
{
    protected override Element Sketch() => Stack();

    public void Show(UIScreenBase parentScreen) { }

    public void Hide() { }
}
