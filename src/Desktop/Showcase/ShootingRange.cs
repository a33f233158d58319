/*
 * Runs a small shooting game without an end, to exercise sprites, lines, trails and particles in
 * motion. OnCreate builds the cannon, one target for each look and four shots, which are reused
 * and never removed. In every frame OnUpdate steers the cannon, places the balls by the time, and
 * then moves the shots. A shot that hits a ball hurts it, and starts again at the cannon, as does
 * one that reaches the ceiling.
 */
namespace Tumbrix.Desktop.Showcase;

/// <summary>The world of the test picture: a cannon that follows the mouse and shoots at bouncing balls.</summary>
sealed class ShootingRange : Component
{
    const float Ceiling = 6.2f;
    const float Wall = 3.6f;
    const float BallRadius = 0.8f;
    const float ShotSpeed = 14;
    const int FullHealth = 40;

    static readonly (string Name, Color Color)[] looks =
    [
        ("red", Color.Hex(0xFF4D5E)),
        ("green", Color.Hex(0x5BE049)),
        ("purple", Color.Hex(0xB06BFF)),
    ];

    readonly List<Target> targets = [];
    readonly List<Trail> shots = [];
    /// <summary>
    /// Set by BuildCannon, as are the wheels and the beam. Steer and Fly need them, so the cannon
    /// must be built before the first update.
    /// </summary>
    Transform cannon = null!;
    Transform[] wheels = [];
    Line beam = null!;

    protected override void OnCreate()
    {
        BuildCannon(Object.Child("Cannon"));
        targets.AddRange(looks.Select(look => BuildTarget(look.Name, look.Color)));
        // Starting heights of 2, 3, 4 and 5 spread the shots out, so that they don't fly as one.
        for (int i = 0; i < 4; i++)
            shots.Add(BuildShot(height: 2 + i));
    }

    protected override void OnUpdate()
    {
        float now = (float)Time.Now;
        // Without a pointer position the cannon sways between -2 and 2 by itself, so the picture
        // moves without a mouse too.
        Steer(Input.Position == default ? MathF.Sin(now) * 2 : Camera.Main!.ToWorld(Input.Position).X);
        for (int i = 0; i < targets.Count; i++)
        {
            // PingPong runs between 0 and 7.2, and subtracting Wall centres that on 0. At time 0
            // the three balls stand at -3.6, -0.6 and 2.4, and later ones move faster.
            float x = Mathf.PingPong(now * (1 + i * 0.4f) + i * 3, 2 * Wall) - Wall;
            targets[i].Ball.Transform.Position = new(x, BallRadius + MathF.Abs(MathF.Sin(now * 1.3f + i)) * 4, 0);
            // The flash fades by a fifth per frame: 0.5, 0.4, 0.32 and so on.
            targets[i].Ball.Flash.A *= 0.8f;
        }
        // The shots come last, so that they are tested against this frame's ball positions and
        // restart at the cannon's new place.
        shots.ForEach(Fly);
    }

    void BuildCannon(SceneObject root)
    {
        cannon = root.Transform;
        root.Add<SortGroup>(group => group.Order = 1);
        root.Show("cannon/carriage", 0, 0.6f, 1.6f).Order = 1;
        root.Show("cannon/barrel", 0, 1.3f, 1);
        wheels = [root.Show("cannon/wheel", -0.6f, 0.38f, 0.75f).Transform, root.Show("cannon/wheel", 0.6f, 0.38f, 0.75f).Transform];
        foreach (var wheel in wheels)
            wheel.Object.Get<Image>()!.Order = 2;
        beam = root.Add<Line>(line =>
        {
            line.Material = Material.Additive;
            line.Order = -1;
            line.StartColor = Color.Hex(0x60E0FF);
        });

        var smoke = root.Child("Smoke", 0, 2).Add<Particles>();
        smoke.Loops = true;
        smoke.InWorld = true;
        smoke.Rate = 14;
        smoke.Emitter = Emitter.Cone(50);
        smoke.Velocity = (0.5f, 1.5f);
        smoke.Size = 0.6f;
        smoke.SizeOverLife = [0.4f, 1.6f];
        smoke.AlphaOverLife = [0.8f, 0];
    }

