/*
 * Keeps a fire on one ball, with its damage, picture and looped sound. Init arms the projectile
 * and starts the Burn timer, and SetTargetBall then attaches the fire to a ball. OnLateUpdate
 * follows the ball and disposes of the object once the ball can't be hurt. Both the end of Burn
 * and Dispose go through GoOut, which silences the sound, detaches the projectile and clears the
 * ball's effects.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Elements;

/// <summary>The fire on one ball. The ball can't burst until its fire has been taken off the field.</summary>
public sealed class FlameController : BaseElementController, IBallDestroyBlocker
{
    [Given]
    public FlameProjectile Projectile = null!;

    [Inject]
    readonly FxManager fxManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly FlameManager? flameManager;

    BallReference? targetBall;
    Routine? lifetime;
    int burningSound = AudioManager.NoSound;

    public bool CanDestroyBall => false;

    public override void Init(int subTypeId, AItemConfig? itemConfig)
    {
        var config = RemoteConfigsManager.FlameConfigs.Configs.Row(subTypeId);
        Projectile.Arm(Math.Max(1, (float)config.DamageFormula.Compute()), config.DamageCooldown);
        Projectile.SetView(subTypeId);
        Stop(lifetime);
        if (config.Lifetime > 0)
            lifetime = Start(Burn(config));
    }

    public void SetTargetBall(ABallController ball)
    {
        targetBall = new(ball.Model, ball);
        Transform.Position = targetBall.Centre;
        Projectile.SetTargetBall(targetBall);
        // Stops an earlier loop before its handle is overwritten, since nothing could stop it
        // afterwards.
        Hush();
        burningSound = AudioManager.PlaySound("Burning", looped: true);
        // The effect is added only if the ball doesn't show it yet, so a second flame doesn't
        // double it.
        if (ball.View is ASpriteBallView view && !view.AttachedFx.HasFxObject(FxEnum.FlameDamage))
            fxManager.PopFlameDamage(view);
    }

    /// <summary>Must also work while the flame still burns, because the field can be cleared at any time.</summary>
    public override void Dispose()
    {
        Stop(lifetime);
        // Must run before targetBall is cleared, because GoOut needs the ball to remove its
        // effects.
        GoOut();
        targetBall = null;
    }

    protected override void OnCreate() => signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged, this);

    protected override void OnLateUpdate()
    {
        if (targetBall is null)
            return;
        if (!targetBall.CanBeHurt)
        {
            DisposeSpawnObject();
            return;
        }
        Transform.Position = targetBall.Centre;
        Projectile.UpdateView();
    }

    IEnumerator<Wait> Burn(FlameConfig config)
    {
        // The perks' seconds are read once, as the wait begins: a Lifetime of 1 with 0.5 extra
        // burns for 1.5 seconds, and later perk changes don't alter it.
        yield return Wait.Seconds(config.Lifetime + (flameManager?.GetExtraDuration() ?? 0));
        // targetBall stays set, so the object goes on following the ball during ExtraLifetime,
        // without fire or damage.
        GoOut();
        yield return Wait.Seconds(config.ExtraLifetime);
        DisposeSpawnObject();
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        if (next == GameState.Playing)
            AudioManager.ResumeSound(burningSound);
        else
            AudioManager.PauseSound(burningSound);
    }

    void GoOut()
    {
        Hush();
        Projectile.Deactivate();
        if (targetBall is { IsOnField: true })
            targetBall.Controller.View.AttachedFx.RemoveFxObjects(FxEnum.FlameMissileExplosionSpreading, FxEnum.FlameDamage);
    }

    void Hush()
    {
        AudioManager.StopSound(burningSound);
        // Forgets the handle, so that a later change of game state doesn't pause or resume a sound
        // that has ended.
        burningSound = AudioManager.NoSound;
    }
}
