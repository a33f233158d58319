namespace Tumbrix.Ui.Shared.Progress;

/// <summary>Shows a fraction by moving the right edge of a box.</summary>
[Unused("no screen has one")]
sealed class ProgressBarOffsetComponent : Component
{
    [Given]
    public Box Fill = null!;
    public float MinValueOffset;
    public float MaxValueOffset;

    public float Progress
    {
        get => Mathf.InverseLerp(MinValueOffset, MaxValueOffset, Fill.OffsetMax.X);
        set => Fill.OffsetMax = Fill.OffsetMax with { X = Mathf.Lerp(MinValueOffset, MaxValueOffset, value) };
    }
}
