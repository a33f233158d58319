/*
 * Ties one ultimate's charge to the processors that fill and use it. UltimateManager calls Init at
 * every refresh, and Enable and Disable as levels start and end. The first Init builds the
 * processors from the tier of that moment; later calls only swap the config and the tier getter,
 * so the processors stay with the controller.
 */
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Ultimates;

/// <summary>Runs one ultimate: its charge, and the processors that fill and use the charge.</summary>
sealed class UltimateController : IUltimateController
{
    [Inject]
    readonly DiContainer diContainer = null!;

    readonly List<IUltimateProcessor> processors = [];
    Func<int>? getTier;

    public bool IsEnabled { get; private set; }
    public UltimateCharge Charge { get; } = new(0, 0);
    public UltimateConfig Config { get; private set; } = null!;
    public float ChargeTimeFactor { get; set; } = 1;

    /// <summary>
    /// Init must have run before this is read, because the getter is null until then.
    /// </summary>
    public int CurrentTier => getTier!();
    public UltimateTierConfig CurrentTierConfig => Config.Tiers.Row(CurrentTier);

    public void Init(UltimateConfig config, Func<int> getTier)
    {
        // Read before the field is set below, or the first call could not be told from later ones.
        bool isFirst = this.getTier is null;
        Config = config;
        this.getTier = getTier;
        // In the middle of a level, the charge that the player has gathered is kept.
        if (!IsEnabled)
            Charge.Init(config.StartChargeAmount, config.MaxChargeAmount);
        if (isFirst)
            BuildProcessors(CurrentTierConfig);
    }

    public void Enable()
    {
        processors.ForEach(processor => processor.Enable());
        Charge.SetEmpty();
        Charge.IsRefilling = true;
        Charge.IsActive = true;
        IsEnabled = true;
    }

    /// <summary>
    /// Runs in the reverse order of Enable: the charge goes inactive first, then the processors
    /// stop.
    /// </summary>
    public void Disable(bool immediate)
    {
        Charge.SetEmpty();
        Charge.IsRefilling = true;
        Charge.IsActive = false;
        processors.ForEach(processor => processor.Disable(immediate));
        IsEnabled = false;
    }

    void BuildProcessors(UltimateTierConfig tier)
    {
        if (tier.Charge.HitDrop.Enabled)
            processors.Add(diContainer.Fill(new HitDropUltimateChargeProcessor(this)));
        // The flags are independent, so one tier can have several processors on the same charge.
        if (tier.Charge.HitAccuracy.Enabled)
            processors.Add(diContainer.Fill(new HitAccuracyUltimateChargeProcessor(this)));
        if (tier.Effect.GunSwitch.Enabled)
            processors.Add(diContainer.Fill(new GunSwitch(this)));
        if (tier.Effect.DamageMultiplier.Enabled)
            processors.Add(diContainer.Fill(new ChargedDamage(this)));
    }
}
