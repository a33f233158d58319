namespace Tumbrix.Gameplay.Fx.Vibration;

/// <summary>Makes the device vibrate, either as configured for an action or as described by the caller.</summary>
public sealed class HapticsController : IInitializable
{
    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    readonly StandardHapticCurves curves = ContentData.Load<StandardHapticCurves>();
    int stops;

    /// <summary>The device that vibrates; null on a desktop.</summary>
    public IHapticsDevice? Device { get; set; }

    /// <summary>Whether vibration is on in the player's settings.</summary>
    public bool HapticsEnabled { get; set; } = true;

    /// <summary>Whether the device can vary its vibration and the configuration allows this.</summary>
    public bool IsExtendedHapticsEnabled { get; set; }

    public HapticsCurve SelectionCurve => curves.Selection;
    public HapticsCurve FailureCurve => curves.Failure;
    public HapticsCurve LightImpactCurve => curves.LightImpact;
    public HapticsCurve HeavyImpactCurve => curves.HeavyImpact;

    IHapticsDevice? Output => HapticsEnabled ? Device : null;

    Dictionary<HapticsActions, HapticsRule> Rules =>
        field ??= (remoteConfigsManager.HapticsConfig.HapticsRules ?? [])
            .Where(rule => rule.Value is not null)
            .ToDictionary(rule => rule.Key, rule => HapticsRule.Of(rule.Value));

    public void Init()
    {
        IsExtendedHapticsEnabled = remoteConfigsManager.HapticsConfig.IsEnabled && Device?.PlaysShapes == true;
        if (Device is not null && Rules.Count > 0)
            Guard.Run(Device.WarmUp);
        TapSound.Tapped += PlayTap;
    }

    public void PlayAction(HapticsActions action)
    {
        if (action == HapticsActions.None || !Rules.TryGetValue(action, out var rule))
            return;
        if (IsExtendedHapticsEnabled)
            Play(rule.Haptic, rule.FallbackPreset);
        else
            PlayPreset(rule.FallbackPreset);
    }

    /// <param name="fallbackPreset">Used only for a tick or a steady vibration. Curves and clips ignore this preset.</param>
    public void Play(IHaptic? haptic, HapticPreset fallbackPreset = HapticPreset.None)
    {
        switch (haptic)
        {
            case HapticEmphasisParams tick:
                PlayEmphasis(tick.Amplitude, tick.Frequency, fallbackPreset);
                break;
            case HapticConstantParams hum:
                PlayConstant(hum.Amplitude, hum.Frequency, hum.Duration, fallbackPreset);
                break;
            case HapticsCurve curve:
                PlayCurve(curve);
                break;
            case HapticClip clip when IsExtendedHapticsEnabled:
                Output?.PlayClip(clip.Name);
                break;
        }
    }

    public void PlayEmphasis(float amplitude, float frequency, HapticPreset fallbackPreset = HapticPreset.None)
    {
        if (amplitude != 0 || frequency != 0)
            Output?.PlayEmphasis(amplitude, frequency, fallbackPreset);
    }

    internal void PlayConstant(float amplitude, float frequency, float duration, HapticPreset fallbackPreset = HapticPreset.None)
    {
        if (amplitude != 0 || frequency != 0)
            Output?.PlayConstant(amplitude, frequency, duration, fallbackPreset);
    }

    /// <summary>Follows the curve in real time, or plays its preset while <see cref="IsExtendedHapticsEnabled"/> is off.</summary>
    public void PlayCurve(HapticsCurve curve)
    {
        if (IsExtendedHapticsEnabled)
            App.Start(Follow(curve));
        else
            PlayPreset(curve.FallbackPreset);
    }

    /// <summary>Plays a button's sound and vibration, for controls that don't play them by themselves.</summary>
    public void PlayButtonPress()
    {
        audioManager.PlaySound("Button");
        PlayTap();
    }

    /// <summary>Plays the vibration for a tap that is refused.</summary>
    public void PlayDeny() => PlayFeedback(HapticsActions.UITapLocked, new HapticConstantParams(0.4f, 0.2f, 0.5f));

    /// <summary>Stops all vibration, including the curves.</summary>
    public void Stop()
    {
        stops++;
        Device?.Stop();
    }

    void PlayTap() => PlayFeedback(HapticsActions.UITap, new HapticEmphasisParams(0.2f, 0.1f));

    void PlayFeedback(HapticsActions extended, IHaptic plain)
    {
        if (IsExtendedHapticsEnabled)
        {
            PlayAction(extended);
            return;
        }
        Output?.Stop();
        Play(plain);
    }

    void PlayPreset(HapticPreset preset)
    {
        if (preset != HapticPreset.None)
            Output?.PlayPreset(preset);
    }

    IEnumerator<Wait> Follow(HapticsCurve curve)
    {
        var start = Time.RealNow;
        var stopsAtStart = stops;
        while (stops == stopsAtStart && Time.RealNow - start < curve.Duration)
        {
            var t = (float)(Time.RealNow - start) / curve.Duration;
            var amplitude = curve.HapticAmplitudeCurve.At(t);
            var frequency = curve.HapticFrequencyCurve.At(t);
            if (curve.HapticType == HapticType.Emphasis)
                PlayEmphasis(amplitude, frequency, curve.FallbackPreset);
            else if (curve.HapticType == HapticType.Constant)
                PlayConstant(amplitude, frequency, Time.RealDelta, curve.FallbackPreset);
            yield return Wait.Frame;
        }
    }
}
