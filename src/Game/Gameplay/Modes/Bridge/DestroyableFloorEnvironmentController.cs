using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Surroundings;

namespace Tumbrix.Gameplay.Modes.Bridge;

/// <summary>The root of a world whose floor is a bridge.</summary>
public class DestroyableFloorEnvironmentController : EnvironmentController
{
    [Given]
    public FloorController FloorController = null!;

    [Inject]
    readonly FxManager fxManager = null!;

    bool initialized;

    protected override bool HasGround => false;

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
}
