using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Fx.Visuals;
using Tumbrix.Gameplay.Modes.Snake.Looks;

namespace Tumbrix.Gameplay.Modes.Snake;

/// <summary>The snake's head and skin. The head looks to the right. The snake's parts are drawn over the skin and under the head.</summary>
[Templates]
static class SnakeTemplates
{
    const float Girth = 1.36f;
    const int HeadOrder = 40;
    const int SkinOrder = -10;

    [Address("Balls/Snake")]
    public static ABallController Head(SceneObject root)
    {
        var collider = root.Add<CircleCollider>(circle => circle.Radius = 0.7f);
        var skull = Picture(root.Child("Skull"), HeadOrder);
        skull.Sprite = SnakeBreed.At(0).Head;
        var tongue = Picture(root.Child("Tongue", x: 0.8f), HeadOrder - 1);
        tongue.Sprite = Sprite.Named("snake/tongue");
        tongue.Pivot = new(0, 0.5f);
        // The head can be transparent, so the skin is masked out under the head. Otherwise the end of the skin would show through.
        var beyondHead = root.Child("BeyondHead");
        var hole = Picture(beyondHead, HeadOrder);
        hole.IsEnabled = false;
        beyondHead.Add<SpriteMask>(mask => mask.IsInverted = true);
        var view = root.Add<SnakeBallView>(view =>
        {
            view.Collider = collider;
            view.ColoredSprites = [new(skull)];
            view.VisibilityTracker = skull.Object.Add<RendererVisibilityTracker>();
            view.Tongue = tongue;
            view.Lids = Picture(root.Child("Lids"), HeadOrder + 1);
            view.Skin = new(hole, beyondHead.Child("Body").Add<Line>(Skin));
        });
        return BallTemplates.Assemble<SnakeBallController, SnakeBallHitController, SnakeMoveController>(root, view);
    }

    static Image Picture(SceneObject at, int order) =>
        at.Add<Image>(image =>
        {
            image.SortingLayer = SortingLayers.Ball;
            image.Order = order;
        });

    static void Skin(Line line)
    {
        line.InWorld = true;
        line.StartWidth = 0.12f;
        line.EndWidth = Girth;
        line.TaperLength = SnakeSkin.TailLength;
        // The skin lies behind the effects, so that the bursts of the snake's parts stay visible.
        line.SortingLayer = SortingLayers.ExtraCannon;
        line.Order = SkinOrder;
    }
}
