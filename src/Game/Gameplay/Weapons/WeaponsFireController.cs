/*
 * Starts and stops the main weapon and the alternative ones separately or together. Starting a
 * group first stops its previous routines, so repeated calls don't leave two routines running for
 * one weapon. Finishing tells the weapons first and then stops their routines. Enable and Disable
 * reach only the main weapon.
 */
namespace Tumbrix.Gameplay.Weapons;

/// <summary>Runs the firing routines of one cannon's weapons.</summary>
public sealed class WeaponsFireController : Component
{
    readonly List<Routine> alternativeFirings = [];
    Routine? mainFiring;

    /// <summary>
    /// Finish firing before replacing this, because FinishFireMain calls whichever controller is
    /// set at that moment.
    /// </summary>
    public IMainWeaponController? MainWeapon { get; set; }
    public List<IAlternativeWeaponController> AlternativeWeapons { get; } = [];

    public void Enable() => MainWeapon?.Enable();

    public void Disable() => MainWeapon?.Disable();

    public void Fire()
    {
        FireMain();
        FireAlternative();
    }

    public void FireMain()
    {
        Stop(mainFiring);
        mainFiring = MainWeapon is null ? null : Start(MainWeapon.Fire());
    }

    public void FireAlternative()
    {
        KillCoroutines();
        foreach (var weapon in AlternativeWeapons)
            alternativeFirings.Add(Start(weapon.Fire()));
    }

    public void FinishFire()
    {
        FinishFireMain();
        FinishFireAlternative();
    }

    public void FinishFireMain()
    {
        MainWeapon?.FinishFire();
        Stop(mainFiring);
        mainFiring = null;
    }

    public void FinishFireAlternative()
    {
        foreach (var weapon in AlternativeWeapons)
            weapon.FinishFire();
        KillCoroutines();
    }

    void KillCoroutines()
    {
        foreach (var firing in alternativeFirings)
            Stop(firing);
        alternativeFirings.Clear();
    }
}
