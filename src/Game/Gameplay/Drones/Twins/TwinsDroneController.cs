/*
 * Drives both twins through one shared attack routine, since neither twin attacks by itself. The
 * routine waits, charges, sends the twins towards each other under a lightning beam, and spawns a
 * blast once they are close enough. The beam consists of the lightning object and a looped sound;
 * BeginBeam starts them and EndBeam clears them, both at the end of an attack and when Activate or
 * Deactivate interrupts one. Changes of the game state pause or resume the sound.
 */
using Tumbrix.Gameplay.Drones.Flight;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Gameplay.SpawnObjects.Lightnings;

namespace Tumbrix.Gameplay.Drones.Twins;

/// <summary>
/// Leads the twins: they charge, close in on each other with lightning between them, and set off a blast where they meet.
/// </summary>
sealed class TwinsDroneController : Component, IDroneController
{
    const float TimeOffsetForChargeParticle = 2;
    const float ChargeVFXDuration = 1.65f;
    const float DistanceToFinishAttack = 1;

    [Given]
    public TwinDroneController First = null!;

    [Given]
    public TwinDroneController Second = null!;

    [Inject]
    readonly SpawnObjectsManager spawnObjectsManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    [Inject]
    readonly FxManager fxManager = null!;

    LightningController? lightning;
    Routine? attacks;
    /// <summary>
    /// Doubles as the sign that an attack is under way: it is set in BeginBeam and becomes null
    /// again in EndBeam.
    /// </summary>
    int? attackSoundId;

    /// <summary>
    /// Looked up on each use through the first twin, whose tier and configuration stand for the
    /// pair.
    /// </summary>
    TwinsDroneTier Tier => First.Config.TiersConfigs.Row(First.TierIndex);
    bool IsPlaying => gameStateManager.ActiveState == GameState.Playing;

    public void Init()
    {
        fxManager.CreateLightningFx();
        Both(twin => twin.Init());
        // Each twin has the other as its follow target, which is what makes them close in during
        // the attack leg.
        First.SetFollowTransform(Second.Transform);
        Second.SetFollowTransform(First.Transform);
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
    }

    public void Activate()
    {
        // The old routine and its beam must go first, or a second call would leave two routines
        // steering the same twins.
        Stop(attacks);
        EndBeam();
        Both(twin => twin.Activate());
        attacks = Start(Attacks());
    }

    public void Deactivate()
    {
        Stop(attacks);
        EndBeam();
        Both(twin => twin.Deactivate());
    }

    public void Show() => Both(twin => twin.Show());

    public void Hide() => Both(twin => twin.Hide());

    // Unlike other drones, the twins keep the same distance from their target in the menu and in a level.
    public void SetMenuState() { }

    public void SetInGameState() { }

    public void Dispose()
    {
        signalHub.Get<GameStateChangedSignal>().RemoveListener(OnGameStateChanged);
        fxManager.DisposeLightningFx();
    }

    IEnumerator<Wait> Attacks()
    {
        while (true)
        {
            // The three waits add up to SpawnEachSeconds. With 10 seconds, the sparks start at 8,
            // the sound plays at 9.65 and the beam begins at 10.
            yield return Wait.Seconds(Tier.SpawnEachSeconds - TimeOffsetForChargeParticle);
            Both(twin => twin.View.SetCharged());
            yield return Wait.Seconds(ChargeVFXDuration);
            audioManager.PlaySound("DroneTwinsCharged");
            yield return Wait.Seconds(TimeOffsetForChargeParticle - ChargeVFXDuration);
            BeginBeam();
            // Distance alone ends the attack; there is no time limit. A flight plan that doesn't
            // bring the twins within 1 unit keeps the beam on until the routine is stopped.
            while (Vector3.Distance(First.Transform.Position, Second.Transform.Position) >= DistanceToFinishAttack)
            {
                // Haptics are requested anew in each frame, and only while the game is being
                // played.
                if (hapticsController.IsExtendedHapticsEnabled && IsPlaying)
                    hapticsController.PlayAction(HapticsActions.DroneTwinsShoot);
                yield return Wait.Frame;
            }
            // The blast is spawned without a callback, so EndBeam has no hold on it and it
            // outlives the beam.
            Spawn(Tier.EndAttackSpawnObjectId, First.Transform.Position, null);
            EndBeam();
            Both(twin => twin.ResetDroneState(DroneState.Idle));
        }
    }

    void BeginBeam()
    {
        Both(twin => twin.ResetDroneState(DroneState.Attack));
        // The sound id must be set before the lightning is spawned, because Hold despawns any
        // lightning that arrives while the id is null.
        attackSoundId = audioManager.PlaySound("DroneTwinsAttack", looped: true);
        // An attack can begin while the game is not being played, in which case the new sound is
        // paused at once.
        PaceSound();
        Spawn(Tier.SpawnObjectId, Transform.Position, Hold);
    }

    void Hold(ISpawnObject spawned)
    {
        // If the spawn row has a delay, the lightning can arrive after the attack has ended.
        if (attackSoundId is null)
            spawnObjectsManager.DespawnObject(spawned);
        else
            (lightning = spawned as LightningController)?.SetTransforms(First.View.Pivot, Second.View.Pivot);
    }

    /// <summary>
    /// Can be called at any time, even twice in a row: without lightning or sound, the matching
    /// part is skipped.
    /// </summary>
    void EndBeam()
    {
        if (lightning is not null)
            spawnObjectsManager.DespawnObject(lightning);
        lightning = null;
        if (attackSoundId is not { } sound)
            return;
        audioManager.StopSound(sound);
        hapticsController.Stop();
        attackSoundId = null;
    }

    void Spawn(int rowId, Vector3 position, Action<ISpawnObject>? callback)
    {
        // If the table has no such row nothing is spawned, and the attack goes on without it.
        if (remoteConfigsManager.SpawnObjectsConfig.Find(rowId) is { } row)
            spawnObjectsManager.SpawnObject(row, new(Transform, position, Quaternion.Identity), First.Config, callback: callback);
    }

    /// <summary>
    /// Brings the sound in line with the current game state, and does nothing between attacks.
    /// </summary>
    void PaceSound()
    {
        if (attackSoundId is not { } sound)
            return;
        if (IsPlaying)
        {
            audioManager.ResumeSound(sound);
            return;
        }
        audioManager.PauseSound(sound);
        hapticsController.Stop();
    }

    void Both(Action<TwinDroneController> step)
    {
        step(First);
        step(Second);
    }

    void OnGameStateChanged(GameState previous, GameState next) => PaceSound();
}
