namespace Tumbrix.Gameplay.Weapons.Configs;

/// <summary>One barrel: which bullet it fires, how often, how many at once, from where and from what magazine.</summary>
public sealed class WeaponBulletSpawnerConfig
{
    [ShortKey("B")]
    public int BulletTypeId = 1;

    [ShortKey("A")]
    public float DelayBetweenShoots = 0.1f;

    /// <summary>Replaces <see cref="DelayBetweenShoots"/>, unless the formula is blank or "0".</summary>
    [ShortKey("O")]
    public string? DelayBetweenShootsFormula;

    [ShortKey("D")]
    public WeaponMultyBulletsConfig MultyBullets = new();

    [ShortKey("E")]
    public WeaponSpawnPointOffsetConfig SpawnPointOffset = new();

    [ShortKey("F")]
    public WeaponSpreadConfig? Spread = new();

    [ShortKey("G")]
    public WeaponAmmoConfig? Ammo = new();
}

/// <summary>How many bullets leave with one shot.</summary>
public sealed class WeaponMultyBulletsConfig
{
    [ShortKey("E")]
    public bool IsEnabled;

    [ShortKey("S")]
    public int BulletsPerShot = 1;

    [ShortKey("F")]
    public string? ExtraBulletsFormula;

    /// <summary>Limits the bullets only if there is an <see cref="ExtraBulletsFormula"/>.</summary>
    [ShortKey("M")]
    public int MaxBulletPerShot = 1;
}

/// <summary>A barrel's angle, and its position relative to the weapon's fire anchor.</summary>
public sealed class WeaponSpawnPointOffsetConfig
{
    [ShortKey("E")]
    public bool IsEnabled;

    [ShortKey("X")]
    public float PositionX;

    [ShortKey("Y")]
    public float PositionY;

    /// <summary>Degrees, counter-clockwise.</summary>
    [ShortKey("A")]
    public float AngleOffset;

    /// <summary>A sideways shift that changes sides from shot to shot.</summary>
    [ShortKey("H")]
    public float HorizontalFlipRange;
}

public enum WeaponSpreadMode
{
    Random = 0,
    Straight = 1,
}

/// <summary>How the bullets of one shot fan out.</summary>
public sealed class WeaponSpreadConfig
{
    [ShortKey("A")]
    public float Angle;

    /// <summary>Leaves a gap in the middle of the fan. Has no effect in random mode.</summary>
    [ShortKey("O")]
    public float CenterShift;

    /// <summary>The width of the line on which the bullets start.</summary>
    [ShortKey("H")]
    public float HorizontalRange;

    [ShortKey("M")]
    public WeaponSpreadMode Mode;

    /// <summary>The width to which a straight line of bullets grows in flight.</summary>
    [ShortKey("S")]
    public float TargetHorizontalRange;

    [ShortKey("T")]
    public float TargetRangeTransitionTime;

    /// <summary>How far the starting points scatter forwards and back.</summary>
    [ShortKey("V")]
    public float VerticalFlipRange;
}

/// <summary>A magazine, counted in shots.</summary>
public sealed class WeaponAmmoConfig
{
    [ShortKey("E")]
    public bool IsEnabled;

    [ShortKey("S")]
    public int StartAmount;

    [ShortKey("M")]
    public int MaxAmount;

    [ShortKey("R")]
    public float ReloadTime;

    [ShortKey("D")]
    public bool IsMaxReloadCountEnabled;

    [ShortKey("C")]
    public int MaxReloadCount;
}
