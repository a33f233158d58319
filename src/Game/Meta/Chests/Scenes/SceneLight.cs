namespace Tumbrix.Meta.Chests.Scenes;

/// <summary>The light of a <see cref="RenderScene"/>: a glow that shines while the component is enabled.</summary>
sealed class SceneLight : Component
{
    [Given]
    public Renderer Glow = null!;

    protected override void OnEnable() => Glow.IsEnabled = true;

    protected override void OnDisable() => Glow.IsEnabled = false;
}
