/*
 * Holds the switches for visual effects, as a remote config with a short key for each field.
 * BallBursts reads them at each event.
 */
namespace Tumbrix.Gameplay.Fx;

/// <summary>Switches for visual effects.</summary>
public sealed class FxExtraConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool FxNewAbilityFeedback = true;

    [ShortKey("B")]
    public bool FxNewLevelCompleteFeedback = true;

    [ShortKey("C")]
    public bool FxNewDieFeedback;

    [ShortKey("D")]
    public bool UseExtraBlastFx;

    [ShortKey("E")]
    public bool UseExtraBlastPowerUpFx;

    [ShortKey("F")]
    public bool UseSplitFx;

    [ShortKey("G")]
    public bool UseSplitChildrenFx;

    [ShortKey("H")]
    public bool UseBulletHitFx;

    [ShortKey("I")]
    public bool UseGroundHitFx;

    /// <summary>
    /// When on, an active DestroyExplosion booster suppresses the general burst of balls other than
    /// Snake.
    /// </summary>
    [ShortKey("J")]
    public bool TurnOffTumbrixFxWithExplosionBooster;

    [ShortKey("K")]
    public bool UseBossesBlastFx;

    public override string MinVersion => "4.1.0.0";
}
