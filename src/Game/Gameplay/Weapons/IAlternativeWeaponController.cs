using Tumbrix.Gameplay.Cannon;

namespace Tumbrix.Gameplay.Weapons;

/// <summary>A weapon that fires beside the main one, such as the missiles.</summary>
public interface IAlternativeWeaponController : IWeaponController
{
    void Init(CannonModel cannonModel);
}
