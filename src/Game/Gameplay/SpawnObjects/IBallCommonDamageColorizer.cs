namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>A spawn object that gives the damage numbers of the ball it clings to its own colour.</summary>
public interface IBallCommonDamageColorizer
{
    Color Color { get; }
}
