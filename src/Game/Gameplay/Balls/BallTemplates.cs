/*
 * Builds the ball objects, one method for each address. A template first makes the look: collider,
 * body, pulse, shadow and number, wired into a view. Bouncing, through Assemble, then adds the
 * hit, move and ball controllers to the same root, and they share that view. The look must come
 * first, because the hit controller takes the view and the move controller takes the view's
 * collider. Assemble, Number and AddShadow also serve the block templates.
 */
using Tumbrix.Gameplay.Balls.Hits;
using Tumbrix.Gameplay.Balls.Looks;
using Tumbrix.Gameplay.Balls.Moving;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Visuals;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Balls;

/// <summary>The balls. Each template is <see cref="Diameter"/> wide, and the view scales the ball to its size.</summary>
[Templates]
public static class BallTemplates
{
    /// <summary>
    /// The body is painted this wide and the collider's radius is half of it, 1.28, so picture and
    /// collider match before scaling.
    /// </summary>
    const float Diameter = 2.56f;

    [Address("Balls/Normal")]
    public static ABallController Normal(SceneObject root) => Bouncing<BallController>(root, NormalLook(root));

    [Address("Balls/Glass")]
    public static ABallController Glass(SceneObject root) => Bouncing<GlassBallController>(root, FinishedLook(root, "ball/glass"));

    [Address("Balls/Bubble")]
    public static ABallController Bubble(SceneObject root)
    {
        var view = FinishedLook(root, "ball/bubble");
        var body = view.MainSprite.Object;
        view.ExtraSprite = new(body.Child("Drop", y: 0.25f).Paint("ui/gift", SortingLayers.Ball, area: new(1.5f)), SortingOrderOffset: 1);
        // The number moves down to make room for the gift, and gets a range of 50 to 90 in place
        // of the one that Number set.
        view.Label!.Transform.LocalPosition = new(0, -0.7f, 0);
        view.Label.Fit(50, 90);
        return Bouncing<BallController>(root, view);
    }

    [Address("Balls/PowerUp")]
    public static ABallController PowerUp(SceneObject root) => Prize(root, emblem: null);

    [Address("Balls/PowerUpCoin")]
    public static ABallController PowerUpCoin(SceneObject root) => Prize(root, "currency/coin");

    [Address("Balls/PowerUpDiamond")]
    public static ABallController PowerUpDiamond(SceneObject root) => Prize(root, "currency/diamond");

    /// <summary>Adds the components that control a ball, move it and react to hits.</summary>
    public static TBall Assemble<TBall, THit, TMove>(SceneObject root, ABallView view)
        where TBall : ABallController, new()
        where THit : BallHitController, new()
        where TMove : BallMoveController, new()
    {
        root.Layer = Layers.Ball;
        var hit = root.Add<THit>(hit => hit.View = view);
        var move = root.Add<TMove>(move => move.Collider = view.Collider);
        // The ball controller comes last because it refers to the other two.
        return root.Add<TBall>(ball =>
        {
            ball.View = view;
            ball.HitController = hit;
            ball.MoveController = move;
        });
    }

    /// <summary>Adds the text of a ball's number, which shrinks to fit the area.</summary>
    public static Text Number(SceneObject parent, Vector2 area, float largest) =>
        parent
            .Child("Number")
            .Add<Text>(text =>
            {
                text.SortingLayer = SortingLayers.Ball;
                text.Area = area;
                text.Wraps = false;
                text.IsRich = false;
                // The smallest size is a third of the largest, so 150 allows 50 to 150.
                text.Fit(largest / 3, largest);
            });

    public static void AddShadow(SceneObject root, Collider collider)
    {
        var shadow = root.Child("Shadow");
        var spot = shadow.Add<Image>(image =>
        {
            image.Sprite = Sprite.Disc;
            image.Area = new Vector2(1, 2.4f);
            image.Color = Color.Clear;
        });
        // This pivot puts the shadow on the ground. A centred shadow would partly cover the landscape behind.
        spot.Pivot = new(0.5f, 0.85f);
        spot.SortingLayer = SortingLayers.ExtraCannon;
        // This is the lowest order a short can hold, so the spot lies under whatever else shares
        // its sorting layer.
        spot.Order = short.MinValue;
        shadow.Add<BallShadow>(each =>
        {
            each.BallCollider = collider;
            each.Spot = spot;
        });
    }

