namespace Tumbrix.Gameplay.Weapons.Observers;

/// <summary>An effect that runs for as long as the weapon fires.</summary>
sealed class WeaponViewShotParticlesLooped : WeaponViewObserver
{
    [Given]
    public Particles RootFireFx = null!;

    /// <summary>While the weapon fires slowly, each shot sets these effects to the same moment of their cycle.</summary>
    public Particles[] FireFxs = [];
    public WeaponViewShotParticlesSpeedUp? ShotParticlesSpeedUp;
    public float NormalizedOffset = 0.5f;

    bool isTweakRequired;

    protected override void OnWeaponFireStart() => RootFireFx.Play();

    protected override void OnWeaponFireFinish()
    {
        isTweakRequired = false;
        RootFireFx.Stop();
    }

    protected override void OnWeaponStateReset() => RootFireFx.Stop(clear: true);

    protected override void OnWeaponShot() => isTweakRequired = ShotParticlesSpeedUp?.IsEffectModeBeforeSwitch == true;

    protected override void OnLateUpdate()
    {
        if (!isTweakRequired)
            return;
        isTweakRequired = false;
        foreach (var effect in FireFxs)
            effect.Time = effect.Duration * NormalizedOffset / effect.Speed;
    }
}
