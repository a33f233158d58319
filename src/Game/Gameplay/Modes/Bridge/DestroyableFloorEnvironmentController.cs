using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Surroundings;

namespace Tumbrix.Gameplay.Modes.Bridge;

/// <summary>The root of a world whose floor can be a bridge.</summary>
public class DestroyableFloorEnvironmentController : EnvironmentController
{
    [Given]
    public FloorController FloorController = null!;

    /// <summary>What fades in and out with this world: the bridge and all below it. Null for a world that appears at once.</summary>
    public CanvasGroup? Scenery;

    [Inject]
    readonly FxManager fxManager = null!;

    bool initialized;
    Tween fade;

    protected override bool HasGround => false;

    internal override void Switch(bool isOn)
    {
        if (Scenery is null)
            base.Switch(isOn);
        else if (isOn || Object.IsActive)
            Fade(Scenery, isOn);
    }

    internal void PreInit() => FloorController.PreInit();

    internal void Init()
    {
        FloorController.Init();
        initialized = true;
    }

    public void Dispose()
    {
        if (!initialized)
            return;
        FloorController.Dispose();
        fxManager.HideLavaFx();
        initialized = false;
    }

    void Fade(CanvasGroup scenery, bool isOn)
    {
        if (!Object.IsActive)
            scenery.Alpha = 0;
        Object.IsActive = true;
        fade.Kill();
        fade = scenery.FadeTo(isOn ? 1 : 0, LandscapeView.FadeSeconds).OnRealTime().OnComplete(() => Object.IsActive = isOn);
    }
}
