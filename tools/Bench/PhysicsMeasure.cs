/*
 * Launches balls and bullets on closed paths through a field and measures Physics.Step after all
 * of them have moved. Fly advances the shared step counter and places each flyer, so it runs
 * before each physics step: untimed when the duration is measured, but as part of the work when
 * the bytes are.
 */
namespace Tumbrix.Bench;

/// <summary>Measures a physics step in which 200 balls and 300 bullets have moved.</summary>
sealed class PhysicsMeasure : IMeasure
{
    const int BallLayer = 1;
    const int BulletLayer = 2;

    // All balls and bullets repeat their paths after this many steps, so that the warm-up includes the step with the most touches.
    const int Period = 400;

    static readonly Vector2 field = new(9, 16);

    readonly List<(Transform Transform, Vector2 Start, Vector2 Laps)> flights = [];
    int step;

    public IEnumerable<Figure> Take()
    {
        Physics.Pair(BallLayer, BulletLayer);
        for (int i = 0; i < 200; i++)
        {
            var ball = Launch(BallLayer, laps: new(Rng.Range(-1, 2), Rng.Range(1, 4)));
            ball.Add<CircleCollider>().Radius = Rng.Range(0.25f, 0.6f);
            ball.Add<Listener>();
        }
        for (int i = 0; i < 300; i++)
            Launch(BulletLayer, laps: new(0, 10)).Add<CircleCollider>().Radius = 0.1f;

        yield return new("physics-step-sorts", Meter.Sorts(Physics.Step, prepare: Fly), 0.25);
        yield return new("physics-step-bytes", Meter.Bytes(FlyAndStep), 0);
    }

    SceneObject Launch(int layer, Vector2 laps)
    {
        var flyer = new SceneObject("Flyer") { Layer = layer };
        flights.Add((flyer.Transform, new(Rng.Unit(), Rng.Unit()), laps));
        return flyer;
    }

    void Fly()
    {
        step = (step + 1) % Period;
        foreach (var (transform, start, laps) in flights)
        {
            // Laps must be whole numbers, so that step 0 follows step 399 without a jump. With 10
            // laps, a bullet is back at its start after 40 steps, since 10 * 40 / 400 = 1.
            var share = start + laps * step / Period;
            // Repeat wraps both shares into 0 to 1, so x spans -4.5 to 4.5 and y spans 0 to 16.
            transform.LocalPosition = (new Vector2(Mathf.Repeat(share.X, 1) - 0.5f, Mathf.Repeat(share.Y, 1)) * field).XYZ;
        }
    }

    void FlyAndStep()
    {
        Fly();
        Physics.Step();
    }

    sealed class Listener : Component
    {
        protected override void OnTouchEnter(Collider other) { }
    }
}
