/*
 * Fades in an arrow and holds it above a given button until the panel closes. OnOpening starts the
 * fade, whose completion starts Bob; Bob only changes animationOffset, which OnUpdate adds when it
 * places the arrow. The fade and the bobbing follow each other in the same tween field, so
 * OnClosing stops whichever is running with one Kill.
 */
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;

namespace Tumbrix.Gameplay.Modes.Bridge.Screens;

/// <summary>The button that the panel's arrow points at.</summary>
sealed class BridgeDefenceTutorialPanelProperties(Transform upgradeButtonTransform) : GameScreenProperties
{
    public Transform UpgradeButtonTransform => upgradeButtonTransform;
}

/// <summary>An arrow that bobs over the button that upgrades the bridge.</summary>
[OnLayer(ScreenLayer.Panels, order: 90, LoadOnDemand = true)]
sealed class BridgeDefenceTutorialPanel : GameScreen<BridgeDefenceTutorialPanelProperties>
{
    const float FadeDelay = 0.3f;
    const float FadeSeconds = 0.2f;
    const float Height = 150;
    const float Swing = 30;
    const float SwingSeconds = 0.6f;

    Picture arrow = null!;

    Tween tween;
    float animationOffset;

    protected override Element Sketch() => Stack(arrow = Icon("ui/arrow-down", 150).Straddle(Anchor.Center));

    protected override void OnOpening() => tween = CanvasGroup.FadeTo(1, FadeSeconds).From(0).Delay(FadeDelay).OnRealTime().OnComplete(Bob);

    protected override void OnClosing() => tween.Kill();

    protected override void OnUpdate()
    {
        if (Properties?.UpgradeButtonTransform is not { } target)
            return;
        // The menu's other tabs hide or cover the button.
        arrow.IsShown = target.Object.IsActiveInTree && UIManager.GetScreen<NavBarPanel>()?.SelectedTab == NavBarTabType.Battle;
        // The button's position is converted into the space of the arrow's parent before the
        // height is added. The offset runs from 0 to -30, so the arrow swings between 150 and 120
        // above the button.
        arrow.Box.Position = arrow.Transform.Parent!.PointToLocal(target.Position).XY + new Vector2(0, Height + animationOffset);
    }

    void Bob() =>
        tween = Tween
            .Value(0, -Swing, SwingSeconds, offset => animationOffset = offset)
            .Ease(Ease.InOutSine)
            .Loops(Tween.Forever, LoopType.YoYo)
            .OnRealTime()
            .TiedTo(Object);
}
