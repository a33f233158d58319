namespace Tumbrix.Gameplay.Missiles;

/// <summary>A launcher that circles the cannon.</summary>
[NotYet("The player holds no missiles.")]
public sealed class MissileLauncherController : Component
{
    public void Refresh(MissileType type, int index, int commonAndExtraMissilesCount, int totalMissileLauncherCount) { }

    public void SetRadius(float value) { }

    [Given]
    public Image SpriteRenderer = null!;
}
