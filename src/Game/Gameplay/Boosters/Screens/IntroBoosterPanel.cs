namespace Tumbrix.Gameplay.Boosters.Screens;

/// <summary>The choice of boosters in a level's intro.</summary>
[NotYet("There is nothing to choose, so the choice ends as soon as it may.")]
public sealed class IntroBoosterPanel : View
{
    Action? onFinished;

    public override bool IsFullScreen => true;

    /// <summary>The intro stands still until the player has chosen.</summary>
    public bool WaitForSkip => false;

    /// <summary>When the choice ended last, in real time.</summary>
    public double SkipTime => double.NegativeInfinity;

    protected override Element Sketch() => Stack();

    public void Show(Action onFinished)
    {
        this.onFinished = onFinished;
        IsShown = true;
    }

    public void Hide() => IsShown = false;

    public void SetShownBoosters(bool isOn, bool withAnim) { }

    public void SetReadyToSkip() => onFinished?.Invoke();
}
