/*
 * Bit flags for what ends a spawn object; OnLevelEnd covers both completion and game over.
 */
namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>What removes a spawn object.</summary>
[Flags]
public enum SpawnDeactivationType
{
    None = 0,
    OnTimeout = 1,
    OnDamage = 2,
    OnGameOver = 4,
    OnLevelComplete = 8,
    OnLevelEnd = 16,
    OnDamageAndTimeOut = 32,
    OnLevelStart = 64,
}
