namespace Tumbrix.Ui.LevelFlow.Intro;

/// <summary>
/// Lets the letters of its object's text hop in one after the other, as <see cref="AnimationProgress"/> goes from 0 to 1.
/// </summary>
sealed class TextMeshWaveAnimator : Component
{
    public float AnimationProgress = 1;
    public Curve YMovePerLetter = Curve.Smooth((0, 0), (0.5f, 20), (1, 0));
    public Curve ScalePerLetter = Curve.Smooth((0, 0), (0.6f, 1.3f), (1, 1));
    public Curve ColorPerLetter = Curve.Linear((0.4f, 0), (1, 1));
    public Color StartColor = Yellow;
    public Color EndColor = White;

    /// <summary>The higher this is, the more letters move at the same time.</summary>
    public float CharTimingOverlapping = 2;

    Text targetText = null!;

    /// <summary>The progress of one letter's hop, from 0 to 1, in a text of <paramref name="count"/> letters.</summary>
    public float ProgressOf(int letter, int count) =>
        Mathf.InverseLerp(
            Mathf.Clamp01((letter - CharTimingOverlapping) / count),
            Mathf.Clamp01((letter + 1 + CharTimingOverlapping) / count),
            AnimationProgress
        );

    protected override void OnEnable() => (targetText = Object.Get<Text>()!).Pose = PoseOf;

    protected override void OnDisable() => targetText.Pose = null;

    LetterPose PoseOf(int letter)
    {
        float part = ProgressOf(letter, targetText.LetterCount);
        return new()
        {
            Offset = new(0, YMovePerLetter.At(part)),
            Scale = new(ScalePerLetter.At(part)),
            Tint = Color.Lerp(StartColor, EndColor, ColorPerLetter.At(part)),
        };
    }
}
