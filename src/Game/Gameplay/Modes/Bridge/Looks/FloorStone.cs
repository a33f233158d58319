namespace Tumbrix.Gameplay.Modes.Bridge.Looks;

/// <summary>One stone of the bridge. Damage makes the stone crack and sag.</summary>
sealed class FloorStone : Component
{
    public const int Stages = 4;
    const float Sag = 0.1f;
    const float Lean = 3;
    const float HitSeconds = 0.4f;
    static readonly Color HitColor = Color.Hex(0xFF6A3C).WithAlpha(0.8f);

    /// <summary>The stone's pictures, from whole to nearly gone.</summary>
    public Sprite[] Looks = [];

    [Given]
    public Image Image = null!;

    [Given]
    public Body Body = null!;

    [Given]
    public Collider Collider = null!;
    public Vector3 Home;

    Tween hit;

    /// <summary>How whole the stone looks, from 0 to 1.</summary>
    public float Soundness
    {
        get;
        set
        {
            field = Mathf.Clamp01(value);
            Image.Sprite = Looks[Math.Min(Stages - 1, (int)((1.15f - field) * Stages))];
            if (IsFalling)
                return;
            Transform.LocalPosition = Home - Vector3.UnitY * Sag * (1 - field);
            Transform.LocalAngle = Lean * (1 - field) * (Transform.SiblingIndex % 2 * 2 - 1);
        }
    }

    public bool IsFalling => Body.IsFalling;

    public void Restore()
    {
        // Otherwise the stone would vanish for a frame at each crack.
        Array.ForEach(Looks, look => look.Prepare());
        Object.IsActive = true;
        Body.IsFalling = false;
        Body.IsEnabled = false;
        Collider.IsEnabled = false;
        Soundness = 1;
    }

    public void Flash()
    {
        if (!hit.IsActive)
            hit = Tween.Value(HitColor, HitColor.WithAlpha(0), HitSeconds, color => Image.Flash = color).Ease(Ease.Linear).TiedTo(Object);
    }

    public void EndFlash() => hit.Kill(complete: true);

    public void Fall(Vector2 velocity, float spin)
    {
        Body.IsEnabled = true;
        Body.IsFalling = true;
        Body.Velocity = velocity;
        Body.Spin = spin;
        Collider.IsEnabled = true;
    }

    protected override void OnTouchExit(Collider other) => Body.Spin = 0;
}
