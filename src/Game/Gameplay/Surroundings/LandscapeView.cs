/*
 * Draws a landscape as a stack of pictures and fades it in over the view it succeeds. Build
 * creates the object, and Draw fills it and sets Landscape and Ground, which the owning world uses
 * right afterwards. Replace is then called on the new view, which holds the old one until the fade
 * ends or the new view is disabled.
 */
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Surroundings;

/// <summary>The pictures of a <see cref="Surroundings.Landscape"/>.</summary>
sealed class LandscapeView : Component
{
    public const float FadeSeconds = 0.8f;
    const float PropHeight = 0.62f;
    const float LowestCloud = 3;
    const float CloudScale = 0.65f;

    public Landscape Landscape { get; private set; } = null!;
    public Image Ground { get; private set; } = null!;

    LandscapeView? replaced;

    /// <summary>The drawing orders of the pictures, from back to front.</summary>
    enum Depth
    {
        Sky = -10,
        Clouds,
        Far,
        Near,
        Props,
        Ground,
    }

    public static LandscapeView Build(Landscape landscape, Transform parent) =>
        new Template<LandscapeView>(landscape.Name, root => root.Add<LandscapeView>(view => view.Draw(landscape))).Copy(parent);

    protected override void OnDisable() => RemoveReplaced();

    /// <summary>Fades in over the previous view, which is then destroyed.</summary>
    public void Replace(LandscapeView previous)
    {
        // If the previous view is still fading in, the view beneath it goes first, so at most two
        // remain stacked.
        previous.RemoveReplaced();
        replaced = previous;
        // A view that is not on skips the fade and drops the old view at once.
        if (!IsOn)
        {
            RemoveReplaced();
            return;
        }
        // Shifts the old pictures from orders -10 to -5 down to -20 to -15, so even the old ground
        // lies behind the new sky.
        foreach (var image in previous.Object.All<Image>())
            image.Order += (int)Depth.Sky;
        // Each picture ends at the alpha it already has, so translucent clouds stay at CloudAlpha
        // instead of becoming opaque.
        foreach (var image in Object.All<Image>())
            image.FadeTo(image.Alpha, FadeSeconds).From(0).OnRealTime();
        Tween.After(FadeSeconds, RemoveReplaced).OnRealTime().TiedTo(Object);
    }

    void RemoveReplaced()
    {
        replaced?.Object.Destroy();
        replaced = null;
    }

    void Draw(Landscape landscape)
    {
        // Must come first, because Picture and Cloud read the sprite names and the cloud alpha
        // from this property.
        Landscape = landscape;
        Picture(Object.Child("Sky", y: 7), "sky", Depth.Sky);
        Object
            .Child("Clouds", y: LowestCloud)
            .Add<RandomCloudSpawner>(spawner =>
            {
                spawner.Count = landscape.Clouds;
                spawner.CloudTemplate = new Template<Image>("Cloud", Cloud);
            });
        Picture(Object.Child("Far", y: 3.2f), "far", Depth.Far);
        Picture(Object.Child("Near", y: 2.1f), "near", Depth.Near);
        foreach (var prop in landscape.Props)
            Picture(Object.Child("Prop", prop.X, PropHeight * prop.Scale), prop.Piece, Depth.Props).Transform.LocalScale = new(prop.Scale);
        Ground = Picture(Object.Child("Ground", y: -3.3f), "ground", Depth.Ground);
    }

    Image Cloud(SceneObject root)
    {
        var image = Picture(root.Child("Picture"), "cloud", Depth.Clouds);
        image.Transform.LocalScale = new(CloudScale);
        image.Alpha = Landscape.CloudAlpha;
        return image;
    }

    Image Picture(SceneObject place, string piece, Depth depth)
    {
        var image = place.Paint($"theme/{Landscape.Name}/{piece}", SortingLayers.Environment, (int)depth);
        image.Sprite!.Prepare();
        return image;
    }
}
