namespace Tumbrix.Gameplay.Modes.Bosses.Looks;

/// <summary>Keeps a face upright on a body that turns over.</summary>
sealed class Unturned : Component
{
    protected override void OnLateUpdate() => Transform.Angle = 0;
}
