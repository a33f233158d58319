/*
 * Builds the block objects in two steps. Look creates the view with its collider, pulse, shape,
 * number and shadow; then Assemble sets the layers and adds the controllers through BallTemplates,
 * with hit and move controllers other than those of the bouncing balls. Gloss, cargo and other
 * extras go on between the two steps.
 */
using Tumbrix.Gameplay.Balls.Looks;
using Tumbrix.Gameplay.Balls.Moving;
using Tumbrix.Gameplay.Fx.Visuals;
using Tumbrix.Gameplay.Modes.Blocks;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Balls;

/// <summary>The falling blocks. They don't move by themselves: their rows carry them.</summary>
[Templates]
static class BlockTemplates
{
    /// <summary>
    /// The size of one grid cell. A 2x2 block measures 2.92 by 2.4, for its collider as well as its
    /// picture.
    /// </summary>
    static readonly Vector2 CellSize = new(1.46f, 1.2f);

    [Address("Blocks/1x1")]
    public static ABallController Small(SceneObject root) => Tinted(root, 1, 1);

    [Address("Blocks/2x1")]
    public static ABallController Wide(SceneObject root) => Tinted(root, 2, 1);

    [Address("Blocks/1x2")]
    public static ABallController Tall(SceneObject root) => Tinted(root, 1, 2);

    [Address("Blocks/2x2")]
    public static ABallController Big(SceneObject root) => Tinted(root, 2, 2);

    [Address("Blocks/Bubble")]
    public static ABallController Bubble(SceneObject root)
    {
        var view = Look<BlockView>(root, "block/bubble", CellSize);
        view.UpdateColor = false;
        AddCargo(view);
        return Assemble(root, view);
    }

    [Address("Blocks/Coin")]
    public static ABallController Coin(SceneObject root)
    {
        var view = Look<PowerUpBlockView>(root, "block/coin", CellSize);
        view.RenderersExtra = [view.Shape.Object.Child("Treasure").Paint("block/coin-open", SortingLayers.Ball, order: 0, CellSize)];
        AddCargo(view);
        return Assemble(root, view);
    }

    static ABallController Tinted(SceneObject root, int columns, int rows)
    {
        var sprite = $"block/{columns}x{rows}";
        var size = CellSize * new Vector2(columns, rows);
        var view = Look<BlockView>(root, sprite, size);
        view.Shape.Object.Child("Gloss").Paint($"{sprite}-gloss", SortingLayers.Ball, order: 1, size);
        return Assemble(root, view);
    }

    /// <summary>
    /// Needs a view that Look has finished, since it hangs the gift on the pulse and moves the
    /// number below it. The range of 24 to 42 replaces the 22 to 66 that a single cell gets.
    /// </summary>
    static void AddCargo(BlockView view)
    {
        view.Cargo = view.Pulse.Object.Child("Cargo", y: 0.16f).Paint("ui/gift", SortingLayers.Ball, order: 1, new(0.72f));
        view.Cargo.KeepsAspect = true;
        view.Label.Transform.LocalPosition = new(0, -0.3f, 0);
        view.Label.Fit(24, 42);
    }

    /// <summary>
    /// Must run after the extras are added, because the layer is set once, on the parts that hang
    /// below the pulse by then. The shadow hangs on the root and isn't among them.
    /// </summary>
    static BallController Assemble(SceneObject root, BlockView view)
    {
        // The portal's camera sees only this layer.
        view.Pulse.Object.All<Renderer>(inactive: true).ForEach(part => part.Object.Layer = Layers.Ball);
        view.SortingDepth.Object.Layer = Layers.Ball;
        return BallTemplates.Assemble<BallController, BlockBallHitController, BallMoveController>(root, view);
    }

    static TView Look<TView>(SceneObject root, string sprite, Vector2 size)
        where TView : BlockView, new()
    {
        var view = root.Add<TView>();
        view.Collider = root.Add<BoxCollider>(box => box.Size = size);
        view.Pulse = root.Child("Pulse").Add<HitPulse>();
        view.SortingDepth = view.Pulse.Object.Add<SortGroup>(group => group.SortingLayer = SortingLayers.Ball);
        view.Shape = view.Pulse.Object.Child("Shape").Add<BlockShape>();
        view.MainRenderer = view.Shape.Object.Paint(sprite, SortingLayers.Ball, order: 0, size);
        view.VisibilityTracker = view.Shape.Object.Add<RendererVisibilityTracker>();
        view.Pulse.Lit = [view.MainRenderer];
        // The shorter side sets the largest text size: 1.2 gives 66 for a 1x1 block, 2.4 gives 132
        // for a 2x2 block.
        view.Label = BallTemplates.Number(view.Pulse.Object, size * 0.8f, 55 * Math.Min(size.X, size.Y));
        // Draws the number above the gloss and the cargo, which have order 1.
        view.Label.Order = 2;
        BallTemplates.AddShadow(root, view.Collider);
        return view;
    }
}
