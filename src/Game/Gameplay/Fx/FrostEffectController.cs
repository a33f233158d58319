namespace Tumbrix.Gameplay.Fx;

/// <summary>Shows frost on the screen during the freeze power-up. The frost builds up, pulses and thaws.</summary>
public sealed class FrostEffectController
{
    [Inject]
    readonly Camera camera = null!;

    readonly FrostTuning tuning = ContentData.Load<FrostTuning>();
    readonly Material material = Material.Frost.Variant();
    Tween change;
    Tween thawTimer;

    internal bool IsOn => camera.Passes.Contains(material);
    internal FrostLook Look { get; private set; }

    /// <summary>Starts the frost from the beginning, even if it is already running.</summary>
    public void EnableFrostEffect()
    {
        DisableFrostEffectImmediate();
        camera.Passes.Add(material);
        Show(tuning.Rest);
        ChangeTo(tuning.Start, tuning.TimeToStart)
            .Delay(tuning.DelayToStart)
            .OnComplete(() => ChangeTo(tuning.Max, tuning.MaxEffectDuration).Loops(Tween.Forever, LoopType.YoYo));
        thawTimer = Tween.After(tuning.DelayToStart + tuning.Delay, () => Thaw());
    }

    /// <summary>Lets the frost thaw, and then removes it.</summary>
    public void DisableFrostEffect()
    {
        if (IsOn)
            Thaw().OnComplete(DisableFrostEffectImmediate);
    }

    public void DisableFrostEffectImmediate()
    {
        change.Kill();
        thawTimer.Kill();
        camera.Passes.Remove(material);
    }

    Tween Thaw()
    {
        thawTimer.Kill();
        return ChangeTo(tuning.Rest, tuning.TimeToDefault);
    }

    Tween ChangeTo(FrostLook target, float seconds)
    {
        change.Kill();
        var from = Look;
        return change = Tween.Value(0, 1, seconds, t => Show(from.Towards(target, t))).Ease(Ease.Linear);
    }

    void Show(FrostLook look)
    {
        Look = look;
        material.Set("Amount", look.Blend()).Set("Sharpness", look.EdgeSharpness);
        material.Set("SeeThrough", look.Seethroughness).Set("Distortion", look.Distortion);
    }
}
