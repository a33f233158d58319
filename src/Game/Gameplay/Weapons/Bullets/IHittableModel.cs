namespace Tumbrix.Gameplay.Weapons.Bullets;

/// <summary>Something that a bullet can hit and remember.</summary>
public interface IHittableModel
{
    bool IsImmortal { get; }
}