    /// <summary>
    /// Fixes the hit and move controllers, so that these templates differ only in their look and
    /// the type of their ball controller.
    /// </summary>
    static TBall Bouncing<TBall>(SceneObject root, ABallView view)
        where TBall : BallController, new() => Assemble<TBall, BallHitController, BallBounceController>(root, view);

    static BallView NormalLook(SceneObject root)
    {
        var view = NumberedLook(root, "ball/white");
        var gloss = view.MainSprite.Object.Child("Gloss").Paint("ball/gloss", SortingLayers.Ball, area: new(Diameter));
        // The gloss is a child of the body and goes along with it; the offset of 1 draws it just
        // above.
        view.Overlays = [new(gloss, SortingOrderOffset: 1)];
        return view;
    }

    /// <summary>The look of a ball whose sprite has its own colours.</summary>
    static BallView FinishedLook(SceneObject root, string sprite)
    {
        var view = NumberedLook(root, sprite);
        view.ChangeBallColor = false;
        return view;
    }

    static BallView NumberedLook(SceneObject root, string sprite)
    {
        var view = Look<BallView>(root, sprite, out var pulse);
        view.Pulse = pulse;
        view.Label = Number(pulse.Object, new(1.9f), 124);
        view.LabelSortingOrderOffset = BallView.NumberOrder;
        view.LabelMaterials = [TextStyle.Outlined, TextStyle.Outlined with { Weight = 0.12f }];
        return view;
    }

    static ABallController Prize(SceneObject root, string? emblem)
    {
        var view = Look<PowerUpBallView>(root, "ball/prize-0", out var pulse);
        view.Pulse = pulse;
        pulse.SwellsWhenCritical = false;
        view.Label = Number(pulse.Object, new(2.1f, 2.1f), 150);
        // Yields ball/prize-0 to ball/prize-3. The first is also the sprite that the body starts
        // with.
        view.Sprites = [.. Enumerable.Range(0, 4).Select(stage => Sprite.Named($"ball/prize-{stage}"))];
        view.ChangeSpriteParticleSystem = root.Child("Splinters").Spray("prize-splinters", SortingLayers.Ball);
        if (emblem != null)
            view.Emblem = pulse.Object.Child("Emblem", 0.72f, -0.72f).Paint(emblem, SortingLayers.Ball, area: new(1.1f));
        return Bouncing<BallController>(root, view);
    }

    /// <summary>
    /// The collider and the view sit on the root, while the picture hangs below the Upright child.
    /// Effects is a sibling of the body, not a child, so changes to the body's own transform don't
    /// reach it. The pulse is handed out because the callers attach the number and the emblem to
    /// its object, which is the body.
    /// </summary>
    static TView Look<TView>(SceneObject root, string sprite, out HitPulse pulse)
        where TView : ASpriteBallView, new()
    {
        var collider = root.Add<CircleCollider>(circle => circle.Radius = Diameter / 2);
        var body = root.Child("Upright").Add<Upright>().Object.Child("Body").Paint(sprite, SortingLayers.Ball, area: new(Diameter));
        pulse = body.Object.Add<HitPulse>(each => each.Lit = [body]);
        var tracker = body.Object.Add<RendererVisibilityTracker>();
        var effects = body.Object.Parent!.Child("Effects").Transform;
        // An effect made 1 unit wide thus comes out 2.56 wide, as wide as the body.
        effects.LocalScale = new(Diameter);
        AddShadow(root, collider);
        return root.Add<TView>(view =>
        {
            view.Collider = collider;
            view.VisibilityTracker = tracker;
            view.FXParent = effects;
            view.ColoredSprites = [new(body)];
            view.MaskSprite = Sprite.Named("ball/flash");
        });
    }
}
