namespace Tumbrix.Gameplay.Cannon;

/// <summary>One cannon on the field: ties its model to its look and its parts.</summary>
[NotYet("No cannon is built.")]
public sealed class CannonController : Component
{
    [Given]
    public CannonView View = null!;

    [Given]
    public CannonInputController CannonInputController = null!;

    [Given]
    public CannonFireController CannonFireController = null!;

    [Given]
    public CannonHitController CannonHitController = null!;

    public CannonModel CannonModel { get; } = new(CannonType.Main, 0, 0, -1);

    public void SetInitialState() { }

    public void EnableUserControl() { }

    public void DisableUserControl(bool stopFire) { }

    public void ActivateShield() { }

    public void DestroyShield(bool animateHit) { }

    public void SetExplodeForce(float force) { }

    public void ExplodeCannon() { }

    public void RestoreCannon(float speed, Action? onRestored) => onRestored?.Invoke();

    public void ShowHealth() { }

    public void HideHealth() { }

    public void SetHealthAutoHide(bool autoHide) { }

    public void SetShadowState(bool isEnabled) { }

    /// <summary>Lets the cannon fall, or makes it stand again.</summary>
    public void SetFalling(bool isFalling) { }

    public void ResetVelocity() { }
}
