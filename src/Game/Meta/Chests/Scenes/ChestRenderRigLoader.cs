/*
 * Puts a copy of the chest rig under this component on LoadAsync, and destroys it on Release. A
 * call while a copy exists or is loading returns at once, without waiting for the rig.
 */
namespace Tumbrix.Meta.Chests.Scenes;

/// <summary>Loads the chests into their scene.</summary>
sealed class ChestRenderRigLoader : Component, IRenderSceneContentLoader
{
    public string RigAddress = "";

    ChestSceneView? instance;
    bool isLoading;

    public async Task LoadAsync(CancellationToken token)
    {
        if (instance is not null || isLoading)
            return;
        isLoading = true;
        try
        {
            if (await Assets.Load<Template<ChestSceneView>>(RigAddress, token) is { } rig)
                instance = rig.Copy(Transform);
            else
                Log.Error($"[ChestRenderRigLoader] There is no chest rig for the scene {Object.Parent}.");
        }
        finally
        {
            // Also reset after a failure or a cancellation, so that a later call can try again.
            isLoading = false;
        }
    }

    public void Release()
    {
        instance?.Object.Destroy();
        instance = null;
    }
}
