/*
 * Gives the feedback for a collected drop and then hands the drop back to the DropField. Play
 * sorts drops by class: currencies fly to a counter, generic drops may fly to the ultimates gauge,
 * and other kinds show a floating text where they lie. A flight returns its drop when it
 * completes, and the other paths return it at once. PlayWithoutFlight is the short form, with only
 * the vibration, the coin sound and the return. Both entry points share the combo counter that
 * raises the pitch of the coin sound.
 */
using Tumbrix.Gameplay.Drops.Kinds;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Ui.LevelFlow.Gauges;
using Tumbrix.Ui.LevelFlow.Hud;

namespace Tumbrix.Gameplay.Drops;

/// <summary>Plays the sounds and effects of a collected drop.</summary>
sealed class PickUpShow(DropField dropField, DropRewards rewards)
{
    /// <summary>
    /// This name is also the key for the time of the last play, from which the combo is measured.
    /// </summary>
    const string CoinSound = "Coin";
    const string PrizeSound = "PowerUpCollected";
    const float ComboSeconds = 0.25f;
    /// <summary>
    /// The longest flight. With the random share, a currency flies for 0.75 to 1 second and a
    /// generic drop, at half the duration, for 0.375 to 0.5.
    /// </summary>
    const float FlightSeconds = 1;

    /// <summary>The shortest flight, as a share of the longest. Different durations let a heap of coins arrive as a stream.</summary>
    const float QuickestFlight = 0.75f;
    const float ArrivalScale = 0.45f;
    /// <summary>
    /// Added to the scale along a sine, so it is zero at both ends and greatest halfway: there a
    /// coin has 0.725 + 0.45 = 1.175 times the normal scale.
    /// </summary>
    const float SwellInFlight = 0.45f;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    [Inject]
    readonly FxManager fxManager = null!;

    [Inject]
    readonly InventoryHudController inventoryHudController = null!;

    [Inject]
    readonly ItemsChargePanelController itemsChargePanelController = null!;

    /// <summary>
    /// Quick pick-ups in a row, counted from 0 for the first one.
    /// </summary>
    int coinCombo;

    public void Play(ADrop drop)
    {
        Vibrate();
        if (drop is CoinDrop or DiamondDrop or StarDrop or CupDrop or MapMetalDrop)
        {
            PlayCoinSound();
            MoveDropToBar(drop, CounterOf(drop));
        }
        else if (drop is GenericDrop generic)
        {
            if (generic.PickUpSoundName.Length > 0)
                audioManager.PlaySound(generic.PickUpSoundName);
            // After the level there is no gauge to fly to.
            bool fliesOn = generic.Mode == PickUpMode.MoveToChargeBar && rewards.IsLevelRunning;
            // Without a gauge, MoveDropToBar returns the drop at once, so only the sound remains.
            var gauge = fliesOn ? itemsChargePanelController.UltimatesTransform : null;
            MoveDropToBar(drop, gauge, scaleFactor: 1.5f, durationFactor: 0.5f);
        }
        else if (drop is not ItemDrop || rewards.IsLevelRunning)
        {
            // The text takes its place and content from the drop, so it is made before the drop is
            // returned.
            ShowFloater(drop);
            audioManager.PlaySound(PrizeSound);
            dropField.Return(drop);
        }
    }

    /// <summary>
    /// Plays the coin sound for whatever drop it is given, without looking at the kind.
    /// </summary>
    public void PlayWithoutFlight(ADrop drop)
    {
        Vibrate();
        PlayCoinSound();
        dropField.Return(drop);
    }

    /// <summary>
    /// Stars and cups have no case of their own and fly to the score.
    /// </summary>
    Transform? CounterOf(ADrop drop) =>
        drop switch
        {
            CoinDrop => inventoryHudController.CoinsTransform,
            DiamondDrop => inventoryHudController.DiamondsTransform,
            MapMetalDrop => inventoryHudController.MapMetalTransform,
            _ => inventoryHudController.ScoreTransform,
        };

    void Vibrate()
    {
        if (hapticsController.IsExtendedHapticsEnabled)
            hapticsController.PlayAction(HapticsActions.UIAccrualOneReward);
    }

    /// <summary>Each pick-up that follows quickly sounds a little higher than the last one, up to ten steps.</summary>
    void PlayCoinSound()
    {
        // The last play time must be read before the sound starts again, or the gap would always
        // be short. The first coin has pitch 1, the third quick one 1.02, and from the eleventh on
        // it stays at 1.1.
        coinCombo = Time.RealNow - audioManager.GetLastPlayTime(CoinSound) < ComboSeconds ? coinCombo + 1 : 0;
        audioManager.PlaySound(CoinSound, pitch: 1 + 0.1f * Mathf.Clamp01(coinCombo / 10f));
    }

    /// <summary>
    /// Items, perks and repair kits get a text; other kinds get none. A kit's value is a share of
    /// the floor's full health: 0.25 of 1000 shows "+250". The number is cut to a whole one but is
    /// at least 1.
    /// </summary>
    void ShowFloater(ADrop drop)
    {
        var position = drop.Transform.Position;
        if (drop is ItemDrop item)
            fxManager.CreateCustomFloaterFx(position, item.UpgradeType);
        else if (drop is PerkDrop { PerkData: { } perk })
            fxManager.CreateCustomFloaterFx(position, perk);
        else if (drop is BridgeRepairKitDrop && rewards.Floor is { } floor)
            fxManager.CreateFloorRepairFx(position, $"+{Math.Max(1, (long)(drop.DropData.Value * floor.FullHealth))}");
    }

    void MoveDropToBar(ADrop drop, Transform? target, float scaleFactor = 1, float durationFactor = 1)
    {
        if (target is null || remoteConfigsManager.LevelLootConfig.IsEnabled)
        {
            dropField.Return(drop);
            return;
        }
        // The drop's own component is off during the flight, and the tween alone moves the object.
        drop.IsEnabled = false;
        var start = drop.Transform.Position.AsVector2();
        // The control point of the curve lies 3 to 5 units above the start and up to 1.5 to either
        // side, so drops from one heap fan out.
        var bend = start + new Vector2(Rng.Look.Range(-1.5f, 1.5f), Rng.Look.Range(3f, 5f));
        Tween
            .Value(0, 1, FlightSeconds * durationFactor * Rng.Look.Range(QuickestFlight, 1), Fly)
            .Ease(Ease.Linear)
            .OnRealTime()
            .TiedTo(drop.Object)
            .OnComplete(() => dropField.Return(drop));

        // The drop flies in a curve. The counter moves with the camera, so its place is read in each frame.
        void Fly(float t)
        {
            var end = target.Position.AsVector2();
            // Three nested interpolations make a quadratic Bézier curve. At t = 0.5 the drop is at
            // a quarter of the start, half of the bend and a quarter of the end.
            drop.Transform.Position = new(Vector2.Lerp(Vector2.Lerp(start, bend, t), Vector2.Lerp(bend, end, t), t), 0);
            drop.Transform.LocalScale = new(Mathf.Lerp(1, ArrivalScale * scaleFactor, t) + SwellInFlight * MathF.Sin(t * MathF.PI));
        }
    }
}
