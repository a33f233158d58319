/*
 * Builds the test scene from a camera, a landscape, the shooting range and the sample board, and
 * can save it as a picture. Save opens a studio, builds the scene, steps the app and then writes
 * the file. Show and Write are the helpers with which the whole scene creates its sprites and
 * texts.
 */
namespace Tumbrix.Desktop.Showcase;

/// <summary>A scene with every kind of renderer, so that one look tells whether drawing works on a machine.</summary>
public static class TestPicture
{
    const int FramesBeforePicture = 200;

    public static void Build()
    {
        // The mask has every bit set but the hidden layer's, which keeps the coin filmed by the
        // board out of this view.
        var camera = new SceneObject("Camera").Add<Camera>(camera => camera.Layers = ~(1 << SampleBoard.HiddenLayer));
        camera.Transform.Position = new(0, 5.15f, -10);
        camera.Passes.Add(Material.Frost.Variant().Set("Amount", 0.27f));
        BuildLand(new SceneObject("Land"));
        new SceneObject("Range").Add<ShootingRange>();
        new SceneObject("Board").Add<SampleBoard>();
    }

    internal static void Save(string file)
    {
        using var studio = Studio.Open();
        Build();
        // Motion, particles and trails need frames to develop, so a picture taken right after
        // Build would lack them.
        for (int frame = 0; frame < FramesBeforePicture; frame++)
            App.Step();
        studio.Save(file);
    }

    /// <summary>Adds a child that shows a sprite at this width, in its own proportions unless a height is given.</summary>
    internal static Image Show(this SceneObject parent, string name, float x, float y, float width, float? height = null)
    {
        var sprite = Sprite.Named(name);
        // A sprite of 200 by 100 shown at width 10 gets the height 5.
        var area = new Vector2(width, height ?? width * sprite.Size.Y / sprite.Size.X);
        return parent
            .Child(name, x, y)
            .Add<Image>(image =>
            {
                image.Sprite = sprite;
                image.Area = area;
            });
    }

    internal static Text Write(this SceneObject parent, string words, float x, float y, float size) =>
        parent
            .Child("Text", x, y)
            .Add<Text>(text =>
            {
                text.Value = words;
                text.Size = size;
            });

    static void BuildLand(SceneObject land)
    {
        land.Add<SortGroup>(group => group.SortingLayer = -1);
        land.Show("theme/meadow/sky", 0, 7, 10);
        var cloud = land.Show("theme/meadow/cloud", -2.5f, 4.6f, 2.4f).Transform;
        // The cloud drifts from -2.5 to 0 in nine seconds and back again, without end.
        cloud.MoveTo(new Vector3(0, 4.6f, 0), 9).Ease(Ease.InOutSine).Loops(Tween.Forever, LoopType.YoYo);
        land.Show("theme/meadow/far", 0, 3.2f, 10);
        land.Show("theme/meadow/near", 0, 2.1f, 10);
        land.Show("theme/meadow/ground", 0, -3.3f, 10);
    }
}
