/*
 * Fills a canvas with a title, a panel of three rows and a button, to exercise materials, fills,
 * masks, meshes, a render target and text. OnCreate builds it all once, and the Add methods
 * register a motion for whatever has to move. OnUpdate then passes the current time to the motions
 * in every frame. They compute values from that time instead of adding to the last ones, so the
 * animation doesn't depend on the frame rate.
 */
namespace Tumbrix.Desktop.Showcase;

/// <summary>The canvas of the test picture, with rows of materials, shapes and lettering.</summary>
sealed class SampleBoard : Component
{
    /// <summary>Only the camera that draws into a render target sees this layer.</summary>
    public const int HiddenLayer = 31;

    /// <summary>
    /// Takes the time in seconds. The motions hold on to the objects that they move, so those must
    /// live as long as the board.
    /// </summary>
    readonly List<Action<float>> motions = [];

    protected override void OnCreate()
    {
        Object.Add<Canvas>();
        var title = Object.Write("TUMBRIX", 0, 850, 140);
        title.Style = TextStyle.Gold;
        // Subtracting the letter's index delays each letter by one radian against the one before,
        // so a wave runs through the title. It shifts letters by up to 8 and tilts them by up to
        // 3.
        title.Pose = i => new LetterPose
        {
            Offset = new(0, MathF.Sin((float)Time.Now * 4 - i) * 8),
            Angle = MathF.Cos((float)Time.Now * 4 - i) * 3,
        };

        var panel = Object.Show("ui/panel", 0, 440, 1000, 640).Object;
        AddMaterials(panel.Child("Materials", 0, 215));
        AddShapes(panel.Child("Shapes", 0, 60));
        AddLettering(panel.Child("Lettering", 0, -90));

        var button = Object.Show("ui/button-green", 0, -820, 760, 140);
        button.Material = Material.Shine;
        button.Object.Write("Move the mouse and press", 0, 6, 54);
        // The location runs from 0 to 2 in 2.8 seconds and then starts again at 0.
        motions.Add(now => button.Set("Location", now / 1.4f % 2));
    }

    protected override void OnUpdate()
    {
        foreach (var motion in motions)
            motion((float)Time.Now);
    }

    /// <summary>
    /// Centres six columns on the row: index 0 lies at -380, index 5 at 380, with steps of 152
    /// between.
    /// </summary>
    static float Column(int index) => (index - 2.5f) * 152;

    void AddMaterials(SceneObject row)
    {
        Material[] materials = [Material.Plain, Material.Grey, Material.Hsv, Material.Ice, Material.Blur, Material.Plain];
        // ToList creates the balls once. A lazy query would show new balls on every pass, and the
        // motions below would change others than those given their materials.
        var balls = materials.Select((_, i) => row.Show("ball/red", Column(i), 0, 125)).ToList();
        foreach (var (ball, material) in balls.Zip(materials))
            ball.Material = material;
        // The indexes follow the order of the materials: 2 is the ball with the Hsv material, and
        // 5 is the second plain one, kept for the flash.
        motions.Add(now => balls[2].Set("Hue", now * 40));
        motions.Add(now => balls[5].Flash = Color.White.WithAlpha(Mathf.PingPong(now, 0.8f)));
    }

