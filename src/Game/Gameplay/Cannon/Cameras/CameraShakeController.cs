namespace Tumbrix.Gameplay.Cannon.Cameras;

/// <summary>Shakes the camera on request, while a level is on.</summary>
sealed class CameraShakeController : IInitializable
{
    const int Vibrato = 25;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly Camera camera = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    Tween shake;
    float shakePower;

    /// <summary>The current power of the shake, which falls evenly to 0.</summary>
    float PowerLeft => shake.IsActive ? shakePower * (1 - shake.Elapsed / shake.Duration) : 0;

    public void Init() => signalHub.Get<ShakeCameraSignal>().AddListener(OnShakeCamera);

    void OnShakeCamera(CameraShakeType shakeType, float extraPower)
    {
        if (gameStateManager.ActiveState is GameState.Waiting or GameState.GameOver or GameState.LevelComplete)
            shake.Kill(complete: true);
        else if (DataOf(shakeType) is { Enabled: true } data)
            Shake(data.Power + extraPower, data.Duration);
    }

    CameraShakeData? DataOf(CameraShakeType type) => remoteConfigsManager.CameraShakeConfig.ShakeData.Find(data => data.ShakeType == type);

    void Shake(float power, float seconds)
    {
        // A weak shake, such as that of a small ball that lands, must not end a strong one.
        if (power <= PowerLeft)
            return;
        Tween.KillAll(camera.Transform, complete: true);
        shakePower = power;
        shake = camera.Transform.ShakePosition(power, seconds, Vibrato).OnRealTime();
    }
}
