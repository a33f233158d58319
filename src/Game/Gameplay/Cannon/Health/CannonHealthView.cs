namespace Tumbrix.Gameplay.Cannon.Health;

/// <summary>Shows a cannon's health, or the seconds that a gadget has left, as a bar and a number.</summary>
public sealed class CannonHealthView : Component
{
    const float FadeSeconds = 0.2f;
    const float ProgressSeconds = 0.65f;
    const float LingerSeconds = 1;
    static readonly Color HurtColor = Color.Bytes(255, 59, 59);

    [Given]
    public Transform Bar = null!;

    [Given]
    public Image Trough = null!;

    /// <summary>The coloured part of the bar. It is placed at its full width, with its pivot on the left.</summary>
    [Given]
    public Image Fill = null!;

    [Given]
    public Text Text = null!;

    /// <summary>The texts for the damage numbers that fly off the bar. They are used in turn.</summary>
    [Given]
    public Text[] DamageTexts = null!;

    Vector2 fullSize;
    Color fillColor;
    float alpha;
    float shownProgress;
    long shownPoints = -1;
    bool hideAutomatically = true;
    bool isShown;
    int damageTextIndex;
    Tween fade;
    Tween healthSequence;
    Tween throb;

    protected override void OnCreate()
    {
        fullSize = Fill.Rect.Size;
        fillColor = Fill.Color;
        SetAlpha(0);
    }

    public void SetAutoHide(bool autoHide) => hideAutomatically = autoHide;

    /// <param name="force">Whether the fade starts even if the bar is already shown or hidden.</param>
    public void Show(bool force = false) => Fade(show: true, force);

    /// <inheritdoc cref="Show"/>
    public void Hide(bool force = false) => Fade(show: false, force);

    internal void SetProgress(float progress, float fullHp)
    {
        Show();
        healthSequence.Kill();
        healthSequence = Tween
            .Sequence()
            .Append(Tween.Value(shownProgress, progress, ProgressSeconds, share => Draw(share, fullHp, isAlive: progress > 0)))
            .AppendInterval(LingerSeconds)
            .OnComplete(HideIfAutomatic)
            .TiedTo(Object)
            .OnRealTime();
    }

    public void SetProgressWithoutAnimation(float progress, float fullHp)
    {
        healthSequence.Kill();
        Draw(progress, fullHp, isAlive: progress > 0);
    }

    /// <param name="value">The loss, as a negative number.</param>
    internal void OnDamage(long value)
    {
        FlyOff(DamageTexts[damageTextIndex], value);
        damageTextIndex = (damageTextIndex + 1) % DamageTexts.Length;
        throb.Kill(complete: true);
        throb = Tween
            .Sequence()
            .Append(Bar.ScaleTo(1.15f, 0.1f).Loops(6, LoopType.YoYo))
            .Join(Tween.Value(HurtColor, fillColor, 0.6f, color => Fill.Color = color.WithAlpha(alpha)).Ease(Ease.InQuad))
            .TiedTo(Object)
            .OnRealTime();
    }

    void HideIfAutomatic()
    {
        if (hideAutomatically)
            Hide();
    }

    void Fade(bool show, bool force)
    {
        if (show == isShown && !force)
            return;
        isShown = show;
        float target = show ? 1 : 0;
        fade.Kill();
        fade = Tween.Value(alpha, target, Math.Abs(target - alpha) * FadeSeconds, SetAlpha).TiedTo(Object).OnRealTime();
    }

    void SetAlpha(float value)
    {
        alpha = Trough.Alpha = Fill.Alpha = Text.Alpha = value;
        Bar.Object.IsActive = value > 0;
    }

    void Draw(float progress, float fullHp, bool isAlive)
    {
        shownProgress = progress;
        Fill.Area = fullSize with { X = fullSize.X * Mathf.Clamp01(progress) };
        // A share such as 0.7 is slightly too small as a float, which must not cost a point.
        long points = (long)Math.Floor(progress * fullHp * (1 + 2e-7));
        points = Math.Max(points, isAlive ? 1 : 0);
        if (points != shownPoints)
            Text.Value = FormattableString.Invariant($"{points}");
        shownPoints = points;
    }

    /// <summary>Makes the number fly from the bar towards the middle of the field, so that the player sees it.</summary>
    void FlyOff(Text label, long value)
    {
        var place = label.Transform;
        Tween.KillAll(label);
        place.SetParent(null);
        place.Position = Transform.Position;
        place.LocalScale = Vector3.One;
        label.Value = FormattableString.Invariant($"{value}");
        label.Color = HurtColor.WithAlpha(0);
        label.Object.IsActive = true;
        Tween
            .Sequence()
            .Append(label.FadeTo(1, 0.1f))
            .Join(place.MoveXTo(place.Position.X - Mathf.Sign(place.Position.X) * 0.9f, 0.5f))
            .Join(place.MoveYTo(place.Position.Y + 1.1f, 0.5f).Ease(Ease.OutBack))
            .Join(place.ScaleTo(1.3f, 0.4f).Ease(Ease.OutBack))
            .Append(label.ColorTo(Color.White, 0.1f).Loops(6, LoopType.YoYo))
            .Append(label.FadeTo(0, 0.1f))
            .OnComplete(() => PutAway(label))
            .Tag(label)
            .OnRealTime();
    }

    void PutAway(Text label)
    {
        label.Object.IsActive = false;
        label.Transform.SetParent(Transform);
    }
}
