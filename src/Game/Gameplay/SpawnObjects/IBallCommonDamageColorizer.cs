namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>A spawn object that sits on a ball and sets the colour of that ball's damage numbers.</summary>
public interface IBallCommonDamageColorizer
{
    Color Color { get; }
}
