/*
 * Shows the laser's emitter by growing its picture and hides it by shrinking it, while the
 * cannon's explosion controller can throw it as a part.
 */
using Tumbrix.Gameplay.Cannon.Wreckage;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Abilities.Lasers;

/// <summary>The emitter on the cannon's muzzle while the laser burns. The emitter flies off when the cannon explodes.</summary>
public sealed class LaserGenerator : Component
{
    [Given]
    public Image Picture = null!;

    [Given]
    public CannonPart Part = null!;

    Tween change;

    internal void Show(int tier, CannonExplodeController explosion)
    {
        explosion.AddPart(Part, autoRestore: false, autoHide: false);
        Restore(explosion, isShown: true);
        // The tier counts from 0 and the pictures from 1, so tier 0 shows laser-1.
        Picture.Sprite = Sprite.Named($"cannon/laser-{Math.Clamp(tier + 1, 1, AItem.MaxLevel)}-barrel");
        // Stops a shrinking that still runs, or two tweens would set the same scale.
        change.Kill();
        change = Picture.Transform.ScaleTo(1, 0.25f).Ease(Ease.OutBack).OnRealTime();
    }

    internal void Hide()
    {
        change.Kill();
        change = Picture.Transform.ScaleTo(0, 0.3f).Ease(Ease.InBack).OnRealTime();
    }

    /// <summary>
    /// Accepts a null explosion controller; then only the visibility changes.
    /// </summary>
    internal void Restore(CannonExplodeController? explosion, bool isShown)
    {
        explosion?.RestorePartImmediately(Part);
        Object.IsActive = isShown;
    }
}
