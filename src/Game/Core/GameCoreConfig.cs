using Tumbrix.Gameplay.Missiles;

namespace Tumbrix.Core;

/// <summary>The game's basic settings, such as the cannon's speed. Times are in seconds, unless the name says otherwise.</summary>
public sealed class GameCoreConfig : RemoteConfigs
{
    [ShortKey("A"), NotRead]
    public int OfflineMaxMinutes = 180;

    [ShortKey("B"), NotRead]
    public float OfflineBonusMultiplier = 0.1f;

    [ShortKey("C"), NotRead]
    public float OfflineBonusCoinsPerMinute = 2.91f;

    [ShortKey("D")]
    public float DistanceBetweenBullets = 0.2f;

    [ShortKey("E")]
    public float BulletSpeed = 20;

    [ShortKey("F")]
    public float BulletScale = 1.75f;

    /// <summary>The size of a plain bullet's collider, from 0 for the smallest to 1 for the largest. A perk can change it.</summary>
    [ShortKey("G")]
    public float BulletColliderSize;

    [ShortKey("G1")]
    public float BulletCompleteVerticalMovementAtY = 2.5f;

    [ShortKey("G2")]
    public float BoomerangRicochetTimeThreshold = 0.25f;

    [ShortKey("H")]
    public float SatelliteMovementSmoothTime = 0.1f;

    [ShortKey("I")]
    public float CannonSmoothTime = 0.01f;

    [ShortKey("T")]
    public float CannonFirstInputInitialSmoothTime = 0.1f;

    [ShortKey("S")]
    public float CannonFirstInputSmoothTimeDuration;

    [ShortKey("J")]
    public float CannonMaxSpeed = 500;

    /// <summary>The fire speed before any upgrade.</summary>
    [ShortKey("K")]
    public int CannonStartFireSpeed = 3;

    /// <summary>The formula for an extra cannon's shots per second with the plain weapon.</summary>
    [ShortKey("Q")]
    public string ExtraCannonFireSpeed = "20";

    /// <summary>Whether the cannon fires without a finger on the screen.</summary>
    [ShortKey("Q1")]
    public bool PermanentShooting;

    [ShortKey("L"), NotRead]
    public int MaxDamageUpgrade = 490;

    [ShortKey("M"), NotRead]
    public int MaxFireSpeedUpgrade = 197;

    [ShortKey("N"), NotRead]
    public int MaxFirePowerUpgrade = 490;

    [ShortKey("O"), NotRead]
    public int MaxCoinMultiplierUpgrade = 490;

    [ShortKey("P"), NotRead]
    public int MaxOfflineCoinMultiplierUpgrade = 490;

    /// <summary>For each type of missile, the time between launches if the player has one missile, two missiles, and so on.</summary>
    [ShortKey("MS1"), Replace]
    public SerializableKeyValuePair<MissileType, float[]>[] MissilesShotDelay = [];

    [ShortKey("U")]
    public float ShowSupportMessageWaitSeconds = 99;

    /// <summary>Whether the splash offers support after <see cref="ShowSupportMessageWaitSeconds"/>.</summary>
    [ShortKey("V")]
    public bool ShowSupportMessageSeconds;

    /// <summary>Whether the splash offers support when start-up fails.</summary>
    [ShortKey("W")]
    public bool ShowSupportMessageCatch = true;

    /// <summary>Whether the loader stops waiting for the cloud save after <see cref="DataReadySeconds"/>.</summary>
    [ShortKey("X")]
    public bool CloseDataAfterSeconds = true;

    [ShortKey("Y")]
    public float DataReadySeconds = 10;

    /// <summary>The shortest time between two routine saves. Important changes, such as a level's result, are saved at once.</summary>
    [ShortKey("Z")]
    public float SaveDataCooldown = 5;

    [ShortKey("_B")]
    public int UnlockItemsFromLevel = 1;

    /// <summary>
    /// The camera's size is calculated as if no screen had a larger ratio of width to height than this. 0 means no limit.
    /// </summary>
    [ShortKey("_C")]
    public float MaxCameraAspect = 0.5625f;

    [ShortKey("D0")]
    public float DropSpeedMultiplier = 1.375f;

    [ShortKey("D1")]
    public float DropBounciness = 0.4f;

    [ShortKey("D2")]
    public float DropDragX = 0.97f;

    [ShortKey("D3")]
    public float DropLifetime = 10;

    [ShortKey("S0")]
    [Within(0.05)]
    public float SlowMotionTimescale = 0.65f;

    [ShortKey("S1")]
    public float SlowMotionTransitionDuration = 0.5f;

    [ShortKey("S2")]
    public float PauseTransitionDuration = 0.1f;

    /// <summary>Whether the game runs in slow motion while the finger is lifted.</summary>
    [ShortKey("S3")]
    public bool UseSlowMo = true;

    [ShortKey("S4")]
    public bool UseSlowMoAtLevelStart = true;

    [ShortKey("F0")]
    public float FreezeMinHeight = 4;

    [ShortKey("F1")]
    public float FreezeMaxHeight = 11;

    /// <summary>
    /// The share of its speed that a frozen ball keeps as it falls from <see cref="FreezeMaxHeight"/> to <see cref="FreezeMinHeight"/>. For
    /// dragons, snakes and blocks, the curve runs over time instead.
    /// </summary>
    [ShortKey("F2")]
    public Curve FreezeSlowdownCurve = Curve.Linear((0, 1), (1, 0));

    [ShortKey("F3")]
    public Curve FreezeRestoreCurve = Curve.Linear((0, 0), (1, 1));

    /// <summary>The diamonds given once for signing in. Below 1, no reward is offered.</summary>
    [ShortKey("R")]
    public int SignUpReward;

    [ShortKey("SS")]
    public float MinimalSplashDuration = 2;

    /// <summary>A switch for debugging; no configuration can set it.</summary>
    public bool IsCannonImmortal => false;

    /// <summary>A switch for debugging that nothing reads; no configuration can set it.</summary>
    public bool IsOneHitKill => false;

    public override string MinVersion => "4.0.0.0";
}
