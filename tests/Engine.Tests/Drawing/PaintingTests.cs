/*
 * Checks what is drawn, in which order and with which clip, fade and mask, without a graphics
 * card. Square puts a number into the flash colour of an image, Recording reads it back from the
 * finished quads, and Drawn joins the numbers and the names of passes into one line. In the
 * sorting tests the number is the place at which the square should be drawn, while the squares are
 * created in another order. Each test starts with one camera and an empty world object.
 */
namespace Tumbrix.Engine.Tests.Drawing;

public sealed class PaintingTests : EngineTest
{
    readonly Camera camera;
    readonly SceneObject world;

    public PaintingTests()
    {
        camera = new SceneObject("Camera").Add<Camera>();
        world = new SceneObject("World");
    }

    [Fact]
    public void The_world_is_sorted_by_layer_then_order_then_depth_then_tree_and_a_group_stays_together()
    {
        // The layer outweighs the order: −50 cannot bring this square forward from layer 1.
        Square(world, 8, layer: 1, order: -50);
        // This square and the next are equal in layer, order and depth, so the tree decides.
        Square(world, 6, order: 7);
        Square(world, 7, order: 7);
        // Larger z is farther away and drawn earlier, so the square at −1 follows the one at 1.
        Square(world, 2, z: -1);
        Square(world, 1, z: 1);
        var group = world.Child("Group");
        // From outside the group counts as a single item of order 3, between the squares of order
        // 0 and 7. The layers and orders of its members only sort them among themselves.
        group.Add<SortGroup>(group => group.Order = 3);
        Square(group, 5, layer: 9);
        Square(group, 4, order: 100);
        Square(group, 3, layer: -9);
        Square(world, 99).Object.IsActive = false;

        Assert.Equal("1 2 3 4 5 6 7 8", Drawn());
    }

    [Fact]
    public void A_canvas_draws_in_tree_order_after_every_camera_and_pass()
    {
        var canvas = new SceneObject("Canvas").Add<Canvas>().Object;
        var risen = canvas.Child("Risen");
        // A nested canvas with a higher order leaves its place in the tree and is drawn after the
        // rest of the outer one.
        risen.Add<Canvas>(nested => nested.Order = 1);
        Square(risen, 5);
        // Layer, order and depth would put this square after the next one in the world, but a
        // canvas ignores them.
        Square(canvas, 3, layer: 9, order: 9);
        Square(canvas, 4, z: 5);
        Square(world, 1);
        Square(world, 2).Object.Layer = 1;
        // Layers is a set of bits: 1 stands for layer 0 and 2, given to the map camera, for layer
        // 1.
        camera.Layers = 1;
        camera.Passes.Add(Material.Frost);
        new SceneObject("Map").Add<Camera>(map =>
        {
            map.Layers = 2;
            map.Order = 1;
        });

        Assert.Equal("1 Frost 2 3 4 5", Drawn());
    }

    [Fact]
    public void A_camera_with_a_subject_draws_what_is_kept_for_it_and_no_other_camera_does()
    {
        var portrait = new SceneObject("Portrait").Add<Camera>(it => it.Order = 1);
        // Both squares lie below the subject, yet this camera draws only the one kept for it; the
        // main camera comes first and draws the other.
        portrait.Subject = world.Transform;
        Square(world, 1).KeptFor = portrait;
        Square(world, 2);

        Assert.Equal("2 1", Drawn());
    }

    [Fact]
    public void Fades_multiply_and_clips_narrow_down_the_tree()
    {
        // The clips share a centre, so together they leave the smaller of each side, 2 by 4, and
        // the fades make 0.5 × 0.5.
        var outer = Clipped(world, new(4, 4), alpha: 0.5f);
        var inner = Clipped(outer, new(2, 10), alpha: 0.5f);
        Square(inner, 1);
        // At x = 3 this square lies wholly outside the clip and must not produce a quad, hence two
        // results for three squares.
        Square(inner, 2).Transform.Position = new(3, 0, 0);
        Square(world, 3);
        Step();

        var quads = Recording.OfScene().Quads;

        Assert.Equal([0.25f, 1], quads.Select(quad => MathF.Round(quad.Alpha, 2)));
        Assert.Equal([new Rect(-1, -2, 2, 4), camera.View], quads.Select(quad => quad.Batch.Clip));
    }

    [Fact]
    public void The_ink_of_a_picture_lies_over_it_and_fades_with_it_but_takes_no_colour()
    {
        var pin = Square(world, 0);
        pin.Sprite = Sprite.Named("map/pin");
        pin.Color = Color.Bytes(255, 0, 0).WithAlpha(0.2f);

        // Colours are packed with alpha in the highest byte and red in the lowest, already
        // multiplied by alpha. 0.2 × 255 is 51, or 0x33, so the picture keeps only red and alpha
        // while the ink stays white.
        Assert.Equal([0x33000033, 0x33333333], Recording.OfScene().Quads.Select(quad => quad.Corners[0].Ink.Multiply));
    }

    [Fact]
    public void A_mask_is_shaped_before_its_children_and_ends_with_them()
    {
        var shape = Square(world, 1);
        // The image is no longer drawn for itself but still lends the mask its form.
        shape.IsEnabled = false;
        shape.Object.Add<SpriteMask>();
        Square(shape.Object, 2);
        Square(world, 3);

        Assert.Equal(
            [(1, MaskStep.Include, 0), (2, MaskStep.Test, 1), (3, MaskStep.None, 0)],
            Recording.OfScene().Quads.Select(quad => (quad.Mark, quad.Batch.MaskStep, quad.Batch.MaskDepth))
        );
    }

