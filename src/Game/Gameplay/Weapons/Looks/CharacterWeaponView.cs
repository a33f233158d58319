/*
 * Turns UI and game state signals into animator flags and layer weights for the figure. OnEnable
 * subscribes and sets a starting pose; after that the two handlers work through UpdateRotation,
 * SetPlaying and SetAlive. They share the blend tween: returning to the menu kills it, while the
 * start of play lets an active one finish.
 */
using Tumbrix.Gameplay.Modes.Bridge;

namespace Tumbrix.Gameplay.Weapons.Looks;

/// <summary>The cannon as a figure: it idles in the menu, runs and shoots in a level, and falls over when it dies.</summary>
public sealed class CharacterWeaponView : AWeaponView
{
    internal const string AliveFlag = "IsAlive";
    public const string IntroIdleFlag = "IsIntroIdle";
    internal const string DeathType = "DeathType";
    internal const int MovingMenuLayer = 0;
    internal const int MovingGameplayLayer = 1;
    internal const int ShootingLayer = 2;

    [Given]
    public Transform ViewPivot = null!;

    /// <summary>The figure's angle about the upright axis in the menu, in degrees.</summary>
    public float MenuAngle;
    public float GameplayAngle;
    public float LayerSwitchDuration = 0.25f;
    public float GameplaySwitchDelay = 0.6f;
    /// <summary>
    /// The variant is drawn from 0 up to this count minus 1. Each value needs a matching fall state
    /// in the animator, or the figure won't fall when it is drawn.
    /// </summary>
    public int DeathVariantsCount = 2;
    public string FireSoundName = "Fire";

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly GameUIStates gameUIStates = null!;

    /// <summary>
    /// May be null, which counts as not being on a bridge.
    /// </summary>
    [Inject]
    readonly DestroyableFloorController? destroyableFloorController;

    Tween blend;

    public Quaternion LaserAnchorRotation => FireAnchor.Rotation;

    protected override void OnEnable()
    {
        signalHub.Get<UIStateChanged>().AddListener(OnUIStateChanged);
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
        // IsAlive is false on a new view, so this call draws no death variant.
        SetAlive(true);
        SetPlaying(gameUIStates.CurrentState is GameplayUIState ? 1 : 0);
    }

    protected override void OnDisable()
    {
        signalHub.Get<UIStateChanged>().RemoveListener(OnUIStateChanged);
        signalHub.Get<GameStateChangedSignal>().RemoveListener(OnGameStateChanged);
    }

    public override void ResetState()
    {
        // Turned before the base call, so listeners of OnStateReset find the figure at its new
        // angle. UI states other than the menu and gameplay keep the angle.
        UpdateRotation(gameUIStates.CurrentState);
        base.ResetState();
    }

    public override void Shot()
    {
        base.Shot();
        audioManager.PlaySound(FireSoundName);
    }

    void OnUIStateChanged(UIState? previous, UIState next)
    {
        UpdateRotation(next);
        if (next is MenuUIState)
        {
            // A blend left running would raise the level's weights again in the menu.
            blend.Kill();
            SetPlaying(0);
            SetAlive(true);
        }
        else if (next is GameplayUIState && previous is MenuUIState)
            blend = Tween.Value(0, 1, LayerSwitchDuration, SetPlaying).Delay(GameplaySwitchDelay).TiedTo(Object);
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        if (next == GameState.Playing)
        {
            SetAlive(true);
            // Jumping to 1 would cut an active blend short. Without a blend, the jump brings back
            // the shooting layer that a death set to 0.
            if (!blend.IsActive)
                SetPlaying(1);
        }
        else if (next is GameState.SecondChance or GameState.GameOver)
        {
            Animator.Layer(ShootingLayer).Weight = 0;
            // On a bridge, game over doesn't knock the figure over, because the figure may be falling with the bridge.
            if (next == GameState.SecondChance || destroyableFloorController?.IsBridgeAndHpLevel != true)
                SetAlive(false);
        }
    }

    void UpdateRotation(UIState? state)
    {
        if (state is MenuUIState or GameplayUIState)
            ViewPivot.Angles = new(0, state is MenuUIState ? MenuAngle : GameplayAngle, 0);
    }

    /// <summary>Blends between the pose in the menu (0) and the pose in a level (1).</summary>
    void SetPlaying(float weight)
    {
        // The menu and run weights add up to 1: at 0.25 the menu layer has 0.75, and running and
        // shooting have 0.25 each.
        Animator.Layer(MovingMenuLayer).Weight = 1 - weight;
        Animator.Layer(MovingGameplayLayer).Weight = weight;
        Animator.Layer(ShootingLayer).Weight = weight;
    }

    void SetAlive(bool isAlive)
    {
        // Drawn only on the step from alive to dead, so game over after a second chance screen
        // doesn't change the fall. It is set before the flag is cleared, so the fall doesn't start
        // with the previous variant.
        if (IsAlive && !isAlive)
            Animator.Set(DeathType, Rng.Look.Range(0, DeathVariantsCount));
        Animator.Set(AliveFlag, IsAlive = isAlive);
    }
}
