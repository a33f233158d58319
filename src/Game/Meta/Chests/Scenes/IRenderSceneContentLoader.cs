namespace Tumbrix.Meta.Chests.Scenes;

/// <summary>A part of a <see cref="RenderScene"/> that has to finish loading before the scene counts as loaded.</summary>
interface IRenderSceneContentLoader
{
    Task LoadAsync(CancellationToken token);
}
