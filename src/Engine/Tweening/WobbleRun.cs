namespace Tumbrix.Engine.Tweening;

/// <summary>A punch or a shake: moves a property back and forth, and ends at its first value.</summary>
sealed class WobbleRun : TweenRun
{
    readonly List<Vector3> offsets = [];
    Tweenable property = null!;
    object subject = null!;
    Vector4 rest;

    int Swings(int vibrato) => Math.Max(2, (int)(vibrato * Duration));

    public Tween Punch(Tweenable property, object subject, Vector3 by, int vibrato, float elasticity)
    {
        var swings = Swings(vibrato);
        offsets.Add(Vector3.Zero);
        for (var i = 0; i < swings - 1; i++)
            offsets.Add(by * (1 - (float)i / swings) * (i % 2 == 0 ? 1 : -Math.Clamp(elasticity, 0, 1)));
        return Aim(property, subject);
    }

    public Tween Shake(
        Tweenable property,
        object subject,
        Vector3 strength,
        int vibrato,
        float randomness,
        bool fadeOut,
        ShakeRandomnessMode mode = ShakeRandomnessMode.Full
    )
    {
        var swings = Swings(vibrato);
        var angle = Rng.Look.Range(0f, 360f);
        offsets.Add(Vector3.Zero);
        for (var i = 0; i < swings - 1; i++)
        {
            angle += 180 + Rng.Look.Range(mode == ShakeRandomnessMode.Harmonic ? 0 : -randomness, randomness);
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
            var direction = new Vector3(cos, sin, (i % 2 == 0 ? 1 : -1) * Rng.Look.Range(0.5f, 1f));
            offsets.Add(direction * strength * (fadeOut ? 1 - (float)i / swings : 1));
        }
        return Aim(property, subject);
    }

    public override void Recycle()
    {
        subject = null!;
        offsets.Clear();
        Tweens.Return(this);
    }

    protected override void Capture() => rest = property.Get(subject);

    protected override void Show(double time, bool loud, int laps)
    {
        var place = Math.Clamp(Eased(time), 0, 1) * (offsets.Count - 1);
        var i = Math.Min((int)place, offsets.Count - 2);
        var offset = Vector3.Lerp(offsets[i], offsets[i + 1], Ease.OutQuad.At(place - i));
        property.Set(subject, rest + new Vector4(offset, 0));
    }

    Tween Aim(Tweenable property, object subject)
    {
        this.property = property;
        this.subject = subject;
        Options.Ease = Ease.Linear;
        offsets.Add(Vector3.Zero);
        return new Tween(this);
    }
}
