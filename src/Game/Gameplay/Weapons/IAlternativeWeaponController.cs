namespace Tumbrix.Gameplay.Weapons;

/// <summary>A weapon that fires beside the main one.</summary>
public interface IAlternativeWeaponController : IWeaponController
{
    void Init(CannonModel cannonModel);
}
