/*
 * Joins the parts of one cannon and passes calls on to them. Init must come first: it binds a
 * model, sets up the view, input and fire, and ends in SetInitialState, which also serves later
 * resets. Health changes arrive as an event of the model and lead to animation, the health bar and
 * saving. Ghost state lives in the shared CannonGhostManager, while this class changes only the
 * look of its own cannon.
 */
using Tumbrix.Gameplay.Cannon.Health;
using Tumbrix.Gameplay.Cannon.Wreckage;
using Tumbrix.Gameplay.Fx;

namespace Tumbrix.Gameplay.Cannon;

/// <summary>One cannon on the field: ties its model to its look and its parts.</summary>
public sealed class CannonController : Component
{
    const float SatelliteDepth = 5;

    [Given]
    public CannonView View = null!;

    [Given]
    public CannonInputController CannonInputController = null!;

    [Given]
    public CannonFireController CannonFireController = null!;

    [Given]
    public CannonHitController CannonHitController = null!;

    [Given]
    public CannonDropHitController CannonDropHitController = null!;

    [Given]
    public CannonExplodeController CannonExplodeController = null!;

    [Given]
    public CannonShieldController CannonShieldController = null!;

    [Given]
    public CannonHealthView HealthView = null!;

    [Given]
    public Body Body = null!;

    [Inject]
    readonly FxManager fxManager = null!;

    [Inject]
    readonly CannonGhostManager cannonGhostManager = null!;

    [Inject]
    readonly CannonHealthManager? cannonHealthManager;

    /// <summary>
    /// Stays 0 until SetExplodeForce is called, and an explosion doesn't clear it, so the next one
    /// reuses the last value.
    /// </summary>
    float explodeForce;

    /// <summary>The cannon gets a new model each time it comes out of the pool.</summary>
    public CannonModel CannonModel { get; private set; } = null!;

    /// <summary>
    /// Set by ExplodeCannon and cleared by RestoreCannon. Between the two, further calls to
    /// ExplodeCannon do nothing.
    /// </summary>
    internal bool IsExploded { get; private set; }

    /// <summary>
    /// Subscribes here and not in Init, which runs again for each new model and would add the
    /// handlers twice.
    /// </summary>
    protected override void OnCreate()
    {
        CannonInputController.OnMainCannonFingerDown += HideHealth;
        CannonInputController.OnMainCannonFingerUp += ShowHealth;
    }

    internal void Init(CannonModel model)
    {
        CannonModel = model;
        model.OnHealthChanged += OnHealthChanged;
        // The pool serves both types of cannon, so the area for drops is set either way on each
        // Init. Satellites don't collect drops.
        CannonDropHitController.Object.IsActive = model.Type == CannonType.Main;
        HealthView.SetProgressWithoutAnimation(model.Health / model.FullHealth, model.FullHealth);
        View.Init(model);
        CannonInputController.Init(model);
        CannonFireController.Init(model);
        SetInitialState();
    }

    /// <summary>Puts the cannon back in the middle of the field.</summary>
    internal void SetInitialState()
    {
        SetFalling(false);
        ResetVelocity();
        // Read before the jump to the middle, so that RollFrom gets the place where the view
        // stood.
        float from = View.Transform.Position.X;
        Transform.Position = Vector3.Zero;
        View.RollFrom(from);
        // CannonInputController doesn't move a cannon while IsHit is true, so the idle sway below
        // needs this.
        CannonModel.IsHit = false;
        // Vector3.Zero has also cleared the depth, so this must come after it.
        CannonInputController.SetPositionZ(CannonModel.Type == CannonType.Satellite ? SatelliteDepth : 0);
        CannonInputController.AnimateIdle();
        // Ghost state isn't kept per cannon, so one that is added or reset during a ghost period
        // must take on the look here.
        if (cannonGhostManager.IsGhost)
            View.SetGhost();
    }

    internal void EnableUserControl()
    {
        CannonInputController.EnableUserControl();
        CannonFireController.EnableUserControl();
    }

    public void DisableUserControl(bool stopFire)
    {
        CannonInputController.DisableUserControl();
        CannonFireController.DisableUserControl(stopFire);
    }

    public void ActivateShield() => CannonShieldController.Show();

