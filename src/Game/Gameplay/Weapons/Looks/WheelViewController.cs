/*
 * Mounts the wheel view of a weapon look through LookController, supplying the holder, the look's
 * WheelPrefab as the address, and the call by which an ultimate weapon sets up its wheels.
 */
namespace Tumbrix.Gameplay.Weapons.Looks;

/// <summary>Shows the wheels or the track under a cannon.</summary>
public sealed class WheelViewController : LookController<BaseWheelView>
{
    [Given]
    public Transform WheelParent = null!;

    public BaseWheelView? CurrentWheel => Current;
    protected override Transform Holder => WheelParent;

    internal void SetCurrentWheel(string id, bool immediate, Action? callback) => SetCurrent(id, immediate, callback);

    protected override string AddressIn(WeaponPrefabInfo info) => info.WheelPrefab;

    protected override void InitUltimateView(IMainWeaponController weapon) => weapon.InitUltimateWheelView(this);
}
