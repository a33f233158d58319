using Tumbrix.Gameplay.Cannon;

namespace Tumbrix.Director.DesignAids;

/// <summary>Takes a picture of the cannon in each of its skins, on a transparent background.</summary>
sealed class CannonThumbnailGenerator(Stage stage)
{
    const int OwnLayer = 31;
    const float HalfHeightSeen = 2;
    const float DressingSeconds = 0.5f;

    /// <summary>The cannon's position relative to the middle of the picture.</summary>
    static readonly Vector3 Offset = new(0, -0.7f, 0);

    readonly CannonManager cannonManager = ProjectContext.Container.Get<CannonManager>();

    public void Generate()
    {
        foreach (var canvas in Canvas.All.ToList())
            canvas.Object.IsActive = false;
        var camera = new SceneObject("Easel").Add<Camera>(camera =>
        {
            camera.Size = HalfHeightSeen;
            camera.Order = 1000;
            camera.Layers = 1 << OwnLayer;
            camera.Background = Color.White.WithAlpha(0);
        });
        foreach (var meta in ContentData.Load<CannonMetaCollection>().Collection)
        {
            camera.Transform.Position = Pose(meta).Position - Offset;
            // Skins may share a template, so the file name needs the skin's id too.
            stage.Driver.Picture($"{meta.PrefabName}-{meta.Id}");
        }
    }

    Transform Pose(CannonMeta meta)
    {
        cannonManager.SelectCannon(meta.Id);
        stage.Driver.Wait(DressingSeconds);
        var cannon = cannonManager.GetMainCannon()!;
        foreach (var renderer in cannon.Object.All<Renderer>().Where(renderer => renderer.Object.Name != "Shadow"))
            renderer.Object.Layer = OwnLayer;
        return cannon.Transform;
    }
}
