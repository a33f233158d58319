/*
 * Turns the image on at a shot and notes the frame, from which the update decides when to turn it
 * off again.
 */
namespace Tumbrix.Gameplay.Weapons.Observers;

/// <summary>A picture that flashes at each shot, in a random size and sometimes mirrored.</summary>
sealed class WeaponViewShotSpriteFlash : WeaponViewObserver
{
    [Given]
    public Image Flash = null!;

    /// <summary>The pictures that the flash shows in turn.</summary>
    public Sprite[] Sprites = [];
    public bool AutoDisableFlash = true;

    float originFlashScale;
    int lastShotFrame;
    int spriteIndex;

    protected override void OnCreate()
    {
        base.OnCreate();
        // Read once, before a shot changes the scale, so that the random sizes don't build on each
        // other.
        originFlashScale = Flash.Transform.LocalScale.X;
        Flash.IsEnabled = false;
    }

    protected override void OnWeaponShot()
    {
        float size = Rng.Look.Range(originFlashScale / 2, originFlashScale);
        // A negative X mirrors the picture.
        Flash.Transform.LocalScale = new(Rng.Look.Range(0, 2) == 1 ? size : -size, size, size);
        Flash.IsEnabled = true;
        lastShotFrame = Time.Frame;
    }

    protected override void OnWeaponStateReset() => Flash.IsEnabled = false;

    protected override void OnUpdate()
    {
        // This also skips the change of sprites below.
        if (!AutoDisableFlash)
            return;
        // A shot in frame 10 keeps the flash through frame 11, and the update in frame 12 hides
        // it.
        if (Time.Frame > lastShotFrame + 1)
            Flash.IsEnabled = false;
        if (Sprites.Length > 0 && Flash.IsEnabled)
            Flash.Sprite = Sprites[spriteIndex = (spriteIndex + 1) % Sprites.Length];
    }
}
