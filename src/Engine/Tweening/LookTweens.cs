/*
 * Pairs a getter and a setter for each property in a shared Tweenable, which carries values as
 * four numbers whatever their type. The extension methods convert the end value to that form and
 * start a tween on the matching Tweenable. They also pass the scene object as owner, and a run
 * whose owner is gone drops itself without calling OnComplete or OnKill.
 */
namespace Tumbrix.Engine.Tweening;

/// <summary>Tweens colours, opacities, and the positions of boxes on the canvas. The tweens end when their object is destroyed.</summary>
public static class LookTweens
{
    static readonly Tweenable Tint = Tweenable.Of<Renderer>(r => Tween.Numbers(r.Color), (r, v) => r.Color = new Color(v.X, v.Y, v.Z, v.W));
    /// <summary>
    /// The single opacity fills all four numbers, so W can be read back. The setter takes the
    /// present colour, which keeps changes made to it meanwhile.
    /// </summary>
    static readonly Tweenable Alpha = Tweenable.Of<Renderer>(r => new(r.Color.A), (r, v) => r.Color = r.Color.WithAlpha(v.W));
    static readonly Tweenable GroupAlpha = Tweenable.Of<CanvasGroup>(g => new(g.Alpha), (g, v) => g.Alpha = v.W);
    static readonly Tweenable Position = Tweenable.Of<Box>(b => b.Position.AsVector4(), (b, v) => b.Position = v.AsVector2());
    /// <summary>
    /// Y is read afresh at each write, so MoveXTo and MoveYTo can run together.
    /// </summary>
    static readonly Tweenable PositionX = Tweenable.Of<Box>(b => new(b.Position.X), (b, v) => b.Position = b.Position with { X = v.X });
    static readonly Tweenable PositionY = Tweenable.Of<Box>(b => new(b.Position.Y), (b, v) => b.Position = b.Position with { Y = v.Y });

    public static Tween ColorTo(this Renderer renderer, Color to, float seconds) =>
        Tint.To(renderer, Tween.Numbers(to), seconds, renderer.Object);

    public static Tween FadeTo(this Renderer renderer, float alpha, float seconds) =>
        Alpha.To(renderer, new(alpha), seconds, renderer.Object);

    public static Tween FadeTo(this CanvasGroup group, float alpha, float seconds) =>
        GroupAlpha.To(group, new(alpha), seconds, group.Object);

    public static Tween MoveTo(this Box box, Vector2 position, float seconds) =>
        Position.To(box, position.AsVector4(), seconds, box.Object);

    public static Tween MoveXTo(this Box box, float x, float seconds) => PositionX.To(box, new(x), seconds, box.Object);

    public static Tween MoveYTo(this Box box, float y, float seconds) => PositionY.To(box, new(y), seconds, box.Object);
}
