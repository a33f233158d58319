namespace Tumbrix.Gameplay.Weapons;

/// <summary>Runs the firing routines of one cannon's weapons.</summary>
[NotYet("No weapon fires.")]
public sealed class WeaponsFireController : Component
{
    public IMainWeaponController? MainWeapon { get; set; }
    public List<IAlternativeWeaponController> AlternativeWeapons { get; } = [];

    public void Enable() { }

    public void Disable() { }

    public void FireMain() { }

    public void FireAlternative() { }

    public void FinishFire() { }

    public void FinishFireMain() { }

    public void FinishFireAlternative() { }
}
