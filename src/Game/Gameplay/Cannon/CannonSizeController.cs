namespace Tumbrix.Gameplay.Cannon;

/// <summary>Shrinks the main cannon, including the area that can be hit.</summary>
public sealed class CannonSizeController
{
    const float ChangeSeconds = 0.5f;

    [Inject]
    readonly CannonManager cannonManager = null!;

    Tween change;

    public float CurrentSize { get; private set; } = 1;

    /// <param name="shrink">The share that is taken off; 0 is the full size.</param>
    public void SetSize(float shrink) => SetSize(1 - shrink, ChangeSeconds);

    internal void SetSize(float size, float duration)
    {
        CurrentSize = size;
        change.Kill();
        if (cannonManager.GetMainCannon() is { } cannon)
            change = cannon.Transform.ScaleTo(size, duration).Ease(Ease.InOutBack).OnRealTime();
    }
}