    /// <summary>
    /// The full rectangle is 4 × 2 = 8, and a filled image covers that times its amount, as in 8 ×
    /// 0.3 = 2.4. Without a fill the amount is ignored, and below zero it counts as zero.
    /// </summary>
    [Theory]
    [InlineData(ImageMode.Sliced, ImageFill.None, 0.3f, 8)]
    [InlineData(ImageMode.Tiled, ImageFill.None, 1, 8)]
    [InlineData(ImageMode.Sliced, ImageFill.Horizontal, 0.3f, 2.4f)]
    [InlineData(ImageMode.Tiled, ImageFill.Vertical, 0.5f, 4)]
    [InlineData(ImageMode.Simple, ImageFill.Radial, 0.25f, 2)]
    [InlineData(ImageMode.Sliced, ImageFill.Radial, 0.75f, 6)]
    [InlineData(ImageMode.Simple, ImageFill.Radial, 0, 0)]
    [InlineData(ImageMode.Simple, ImageFill.Horizontal, -1, 0)]
    public void An_image_covers_just_its_share_of_its_rectangle(ImageMode mode, ImageFill fill, float amount, float area)
    {
        var framed = new Sprite("framed", Sprite.White.Sheet, new Rect(0, 0, 90, 70), slice: 20);
        var image = world.Add<Image>(image =>
        {
            image.Sprite = framed;
            image.Area = new(4, 2);
            // Offsets of more than a whole tile and below zero must not leave gaps or push tiles
            // over the edge.
            image.TileOffset = new(0.3f, -1.6f);
        });
        image.Mode = mode;
        image.Fill = fill;
        image.FillAmount = amount;

        var quads = Recording.OfScene().Quads;

        Assert.Equal(area, quads.Sum(quad => quad.Area), 1e-3f);
        // Joining a quad to the rectangle leaves the rectangle unchanged only if the quad does not
        // stick out; the small shrink allows for rounding.
        Assert.All(quads, quad => Assert.Equal(image.Rect, quad.Bounds.Grown(-1e-3f).Union(image.Rect)));
    }

    [Fact]
    public void A_tilted_camera_finds_again_the_point_that_it_shows()
    {
        camera.Transform.Position = new(3, -4, -10);
        // A turn about all three axes shows up a conversion that leaves one of them out.
        camera.Transform.Angles = new(-35, 10, 20);
        var point = new Vector3(2, 1.5f, 0);

        Assert.Equal(0, Vector3.Distance(point, camera.ToWorld(camera.ToScreen(point))), 1e-3f);
    }

    [Fact]
    public void A_renderer_knows_without_a_display_whether_a_camera_sees_it()
    {
        var square = Square(world, 1);

        // The places 4.9 and −5.1 lie just inside and outside the point where the square leaves
        // the view. The return to 0 shows that an earlier answer is not kept.
        foreach (var (x, isSeen) in new[] { (9, false), (4.9f, true), (0, true), (-5.1f, false), (0, true) })
        {
            square.Transform.Position = new(x, 0, 0);
            Assert.Equal(isSeen, square.IsVisible);
        }
        square.Object.IsActive = false;
        Assert.False(square.IsVisible);
    }

    [Fact]
    public void A_parameter_set_on_one_renderer_leaves_the_others_and_still_follows_the_shared_material()
    {
        Image one = Square(world, 1),
            other = Square(world, 2);
        one.Material = other.Material = Material.Hsv;

        one.Set("Hue", 90);
        // This comes after the renderer's own setting and must still reach it, because only Hue
        // was set there.
        Material.Hsv.Set("Saturation", 2);

        Assert.Equal([90, 2, 0, 2], [one.Get("Hue"), one.Get("Saturation"), other.Get("Hue"), other.Get("Saturation")]);
    }

    [Fact]
    public void A_renderer_that_throws_ends_only_itself()
    {
        // The triangles name corners that the mesh was never given, so drawing it fails.
        world.Add<Mesh>(mesh => mesh.Triangles = [0, 1, 2]);
        Square(world, 1);

        // The second drawing shows that the failure is not logged again in every frame.
        Assert.Equal(["1", "1"], [Drawn(), Drawn()]);
        Assert.Single(TakeErrors());
    }

    static string Drawn() => string.Join(' ', Recording.OfScene().Steps);

    static Image Square(SceneObject parent, int mark, int layer = 0, int order = 0, float z = 0)
    {
        var image = parent
            .Child("Square")
            .Add<Image>(image =>
            {
                image.Sprite = Sprite.White;
                // The number has to stay within 0 to 255, as it travels in a single colour byte.
                image.Flash = Color.Bytes(0, 0, mark);
            });
        image.SortingLayer = layer;
        image.Order = order;
        image.Transform.LocalPosition = new(0, 0, z);
        return image;
    }

    /// <summary>
    /// Returns an object that both clips and fades its children, so that calls can be nested to
    /// test how the two add up.
    /// </summary>
    static SceneObject Clipped(SceneObject parent, Vector2 size, float alpha)
    {
        var child = parent.Child("Clipped");
        child.Box.Size = size;
        child.Add<Mask>();
        child.Add<CanvasGroup>().Alpha = alpha;
        return child;
    }
}