    void AddShapes(SceneObject row)
    {
        var pie = row.Show("ui/button-blue", Column(0), 0, 125, 125);
        var glass = row.Show("ball/green", Column(1), 0, 125);
        pie.Fill = ImageFill.Radial;
        glass.Fill = ImageFill.Vertical;
        // Both shapes fill from empty to full in five seconds, then drop back to empty.
        motions.Add(now => pie.FillAmount = glass.FillAmount = now / 5 % 1);

        var tiles = row.Show("currency/coin", Column(2), 0, 125, 125);
        tiles.Mode = ImageMode.Tiled;
        // Dividing by the sprite's width makes a tile 50 wide whatever the size of the picture: a
        // sprite 200 wide gets the scale 0.25.
        tiles.PatternScale = 50 / tiles.Sprite!.Size.X;
        motions.Add(now => tiles.TileOffset = new(now / 2));

        var mask = row.Show("currency/star", Column(3), 0, 135).Object;
        mask.Add<SpriteMask>();
        // The disc isn't drawn itself. It lends its shape to the inverted mask, which cuts a hole
        // into the star. The ball is a child of both, and circles at a distance of 40 so that it
        // passes the edges of both masks.
        var hole = mask.Child("Hole")
            .Add<Image>(hole =>
            {
                hole.Sprite = Sprite.Disc;
                hole.Area = new(40);
                hole.IsEnabled = false;
            })
            .Object;
        hole.Add<SpriteMask>().IsInverted = true;
        var masked = hole.Show("ball/purple", 0, 0, 110).Transform;
        motions.Add(now => masked.LocalPosition = (Vector2.FromAngle(now * 120) * 40).XYZ);

        AddFlag(row.Child("Flag", Column(4)).Add<Mesh>(mesh => mesh.Sprite = Sprite.Named("chest/closed")));
        row.Child("Monitor", Column(5))
            .Add<Image>(image =>
            {
                image.Sprite = FilmTumblingCoin().Sprite;
                image.Area = new(125);
            });
    }

    void AddFlag(Mesh flag)
    {
        flag.MakeGrid(Rect.Around(default, new(125)), 8, 8);
        // A copy of the resting grid. The wave is added to these positions, because adding it to
        // the moved vertices would let the shifts pile up from frame to frame.
        Vector3[] flat = [.. flag.Vertices];
        motions.Add(now =>
        {
            for (int i = 0; i < flat.Length; i++)
                flag.Vertices[i].X = flat[i].X + MathF.Sin(now * 5 + flat[i].Y / 20) * 7;
        });
    }

    /// <summary>
    /// The stage is a separate root object on the hidden layer, and its camera's mask has just that
    /// layer's bit set. The coin is thus filmed into the target without appearing in the main
    /// picture.
    /// </summary>
    RenderTarget FilmTumblingCoin()
    {
        var stage = new SceneObject("Stage") { Layer = HiddenLayer };
        var target = new RenderTarget(128, 128);
        stage.Add<Camera>(camera =>
        {
            camera.Target = target;
            camera.Layers = 1 << HiddenLayer;
            camera.Size = 1;
            camera.Background = Color.Hex(0x2B3A78);
        });
        var coin = stage.Show("currency/coin", 0, 0.15f, 1.4f).Transform;
        motions.Add(now => coin.LocalAngles = new(0, now * 100, 0));
        return target;
    }

    void AddLettering(SceneObject rows)
    {
        var rich = rows.Write(
            "<b>Rich</b> text in <color=red>red</color> and <color=#1E9E3A>green</color> with <sprite=currency/diamond> icons wraps and shrinks to fit",
            -225,
            0,
            60
        );
        rich.Area = new(440, 120);
        rich.Style = TextStyle.Plain;
        rich.Color = Color.Hex(0x2B3A78);
        rich.Align = TextAlign.Left;
        // The size may vary between 20 and 60, so that the long text fits the area set above.
        rich.Fit(20, 60);

        var groove = rows.Show("ui/pill", 235, 30, 420, 52).Object;
        var bar = groove.Show("ui/bar-fill", 0, 0, 404, 38);
        bar.Fill = ImageFill.Horizontal;
        groove.Write("LEVEL 12", 0, 0, 34);
        motions.Add(now => bar.FillAmount = now / 5 % 1);

        var window = rows.Child("Ticker", 235, -35);
        window.Box.Size = new(420, 56);
        window.Box.Position = new(235, -35);
        window.Add<Mask>();
        var ticker = window.Write("Clipped to its box · clipped to its box", 0, 0, 40).Transform;
        // The text sways by 140 to either side, far enough to show the clipping at the window's
        // edges.
        motions.Add(now => ticker.LocalPosition = new(MathF.Sin(now) * 140, 0, 0));

        string[] greetings = ["Geliştir", "Улучшить", "武器を強化", "무기 강화", "升级武器"];
        for (int i = 0; i < greetings.Length; i++)
            rows.Write(greetings[i], (i - 2) * 186, -135, 33).Style = i % 2 == 0 ? TextStyle.Outlined : TextStyle.Gold;
    }
}
