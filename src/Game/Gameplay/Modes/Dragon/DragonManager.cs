/*
 * Listens for game state changes from Init onwards and opens the mode chest when a dragon level is
 * completed. Other level types, or a missing level model, are ignored, and the chest type comes
 * from the current level's parameters config.
 */
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Gameplay.Modes.Dragon;

/// <summary>Hands out the chest of a dragon level.</summary>
sealed class DragonManager : IInitializable
{
    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly LevelAlerts levelAlerts = null!;

    public void Init() => signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);

    void OnGameStateChanged(GameState previous, GameState current)
    {
        if (current == GameState.LevelComplete && levelManager.Model?.Parameters.LevelType == LevelType.Dragon)
            levelAlerts.OpenModeChest(levelManager.LevelParametersConfig.ChestType);
    }
}
