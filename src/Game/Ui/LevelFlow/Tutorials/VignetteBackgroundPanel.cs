using Tumbrix.Gameplay.Surroundings.Parallax;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Transitions;

namespace Tumbrix.Ui.LevelFlow.Tutorials;

/// <summary>Darkens the edges of the field behind the menu. It fades in and out without blocking taps.</summary>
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

/// <summary>A lighter vignette, so that the layers of the landscape stay visible.</summary>
[OnLayer(ScreenLayer.Background, LoadOnDemand = true)]
sealed class VignetteBackgroundPanelParallax : VignetteBackgroundPanel, IPreparedAtStart
{
    static bool IPreparedAtStart.IsPreparedAtStart => RemoteConfigs.GetItemOrDefault<ParallaxEnvironmentConfig>().IsEnabled;

    protected override float Darkness => 0.2f;
}
