namespace Tumbrix.Ui.Shared.Progress;

/// <summary>Fills an image by a fraction. It can also change the colour of the image and the size of another object.</summary>
[Unused("no screen has one")]
sealed class ProgressBarComponent : Component
{
    [Given]
    public Image FillImage = null!;
    public ColorLerpSettings? ColorLerp;
    public ScaleLerpSettings? ScaleLerp;

    Tween animatedProgressTween;

    public float Progress
    {
        get => FillImage.FillAmount;
        set
        {
            FillImage.FillAmount = value;
            if (ColorLerp is not null)
                FillImage.Color = ColorLerp.At(value);
            ScaleLerp?.Pivot.LocalScale = ScaleLerp.At(value);
        }
    }

    public void SetAnimatedProgress(float progress, float duration)
    {
        StopAnimatedProgress();
        animatedProgressTween = Tween.Value(Progress, progress, duration, value => Progress = value).Ease(Ease.InQuad).TiedTo(Object);
    }

    public void StopAnimatedProgress() => animatedProgressTween.Kill();
}

/// <summary>Three colours, of which the middle one is reached at <paramref name="SemiValue"/>.</summary>
sealed record ColorLerpSettings(Color EmptyColor, Color SemiColor, Color FullColor, float SemiValue = 0.5f)
{
    public Color At(float progress) =>
        progress < SemiValue
            ? Color.Lerp(EmptyColor, SemiColor, Mathf.InverseLerp(0, SemiValue, progress))
            : Color.Lerp(SemiColor, FullColor, Mathf.InverseLerp(SemiValue, 1, progress));
}

/// <summary>An object whose size follows the progress.</summary>
sealed record ScaleLerpSettings(Transform Pivot, Vector3 EmptyScale, Vector3 FullScale)
{
    public Vector3 At(float progress) => Vector3.Lerp(EmptyScale, FullScale, Mathf.Clamp01(progress));
}
