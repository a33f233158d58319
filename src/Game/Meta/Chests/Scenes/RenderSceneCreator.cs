/*
 * Builds two render scenes from the same template address, differing in id, picture size and chest
 * type, and starts their loading without waiting for it. Init has to run before either property is
 * read. ChestButtonPanel and ChestStage then switch the rendering and reach the chest through
 * View, which stays null until loading ends.
 */
namespace Tumbrix.Meta.Chests.Scenes;

/// <summary>Makes the two chest scenes at the start: a small one for the free chest's button, a large one for the popup.</summary>
sealed class RenderSceneCreator : Component, IInitializable
{
    public const string FreeButtonSceneId = "DailyChestRenderScene";
    public const string PopupSceneId = "BossChestRenderScene";

    public RenderScene<ChestSceneView> FreeButtonChestScene { get; private set; } = null!;
    public RenderScene<ChestSceneView> PopupChestScene { get; private set; } = null!;

    public void Init()
    {
        FreeButtonChestScene = Create(FreeButtonSceneId, pixels: 256, ChestType.DailyChest);
        PopupChestScene = Create(PopupSceneId, pixels: 1024, ChestType.BossChest);
    }

    protected override void OnDestroy()
    {
        FreeButtonChestScene?.Clear();
        PopupChestScene?.Clear();
    }

    static RenderScene<ChestSceneView> Create(string id, int pixels, ChestType chest)
    {
        var scene = RenderScene<ChestSceneView>.Create(id, ChestTemplates.SceneAddress, new RenderTarget(pixels, pixels));
        // This callback runs before the scene's OnLoad event, so the type that ChestStage sets
        // from OnLoad replaces this starting type.
        scene.Load(
            () =>
            {
                scene.View?.ChestType = chest;
                scene.View?.SetIdle();
            },
            CancellationRoot.Token
        );
        return scene;
    }
}
