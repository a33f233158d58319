namespace Tumbrix.Gameplay.Cannon.Cameras;

/// <summary>One way to frame the menu and the level.</summary>
interface ICameraBehaviour
{
    /// <summary>Half the height seen in the menu.</summary>
    float MenuSize { get; }
    float MenuPositionY { get; }
    float GameplaySize { get; }
    float GameplayPositionY { get; }

    void SetMenuState();
    void SetMenuStateAnimated(float delay);
    void SetGameplayState();
}
