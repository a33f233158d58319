using Tumbrix.Gameplay.Fx.Vibration;

namespace Tumbrix.Meta.Wheel.Screens;

/// <summary>Turns a wheel as its <see cref="WheelSpin"/> says, and lets the flap swing and tick when a knob passes.</summary>
sealed class LuckyWheelSpinAnimator : Component
{
    const float FlapSwing = 45;

    [Given]
    public Transform Wheel = null!;

    [Given]
    public Transform Handle = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    WheelSpin? spin;
    Action? finishCallback;
    bool tickSFXPlayed;

    public bool IsSpinning => spin is not null;

    public void PlaySpin(int selectedItem, int itemsCount, Action onFinish)
    {
        ResetRotation();
        spin = new(selectedItem, itemsCount);
        finishCallback = onFinish;
        tickSFXPlayed = false;
    }

    /// <summary>Does nothing once the wheel has begun to brake.</summary>
    public void SkipSpin() => spin?.Skip();

    /// <summary>Stops a running spin without calling its callback.</summary>
    public void ResetRotation()
    {
        spin = null;
        Wheel.LocalAngle = 0;
        Handle.LocalAngle = 0;
    }

    protected override void OnUpdate()
    {
        if (spin is null)
            return;
        spin.Advance(Time.RealDelta);
        Wheel.LocalAngle = spin.Rotation;
        if (!spin.IsSpinning)
            Finish();
        else if (!spin.IsSettling)
            AdjustHandleRotation(spin.PastKnob);
    }

    /// <summary>The flap swings out over the first quarter of a sector, and is back at the sector's middle.</summary>
    void AdjustHandleRotation(float pastKnob)
    {
        Handle.LocalAngle = FlapSwing * MathF.Max(0, 1 - MathF.Abs(pastKnob * 4 - 1));
        if (pastKnob > 0.5f)
            tickSFXPlayed = false;
        if (pastKnob > 0.25f || tickSFXPlayed)
            return;
        tickSFXPlayed = true;
        audioManager.PlaySound("SpinBeep");
        hapticsController.PlayAction(HapticsActions.LuckyWheelSpinTick);
    }

    void Finish()
    {
        spin = null;
        Handle.LocalAngle = 0;
        hapticsController.PlayAction(HapticsActions.LuckyWheelSpinFinish);
        finishCallback?.Invoke();
    }
}
