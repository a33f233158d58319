/*
 * Plays the defeat in two stages. OnStart shakes and swells the figure while a white flash fades,
 * and the end of that flash calls FallApart, which throws the limbs and the figure with the same
 * Throw. The end of the figure's fall destroys the object; OnUpdate does so earlier if the game
 * leaves the LevelComplete state.
 */
namespace Tumbrix.Gameplay.Modes.Bosses.Looks;

/// <summary>Shows how a beaten boss shudders, loses its limbs and tumbles off the screen. The animation runs on real time.</summary>
sealed class BossDefeat : Component
{
    /// <summary>The same as the duration of the layer "boss-blasts" in content/Effects.</summary>
    const float ShudderSeconds = 0.55f;
    const float FallSeconds = 1.6f;
    const float Gravity = 22;
    const int LastBlasts = 12;

    /// <summary>The size to which the falling boss shrinks, so that it doesn't hide the treasure chest.</summary>
    const float FarSize = 0.3f;

    [Given]
    public Transform Figure = null!;

    [Given]
    public Transform[] Limbs = [];

    [Given]
    public Renderer[] Renderers = [];

    [Given]
    public Particles Blasts = null!;

    [Given]
    public Particles Smoke = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    protected override void OnStart()
    {
        audioManager.PlaySound("BossDefeated");
        Figure.ShakePosition(0.16f, ShudderSeconds, vibrato: 40, fadeOut: false).OnRealTime();
        Figure.ScaleTo(1.2f, ShudderSeconds).OnRealTime();
        // This tween is also the timer that starts the second stage.
        Tween.Value(1, 0, ShudderSeconds, Light).OnRealTime().TiedTo(Object).OnComplete(FallApart);
    }

    protected override void OnUpdate()
    {
        if (gameStateManager.ActiveState != GameState.LevelComplete)
            Object.Destroy();
    }

    void Light(float strength)
    {
        // Squaring makes the flash fade faster at first: a strength of 0.5 gives an alpha of 0.25.
        foreach (var renderer in Renderers)
            renderer.Flash = Color.White.WithAlpha(strength * strength);
    }

    void FallApart()
    {
        // The figure falls towards the middle, X = 0, whichever side it is on.
        var inwards = Transform.Position.X > 0 ? -1 : 1;
        foreach (var limb in Limbs)
        {
            // A limb exactly above or below the figure has no side of its own, so it flies against
            // the figure's direction.
            var outwards = limb.Position.X == Figure.Position.X ? -inwards : Mathf.Sign(limb.Position.X - Figure.Position.X);
            // Without a new parent the limb would follow the falling figure. This must come before
            // Throw, which reads the local position to start from.
            limb.SetParent(Transform, keepWorld: true);
            Throw(limb, new(outwards * Rng.Look.Range(2.5f, 5f), Rng.Look.Range(6f, 10f)));
        }
        Blasts.Emit(LastBlasts);
        audioManager.PlaySound("Explosion");
        Smoke.Play();
        Throw(Figure, new(inwards * 4, -1)).OnComplete(Object.Destroy);
    }

    Tween Throw(Transform part, Vector2 speed)
    {
        var from = part.LocalPosition;
        var angle = part.LocalAngle;
        var size = part.LocalScale;
        // The value runs evenly from 0 to FallSeconds, so Fly receives the elapsed seconds.
        return Tween.Value(0, FallSeconds, FallSeconds, Fly).Ease(Ease.Linear).OnRealTime().TiedTo(Object);

        void Fly(float time)
        {
            // Height is speed times time minus half the gravity times time squared: an upward
            // speed of 6 gives (6 - 11) * 1 = -5 after one second.
            part.LocalPosition = from + new Vector3(speed.X * time, (speed.Y - Gravity * time / 2) * time, 0);
            part.LocalScale = size * Mathf.Lerp(1, FarSize, Ease.OutQuad.At(time / FallSeconds));
            part.LocalAngle = angle - 90 * speed.X * time;
        }
    }
}
