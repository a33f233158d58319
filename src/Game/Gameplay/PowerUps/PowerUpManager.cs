namespace Tumbrix.Gameplay.PowerUps;

/// <summary>Starts the timed power-ups, knows which are running, and ends them with the level.</summary>
public sealed class PowerUpManager : IInitializable
{
    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly IPowerUpController[] powerUpControllers = null!;

    readonly HashSet<PowerUpType> lockedPowerUps = [];
    readonly HashSet<PowerUpType> activePowerUps = [];
    Dictionary<PowerUpType, IPowerUpController> powerUpControllerDict = [];

    public void Init()
    {
        powerUpControllerDict = powerUpControllers.ToDictionary(controller => controller.Type);
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
    }

    public bool IsPowerUpActive(PowerUpType type) => activePowerUps.Contains(type);

    /// <summary>False for coins, diamonds and repair kits, which are not timed power-ups.</summary>
    public bool HasController(PowerUpType type) => powerUpControllerDict.ContainsKey(type);

    /// <summary>Starts a power-up with its full time, even if it is already running. A locked power-up is not started.</summary>
    public void StartPowerUp(PowerUpType type)
    {
        if (lockedPowerUps.Contains(type) || !powerUpControllerDict.TryGetValue(type, out var controller))
            return;
        FinishPowerUp(type);
        activePowerUps.Add(type);
        controller.StartPowerUp(() => activePowerUps.Remove(type));
        signalHub.Get<PowerUpActivated>().Dispatch(type);
    }

    internal void FinishPowerUp(PowerUpType type)
    {
        if (activePowerUps.Remove(type))
            powerUpControllerDict[type].StopPowerUp();
    }

    /// <summary>Keeps the power-up from starting until it is unlocked. A power-up that is already running goes on.</summary>
    public void LockPowerUp(PowerUpType type) => lockedPowerUps.Add(type);

    public void UnlockPowerUp(PowerUpType type) => lockedPowerUps.Remove(type);

    void OnGameStateChanged(GameState previous, GameState next)
    {
        if (next is GameState.StartPlay or GameState.GameOver or GameState.LevelComplete)
            foreach (var type in activePowerUps.ToArray())
                FinishPowerUp(type);
    }
}
