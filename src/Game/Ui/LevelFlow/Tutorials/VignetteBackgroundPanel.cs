using Tumbrix.Gameplay.Surroundings.Parallax;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Tutorials;

/// <summary>Darkens the edges of the field behind the menu. It fades in and out without holding back a tap.</summary>
[OnLayer(ScreenLayer.Background, LoadOnDemand = true)]
public class VignetteBackgroundPanel : GameScreen, IPreparedAtStart
{
    public static bool IsPreparedAtStart => !RemoteConfigs.GetItemOrDefault<ParallaxEnvironmentConfig>().IsEnabled;

    protected virtual float Darkness => 0.3f;

    protected override Element Sketch()
    {
        Object.Add<UnblockingFade>();
        return Surface("ui/vignette").Tint(Navy.WithAlpha(Darkness));
    }
}

/// <summary>Lighter, so that the layers of the landscape stay in view.</summary>
[OnLayer(ScreenLayer.Background, LoadOnDemand = true)]
sealed class VignetteBackgroundPanelParallax : VignetteBackgroundPanel, IPreparedAtStart
{
    static bool IPreparedAtStart.IsPreparedAtStart => RemoteConfigs.GetItemOrDefault<ParallaxEnvironmentConfig>().IsEnabled;

    protected override float Darkness => 0.2f;
}

/// <summary>Fades a screen that is only decoration. Other transitions block the input; this one must not take the finger off the cannon.</summary>
sealed class UnblockingFade : UITransition
{
    /// <summary>The screen opens at once, or in a way of its own.</summary>
    public bool OnlyCloses;

    Tween fade;

    UIScreenBase Owner => Object.Get<UIScreenBase>()!;

    public override void AnimateOpen(Transform target, Action onTransitionComplete)
    {
        Owner.CanvasGroup.TakesInput = true;
        if (!OnlyCloses)
        {
            Play(0, 1, onTransitionComplete);
            return;
        }
        Owner.CanvasGroup.Alpha = 1;
        onTransitionComplete();
    }

    public override void AnimateClose(Transform target, Action onTransitionComplete)
    {
        // What comes next is already under the finger.
        Owner.CanvasGroup.TakesInput = false;
        Play(1, 0, onTransitionComplete);
    }

    public override void Abort() => fade.Kill(complete: true);

    void Play(float from, float to, Action done)
    {
        Owner.Cycle?.Unblock();
        fade = Owner.CanvasGroup.FadeTo(to, Motions.ArriveSeconds).From(from).OnRealTime().OnComplete(done);
    }
}
