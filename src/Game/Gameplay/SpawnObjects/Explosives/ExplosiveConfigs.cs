using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.SpawnObjects.Explosives;

/// <summary>The kinds of charges that can lie in the field. A spawn row selects one by its sub type.</summary>
public sealed class ExplosiveConfigs : RemoteConfigs
{
    [ShortKey("C"), Replace]
    public ExplosiveConfig[] Configs =
    [
        .. Enumerable.Range(0, AItem.MaxLevel).Select(_ => new ExplosiveConfig { DamageFormula = "{dps}*1.5" }),
    ];

    public override string MinVersion => "4.1.0.0";
}

/// <summary>One kind of charge.</summary>
public sealed class ExplosiveConfig
{
    [ShortKey("A")]
    public string DamageFormula = "{dps}";

    /// <summary>Seconds until the charge breaks by itself; 0 for never.</summary>
    [ShortKey("B")]
    public float Lifetime = 1;

    [ShortKey("C")]
    public bool IsObstacle;

    [ShortKey("D"), NotRead]
    public FxEnum AppearVFX;

    [ShortKey("E"), NotRead]
    public FxEnum CollideVFX;

    [ShortKey("F")]
    public bool CanDamageByHit;

    [ShortKey("G")]
    public bool CanApplyStayDamage;

    [ShortKey("H")]
    public string AppearSound = "MineDeploy";

    [ShortKey("I")]
    public string ExplosiveSound = "MineExplosion";

    [ShortKey("J")]
    public HapticsActions ExplodeHaptics = HapticsActions.MineExplode;
}
