namespace Tumbrix.Gameplay.Balls.Looks;

/// <summary>Deforms a block like jelly, by two weights from 0 to 100: the first presses it flat, the second pinches it in.</summary>
public sealed class BlockShape : Component
{
    const float Full = 100;

    public float BlendTransitionDuration = 0.3f;

    /// <summary>Seconds for half a wobble.</summary>
    public float BounceDuration = 0.08f;
    public float BounceMagnitude = 15;
    public int BounceCount = 3;

    readonly Action<Vector2> show;
    readonly Action settle;
    Tween animation;
    Vector2? pending;

    public BlockShape()
    {
        show = Show;
        settle = Settle;
    }

    internal Vector2 Weights { get; private set; }

    /// <summary>Changes the shape at once, or after the current animation.</summary>
    internal void SetWeights(Vector2 weights)
    {
        if (animation.IsActive)
            pending = weights;
        else
            Show(weights);
    }

    /// <summary>Wobbles around the current shape, unless an earlier change is still running.</summary>
    internal void Wobble()
    {
        if (animation.IsActive)
            return;
        var swing = (Weights.Y > Weights.X + 0.1f ? Vector2.UnitY : Vector2.UnitX) * BounceMagnitude;
        var (low, high) = (Vector2.Max(Weights - swing, default), Vector2.Min(Weights + swing, new(Full)));
        var wobble = Tween.Sequence();
        for (var i = 0; i < Math.Max(BounceCount, 1); i++)
        {
            wobble.Append(Tween.Value(i == 0 ? Weights : high, low, BounceDuration, show).Ease(Ease.InOutSine));
            wobble.Append(Tween.Value(low, high, BounceDuration, show).Ease(Ease.InOutSine));
        }
        animation = wobble.Append(Tween.Value(high, Weights, 0.75f * BounceDuration, show).Ease(Ease.OutSine)).OnComplete(settle);
    }

    /// <summary>Breaks off any earlier change, wobbles around one shape and then goes over to another.</summary>
    internal void Blend(Vector2 from, Vector2 to)
    {
        animation.Kill();
        Show(from);
        Wobble();
        pending = to;
    }

    protected override void OnDisable()
    {
        animation.Kill();
        pending = null;
    }

    void Settle()
    {
        if (pending is { } target)
            animation = Tween.Value(Weights, target, BlendTransitionDuration, show).Ease(Ease.InOutQuad).OnComplete(settle);
        pending = null;
    }

    void Show(Vector2 weights)
    {
        Weights = weights;
        var flat = weights.X / Full;
        var pinched = weights.Y / Full;
        Transform.LocalScale = new(1 + 0.03f * flat - 0.14f * pinched, 1 - 0.16f * flat, 1);
    }
}
