namespace Tumbrix.Meta.Chests.Scenes;

/// <summary>Lets an image show what a registered <see cref="RenderScene"/> draws.</summary>
sealed class RenderSceneImage : Component
{
    [Given]
    public Image Image = null!;
    public string Id = "";

    public RenderScene? Scene { get; private set; }

    /// <summary>Makes a square picture that shows a scene.</summary>
    public static Picture Of(string id, float size) =>
        Icon("", size)
            .Also(picture =>
                picture.Object.Add<RenderSceneImage>(link =>
                {
                    link.Image = picture.Image;
                    link.Id = id;
                })
            );

    public void Refresh()
    {
        Scene = RenderScene.Get(Id);
        if (Scene?.RenderTexture is { } texture)
            Image.Sprite = texture.Sprite;
    }

    protected override void OnEnable() => Refresh();
}
