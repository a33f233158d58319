namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>A spawn object on a ball. It sets the colour of that ball's damage numbers, except for critical hits.</summary>
public interface IBallCommonDamageColorizer
{
    Color Color { get; }
}
