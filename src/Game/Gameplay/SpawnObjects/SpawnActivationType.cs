namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>When a requested spawn object appears.</summary>
[Flags]
public enum SpawnActivationType
{
    None = 0,
    OnRequest = 1,
    OnLevelStart = 2,
    OnLevelComplete = 4,
    Instantly = 8,
}
