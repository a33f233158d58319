namespace Tumbrix.Meta.Chests.Scenes;

/// <summary>A small scene beside the game's own, whose camera draws into a picture that the interface can show.</summary>
class RenderScene(string scenePath, RenderTarget renderTexture)
{
    const float DIST_BETWEEN_SCENES = 100;

    static readonly OrderedDictionary<string, RenderScene> ScenesDict = [];

    static RenderScene() => App.OnReset += ScenesDict.Clear;

    public event Action? OnLoad;

    /// <summary>The address of the template whose children are the scene's root objects.</summary>
    public string ScenePath => scenePath;
    public RenderTarget? RenderTexture { get; private set; } = renderTexture;
    public Camera? RenderCamera { get; private set; }
    public IReadOnlyList<SceneLight> Lights { get; private set; } = [];
    public IReadOnlyList<SceneObject> RootObjects { get; private set; } = [];
    public bool IsLoaded { get; private set; }

    /// <summary>Switches camera and lights on or off. A value that is set before the scene has loaded takes effect after loading.</summary>
    public bool IsRendering
    {
        get;
        set
        {
            field = value;
            SetRendering(value);
        }
    }

    public static RenderScene? Get(string id) => ScenesDict.GetValueOrDefault(id);

    /// <summary>If the template can't be loaded, or if the load is cancelled, <paramref name="onFinish"/> isn't called.</summary>
    public void Load(Action? onFinish, CancellationToken cancellationToken) => LoadAsync(onFinish, cancellationToken).Forget();

    public void SetLight(bool isOn)
    {
        foreach (var light in Lights)
            light.IsEnabled = isOn;
    }

    /// <summary>Drops the references to the objects and the picture, but keeps the scene registered.</summary>
    public virtual void Clear()
    {
        RootObjects = [];
        RenderCamera = null;
        Lights = [];
        RenderTexture = null;
    }

    protected static void Register(string id, RenderScene scene) => ScenesDict[id] = scene;

    protected virtual void OnLoaded() { }

    protected T? Find<T>()
        where T : class => RootObjects.Select(root => root.Below<T>()).FirstOrDefault(found => found is not null);

    static async Task LoadContentSafeAsync(IRenderSceneContentLoader loader, CancellationToken token)
    {
        try
        {
            await loader.LoadAsync(token);
        }
        catch (OperationCanceledException) { }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }

    async Task LoadAsync(Action? onFinish, CancellationToken token)
    {
        if (IsLoaded)
        {
            onFinish?.Invoke();
            return;
        }
        if (await Assets.Load<Template>(ScenePath, token) is not { } template)
            return;

        var scene = template.CopyObject();
        foreach (var load in scene.All<IRenderSceneContentLoader>(inactive: true).ConvertAll(loader => LoadContentSafeAsync(loader, token)))
            await load;
        if (token.IsCancellationRequested)
            return;

        RootObjects = [.. scene.Transform.Children.Select(child => child.Object)];
        RenderCamera = Find<Camera>();
        Lights = [.. RootObjects.Select(root => root.Below<SceneLight>()).OfType<SceneLight>()];
        RefreshRenderCamera();
        RefreshRootObjectPositions();
        SetRendering(IsRendering);
        OnLoaded();
        IsLoaded = true;
        onFinish?.Invoke();
        OnLoad?.Invoke();
    }

    void SetRendering(bool isOn)
    {
        RenderCamera?.IsEnabled = isOn;
        SetLight(isOn);
    }

    void RefreshRenderCamera()
    {
        if (RenderCamera is null)
            Log.Error($"No camera component found on scene! ScenePath: {ScenePath}");
        else
            RenderCamera.Target = RenderTexture;
    }

    /// <summary>Moves the scene away from the other scenes, so that it doesn't appear in their pictures.</summary>
    void RefreshRootObjectPositions()
    {
        var offset = new Vector3(ScenesDict.Values.ToList().IndexOf(this) * DIST_BETWEEN_SCENES, 0, 0);
        foreach (var root in RootObjects)
            root.Transform.Position += offset;
    }
}

/// <summary>A render scene with the component that controls what it shows.</summary>
sealed class RenderScene<T>(string scenePath, RenderTarget renderTexture) : RenderScene(scenePath, renderTexture)
    where T : Component
{
    /// <summary>Null before the scene has loaded, and after <see cref="Clear"/>.</summary>
    public T? View { get; private set; }

    public static new RenderScene<T>? Get(string id) => RenderScene.Get(id) as RenderScene<T>;

    public static RenderScene<T> Create(string id, string path, RenderTarget renderTexture)
    {
        if (Get(id) is { } existing)
        {
            Log.Error($"Scene with id: {id} is already loaded at path : {existing.ScenePath}");
            return existing;
        }
        var scene = new RenderScene<T>(path, renderTexture);
        Register(id, scene);
        return scene;
    }

    public override void Clear()
    {
        base.Clear();
        View = null;
    }

    protected override void OnLoaded() => View = Find<T>();
}