    public void DestroyShield(bool animateHit)
    {
        CannonShieldController.Hide();
        if (animateHit)
            View.AnimateHit();
    }

    /// <summary>
    /// Registers the source in any case; setView decides only about the look.
    /// </summary>
    internal void SetGhost(string source, bool setView)
    {
        cannonGhostManager.AddGhostSource(source);
        if (setView)
            OnceWhole(View.SetGhost);
    }

    internal void UnSetGhost(string source)
    {
        // The source goes first, then IsGhost is asked, so that another source that still runs
        // keeps the ghost look.
        cannonGhostManager.RemoveGhostSource(source);
        if (!cannonGhostManager.IsGhost)
            View.ResetView();
    }

    /// <summary>
    /// Changes only the look. The ghost state lasts until UnSetGhost removes the source.
    /// </summary>
    internal void SetGhostEnd() => OnceWhole(View.SetGhostEnd);

    /// <summary>Sets the force of the next explosion. After a hit by a ball, the force is the ball's radius.</summary>
    public void SetExplodeForce(float force) => explodeForce = force;

    public void ExplodeCannon()
    {
        if (IsExploded)
            return;
        IsExploded = true;
        fxManager.ShowCannonDestroyFx(Transform.Position);
        // A weapon that can't explode leaves the cannon whole after the effect, though IsExploded
        // is already true. With no weapon the pattern doesn't match, and the cannon does explode.
        if (CannonFireController.WeaponViewController.CurrentWeapon is { CanExplode: false })
            return;
        View.ResetView();
        CannonExplodeController.Explode(Transform.Position, explodeForce);
    }

    public void RestoreCannon(float speed, Action? onRestored)
    {
        // Cleared at once, while the parts are still on their way back. Code that needs a whole
        // cannon must ask CannonExplodeController.IsRestoring, as OnceWhole does.
        IsExploded = false;
        View.ShowSprites();
        CannonExplodeController.Restore(speed, onRestored);
    }

    public void ShowHealth()
    {
        // The manager is null when health is switched off, and the bar then stays hidden even
        // though each lifted finger calls this method.
        if (cannonHealthManager != null)
            HealthView.Show();
    }

    internal void HideHealth() => HealthView.Hide();

    public void SetHealthAutoHide(bool autoHide) => HealthView.SetAutoHide(autoHide);

    public void SetShadowState(bool isEnabled) => View.Shadow.IsEnabled = isEnabled;

    /// <summary>Lets the cannon fall, or makes it stand again. In both cases it starts upright.</summary>
    public void SetFalling(bool isFalling, float spin = 0)
    {
        Body.IsFalling = isFalling;
        Body.Spin = spin;
        Transform.LocalAngle = 0;
    }

    public void ResetVelocity()
    {
        Body.Velocity = Vector2.Zero;
        Body.Spin = 0;
    }

    void OnHealthChanged(float old, float health, float full)
    {
        // The health of satellites is neither shown nor saved.
        if (cannonHealthManager == null || CannonModel.Type != CannonType.Main)
            return;
        // Zero health is tested first, because a deadly hit also lowers the health and would
        // otherwise play the plain hit.
        if (health <= 0)
            View.AnimateDeath();
        else if (health < old)
            View.AnimateHit();

        HealthView.SetProgress(health / full, full);
        // The cast drops the fraction, and Max keeps the number at 1 or more: a loss of 12.8 shows
        // -12, a loss of 0.3 shows -1. Healing shows no number.
        if (health < old)
            HealthView.OnDamage(-Math.Max(1, (long)(old - health)));
        cannonHealthManager.Save(health);
    }

    /// <summary>Shows the ghost, but not while parts fly back, because the edge of the ghost's picture would cut them off.</summary>
    void OnceWhole(Action showGhost)
    {
        if (CannonExplodeController.IsRestoring)
            Start(WaitForParts());
        else
            showGhost();

        IEnumerator<Wait> WaitForParts()
        {
            yield return Wait.Until(() => !CannonExplodeController.IsRestoring);
            // The ghost period may have ended during the wait. Without this check the cannon would
            // keep a ghost look that UnSetGhost has already reset.
            if (cannonGhostManager.IsGhost)
                showGhost();
        }
    }
}
