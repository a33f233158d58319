/*
 * Shows the ultimate's charge on a bar with a glow behind it, and adds effects when the charge
 * becomes ready. The inherited SetProgress sets the fill, asks IsReady and then calls ShowCharged,
 * which adds the effects only if the remote config turns them on. HideCharged removes them and
 * rearms previousRefill for the next charge.
 */
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Markers;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Gameplay.Weapons;

namespace Tumbrix.Ui.LevelFlow.Gauges;

/// <summary>The ultimate's gauge as a bar.</summary>
[Unused("the UltimateChargeViewNew is shown")]
sealed class UltimateChargeView : UltimateGauge
{
    UltimateUnderVFXController underEffects = null!;
    ChargeGlow glow = null!;

    [Inject]
    readonly AbilityManager abilityManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly FxManager fxManager = null!;

    SceneObject? chargedFx;
    /// <summary>
    /// What IsReady saw last. It starts as true, so a charge that isn't refilling at the first
    /// check counts as ready.
    /// </summary>
    bool previousRefill = true;

    protected override bool IsWanted => base.IsWanted && abilityManager.IsEnabled;

    protected override Element Sketch() =>
        Stack(
            glow = Insert<ChargeGlow>().Straddle(Anchor.Center, 50),
            Stack().Straddle(Anchor.Left, 62).Also(it => underEffects = it.Object.Add<UltimateUnderVFXController>()),
            Face = Insert<ChargeBar>()
        );

    public override void ShowCharged()
    {
        if (!IsInitialized)
            return;
        base.ShowCharged();
        if (!remoteConfigsManager.FxExtraConfig.FxNewAbilityFeedback)
            return;
        // ShowCharged can run twice without HideCharged between, so the old effect is given up
        // before its reference is overwritten.
        fxManager.PushUltimateChargeFx(chargedFx);
        chargedFx = Fitted(fxManager.AddUltimateChargeFx(Face.Centre));
        if (UltimateId == (int)WeaponEnumId.UltimateBfg)
            underEffects.EnableBfgUnderEffect();
        else
            underEffects.EnableLaserUnderEffect();
    }

    public override void HideCharged()
    {
        base.HideCharged();
        previousRefill = true;
        fxManager.PushUltimateChargeFx(chargedFx);
        chargedFx = null;
        RemoveUnderEffects();
    }

    /// <summary>
    /// Reset and SetProgress both set the fill through this method, which keeps the glow in step
    /// with the bar.
    /// </summary>
    protected override void ShowFill(float part)
    {
        base.ShowFill(part);
        glow.Show(part);
    }

    protected override void Refresh()
    {
        if (Charge is not null)
            RemoveUnderEffects();
    }

    /// <summary>
    /// True only when refilling ends: the states true, true, false, false give false, false, true,
    /// false. Each call updates previousRefill, so an extra call would swallow the signal.
    /// </summary>
    protected override bool IsReady(UltimateCharge charge)
    {
        bool hasJustFilled = previousRefill && !charge.IsRefilling;
        previousRefill = charge.IsRefilling;
        return hasJustFilled;
    }

    void RemoveUnderEffects()
    {
        underEffects.PushLaserUnderEffect();
        underEffects.PushBfgUnderEffect();
    }
}
