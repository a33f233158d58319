/*
 * Keeps a copy of a template for this component. LoadScene and UnloadScene flip isWanted and
 * append a task to turn; Load and Unload await the task before them, then do the work and raise
 * the events. Destroying the component queues an unload, which also removes a copy that was still
 * being made.
 */
namespace Tumbrix.Foundations.References;

/// <summary>Loads a template beside the running scene and removes it again. A load and an unload wait for each other.</summary>
[Unused("no screen has one")]
sealed class AddressableSceneButton : Component
{
    public string SceneToLoad = "";

    SceneObject? scene;
    Task turn = Task.CompletedTask;
    bool isWanted;

    public event Action? OnSceneLoadStart;
    public event Action? OnSceneLoaded;
    public event Action? OnSceneUnloadStart;
    public event Action? OnSceneUnloaded;

    public bool IsSceneOpen => scene.IsAlive();

    public void LoadScene()
    {
        if (!isWanted)
        {
            isWanted = true;
            turn = Load(after: turn);
        }
        else if (IsSceneOpen)
            Log.Error("Trying to load the same scene again!");
    }

    public void UnloadScene()
    {
        if (isWanted)
        {
            isWanted = false;
            turn = Unload(after: turn);
        }
    }

    protected override void OnDestroy() => UnloadScene();

    async Task Load(Task after)
    {
        await after;
        // The component may have been destroyed while the earlier task ran.
        if (!this.IsAlive())
            return;
        Guard.Raise(OnSceneLoadStart);
        scene = await AddressablesHelper.InstantiateAsync(SceneToLoad);
        // Without a copy, isWanted is cleared so that a later LoadScene can try again.
        if (IsSceneOpen)
            Guard.Raise(OnSceneLoaded);
        else
            isWanted = false;
    }

    async Task Unload(Task after)
    {
        await after;
        if (!scene.IsAlive())
            return;
        Guard.Raise(OnSceneUnloadStart);
        scene.Destroy();
        Guard.Raise(OnSceneUnloaded);
    }
}
