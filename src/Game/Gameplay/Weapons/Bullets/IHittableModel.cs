namespace Tumbrix.Gameplay.Weapons.Bullets;

/// <summary>Something that a bullet can hit.</summary>
public interface IHittableModel
{
    bool IsImmortal { get; }
}