    Target BuildTarget(string look, Color color)
    {
        var ball = Object.Show($"ball/{look}", 0, 0, 2 * BallRadius);
        ball.Object.Add<SortGroup>(group => group.Order = 2);
        var sparks = ball.Object.Add<Particles>(sparks =>
        {
            sparks.Sprite = Sprite.Named("fx/spark");
            sparks.PlaysOnEnable = false;
        });
        sparks.Burst = 8;
        sparks.InWorld = true;
        sparks.Emitter = Emitter.Ring(BallRadius);
        sparks.Palette = [color, Color.White];
        sparks.Velocity = (2, 6);
        sparks.Gravity = 9;
        sparks.Drag = 2;
        sparks.Spin = (-300, 300);
        sparks.Size = (0.3f, 0.6f);
        sparks.SizeOverLife = [1, 1, 0];
        return new Target(ball, ball.Object.Write($"{FullHealth}", 0, 0, 70), sparks);
    }

    Trail BuildShot(float height)
    {
        var shot = Object.Show("shot/bullet", 0, height, 0.25f).Object;
        return shot.Add<Trail>(trail =>
        {
            trail.StartWidth = 0.22f;
            trail.StartColor = Color.Yellow;
            trail.Lifetime = 0.12f;
            trail.Order = -1;
        });
    }

    void Steer(float towards)
    {
        // Covers a quarter of the remaining way per frame: from 0 towards 2 it reaches 0.5, then
        // 0.875. Clamping the goal keeps the cannon between the walls.
        float x = Mathf.Lerp(cannon.Position.X, Mathf.Clamp(towards, -Wall, Wall), 0.25f);
        cannon.Position = new(x, 0, 0);
        // A wheel 0.75 wide has a circumference of about 2.36, so a turn of 150 degrees per unit
        // looks like rolling.
        foreach (var wheel in wheels)
            wheel.LocalAngle = -x * 150;

        beam.Width = Input.IsHeld ? 0.45f : 0.06f;
        // The beam is rebuilt in every frame with new sideways jitter, which makes it flicker.
        // Without clearing, the points would pile up.
        beam.Points.Clear();
        for (float y = 1.8f; y < Ceiling + 1; y += 0.4f)
            beam.Points.Add(new(Rng.Look.Range(-0.12f, 0.12f), y, 0));
    }

    void Fly(Trail shot)
    {
        var place = shot.Transform.Position += Vector3.UnitY * (ShotSpeed * Time.Delta);
        var hit = targets.Find(target => Vector3.Distance(target.Ball.Transform.Position, place) < BallRadius);
        hit?.Hurt();
        if (hit is null && place.Y < Ceiling)
            return;
        // The random height keeps the shots from falling into step.
        shot.Transform.Position = cannon.Position + new Vector3(0, Rng.Look.Range(1.2f, 1.9f), 0);
        // Clearing comes after the move, or the trail would draw a streak from the old place back
        // to the cannon.
        shot.Clear();
    }

    sealed record Target(Image Ball, Text Number, Particles Sparks)
    {
        int health = FullHealth;
        double nextHurt;

        public void Hurt()
        {
            // A target loses at most one point per tenth of a second. A shot that hits in between
            // has no effect, but Fly still sends it back.
            if (Time.Now < nextHurt)
                return;
            // Health counts from 40 down to 1 and then starts again at 40, so 0 is never shown.
            health = health > 1 ? health - 1 : FullHealth;
            nextHurt = Time.Now + 0.1;
            Number.Value = $"{health}";
            Ball.Flash = Color.White.WithAlpha(0.5f);
            Sparks.Play();
        }
    }
}
