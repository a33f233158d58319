/*
 * Checks where boxes land on the screen when their parent, its size or the camera changes; y
 * points up.
 */
namespace Tumbrix.Engine.Tests.Interface;

public sealed class BoxTests : CanvasTest
{
    [Fact]
    public void Anchors_carry_children_along_when_the_parent_changes()
    {
        var parent = Add(Root, 400, 200);
        var corner = Add(parent, 50, 50).HangAt(Anchor.TopRight, new(-10, -20));
        var cover = Add(parent).Stretch(new(10, 20, 30, 40));

        parent.Size = new(600, 300);
        parent.Pivot = Anchor.BottomLeft;

        AssertNear(new(-10, -20), corner.Position);
        AssertNear(Middle + new Vector2(590, 280), corner.ToScreen(default));
        // 600 - 10 - 30 = 560 wide and 300 - 20 - 40 = 240 high. With its pivot at the bottom
        // left, the parent now starts at Middle.
        AssertNear(new(560, 240), cover.Rect.Size);
        AssertNear(Middle + new Vector2(10, 40), cover.ToScreen(cover.Rect.Min));
    }

    [Theory]
    [InlineData(true, 540)]
    [InlineData(false, 840)]
    public void A_new_parent_keeps_either_the_place_or_the_position(bool keepWorld, float screenX)
    {
        var box = Add(Root).HangAt(Anchor.Left, new(540, 0));
        var other = Add(Root, 200, 200).HangAt(Anchor.Left, new(400, 0));

        box.Transform.SetParent(other.Transform, keepWorld);

        AssertNear(new(screenX, 960), box.ToScreen(default));
        // The other box is centred on 400 and 200 wide, so its left edge, from which the position
        // counts, is at 300.
        AssertNear(new(screenX - 300, 0), box.Position);
    }

    [Fact]
    public void An_element_lies_on_the_spot_of_the_world_that_it_covers()
    {
        var box = Add(Root);
        box.Position = new(120, 240);
        AssertNear(new(1, 2), box.Transform.Position.XY);

        Camera.Size = 16;
        Camera.Transform.Position = new(5, 0, 0);
        Camera.Transform.Angle = 90;
        Step();

        // At 60 pixels a unit the offset (120, 240) is (2, 4), which a quarter turn makes (-4, 2);
        // adding the camera's (5, 0) gives (1, 2).
        AssertNear(new(1, 2), box.Transform.Position.XY);
        AssertNear(new(10, 0), box.FromScreen(Middle + new Vector2(130, 240)));
    }
}
