/*
 * Fills a pool with one kind of effect, then yields the sorts and the bytes of a frame that plays
 * them. The pool is filled before measuring, as the limit for bytes is 0.
 */
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Designs;
using Tumbrix.Gameplay.Fx.Pools;

namespace Tumbrix.Bench;

/// <summary>Measures frames with 300 pooled effects.</summary>
sealed class EffectsMeasure : IMeasure
{
    const int Effects = 300;

    const FxEnum Dust = FxEnum.BallGroundHitFxPrefab;

    public IEnumerable<Figure> Take()
    {
        Assets.Include(typeof(FxManager).Assembly);
        new SceneObject("Camera").Add<Camera>();
        var pool = FxObjectPool.CreatePool(Assets.Get<Template<FxObject>>(FxTemplates.AddressOf(Dust))!);
        pool.Allocate(Effects);
        Action draw = new Compositor(new Nowhere()).Draw;

        yield return new("pooled-effects-300-sorts", Meter.Sorts(Frame), 1.5);
        yield return new("pooled-effects-bytes", Meter.Bytes(Frame), 0);

        void Frame()
        {
            // Empties the pool in each frame, so an effect that has come back to it plays again at
            // a new random place.
            while (pool.PooledCount > 0)
                pool.Pop((Rng.InCircle() * 4).XYZ);
            FrameOrder.Run(Time.FrameSeconds, draw);
        }
    }
}
