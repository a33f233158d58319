/*
 * Keeps at most one pooled glow, stretched to the camera's view and parented to the camera so that
 * it moves along. Show starts a routine that switches the glow on and off, and Hide stops it and
 * lets the glow depart before it is despawned.
 */
using Tumbrix.Gameplay.Fx.Pools;

namespace Tumbrix.Gameplay.Fx.Hub;

/// <summary>A glow around the whole screen that blinks until it is hidden.</summary>
sealed class BlinkingGlow(FxPoolService pools, FxEnum id, Camera camera, ChargedFullScreenFxConfig config)
{
    static readonly Vector3 Growth = new(1.7f, 1.7f, 1);

    FxObject? effect;
    Routine? blinking;

    public void Show()
    {
        if (effect is not null)
            return;
        effect = pools.Pop(id, camera.Transform.Position with { Z = 0 }, parent: camera.Transform).Scaled(new(camera.View.Size, 1));
        if (effect is not null)
            blinking = App.Start(Blink(effect.Object));
    }

    public void Hide()
    {
        // The routine is stopped first, or it would go on switching the glow while it departs.
        App.Stop(blinking);
        if (effect is not null)
            Departure.Begin(effect.Object, Growth, effect.Despawn);
        effect = null;
        blinking = null;
    }

    IEnumerator<Wait> Blink(SceneObject glow)
    {
        while (true)
        {
            glow.IsActive = true;
            yield return Wait.Seconds(config.AbilityFullScreenFxDuration);
            glow.IsActive = false;
            yield return Wait.Seconds(config.AbilityFullScreenFxTimeout);
        }
    }
}
