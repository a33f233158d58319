using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Modes.Bridge.Looks;

/// <summary>How a bridge looks. <see cref="FloorController"/> decides what happens to the bridge.</summary>
public abstract class FloorViewBase : Component
{
    /// <summary>Shows the bridge undamaged.</summary>
    public abstract void Init();

    public abstract void Dispose();

    public abstract void SetInitialHealth(float floorHealth);

    public abstract void SetHealth(float floorHealth);

    public abstract void SetImmortalState(bool isImmortal);

    public abstract void DamageFloor(Vector3 ballPosition, long damage);

    public abstract void DestroyFloor(Action? onCannonFall, Action? onDestroyed);

    /// <param name="ball">The ball that has broken the bridge, if any.</param>
    public abstract void SetDangerFlashEnabled(bool isOn, ABallController? ball);

    public abstract void StartHighlight();

    public abstract void StopHighlight();
}
