/*
 * Presents one vibration as a form with a toggle, a duration and two curve editors. Show fills the
 * form from data, and Edited turns the form back into data, or into null if the duration can't be
 * read. Playing and copying start from Edited, while pasting and the first display end in Show.
 * Run hosts the form in a window of its own, with a temporary folder for saved data.
 */
using System.Globalization;
using System.IO;
using Newtonsoft.Json;
using Tumbrix.Core.Boot;
using Tumbrix.Desktop.Local;
using Tumbrix.Gameplay.Fx.Vibration;

namespace Tumbrix.Director.DesignAids;

/// <summary>Edits a vibration's curves, and copies and pastes them as <c>CurveData</c> for the <see cref="HapticsConfig"/>.</summary>
sealed class CurveJson : Overlay
{
    Toggle constant = null!;
    TextField duration = null!;
    CurveEditor amplitude = null!;
    CurveEditor frequency = null!;
    /// <summary>
    /// Holds the toggle's state for Edited. The toggle's change handler and Show both set it.
    /// </summary>
    bool isConstant;

    /// <summary>Runs the editor in its own window and returns the exit code.</summary>
    public static int Run()
    {
        var save = Directory.CreateTempSubdirectory("director");
        int code = Launcher.Run("Haptic curves", "ui/app-icon", Navy, save.FullName, Start, "There is no display to edit curves on.");
        // The folder can go only after the launcher has returned, because the game is given it for
        // its saves.
        save.Delete(recursive: true);
        return code;

        static void Start()
        {
            GameEntry.Start(LocalPlatform.Create(folder: null));
            Open<CurveJson>();
        }
    }

    protected override Element Sketch() =>
        Stack(
            Backdrop(),
            Panel(
                    "HAPTIC CURVE",
                    Card(Strong("Constant"), Space(), constant = Toggle().OnChange(isOn => isConstant = isOn)),
                    Card(Strong("Seconds"), duration = TextField()),
                    Strong("Amplitude"),
                    amplitude = Insert<CurveEditor>(),
                    Strong("Frequency"),
                    frequency = Insert<CurveEditor>(),
                    Row(
                        Push(Onward, "Play").OnTap(Play),
                        Push(Neutral, "To JSON").OnTap(ToJSON),
                        Push(Neutral, "From JSON").OnTap(FromJSON)
                    )
                )
                .OnClose(() => Close(true))
        );

    /// <summary>
    /// This data has no curves, so Show fills in the default ones.
    /// </summary>
    protected override void OnStart() => Show(new HapticCurveData { HapticType = HapticType.Emphasis, Duration = 1 });

    void Play()
    {
        // Edited has already logged the reason when it returns null, so nothing more is reported
        // here.
        if (Edited() is not { } data)
            return;
        var curve = new HapticsCurve
        {
            HapticType = data.HapticType,
            HapticAmplitudeCurve = amplitude.Curve,
            HapticFrequencyCurve = frequency.Curve,
            Duration = data.Duration,
        };
        ProjectContext.Container.Get<HapticsController>().PlayCurve(curve);
    }

    void ToJSON()
    {
        // With an unreadable duration, the clipboard keeps its content.
        if (Edited() is { } data)
            App.Clipboard = ConfigJson.Write(data);
    }

    void FromJSON()
    {
        try
        {
            // Empty JSON gives null, which is turned into the same exception as malformed text, so
            // one handler reports both. Show doesn't run then, and the form keeps its values.
            Show(ConfigJson.Read<HapticCurveData>(App.Clipboard) ?? throw new JsonException("It is empty."));
        }
        catch (JsonException failure)
        {
            Log.Error($"The clipboard holds no haptic curve: {failure.Message}");
        }
    }

    void Show(HapticCurveData data)
    {
        // Supplies the default curves for data that lacks one or both.
        var plain = new HapticsCurve();
        // The form knows two kinds only, so any type other than Emphasis appears as constant, and
        // Edited writes it back as Constant.
        isConstant = data.HapticType != HapticType.Emphasis;
        constant.Show(isConstant);
        // The invariant culture matches the parsing in Edited. Half a second is 0.5 on every
        // system, and 0,5 is refused.
        duration.Value = data.Duration.ToString(CultureInfo.InvariantCulture);
        amplitude.Curve = data.AmplitudeCurve ?? plain.HapticAmplitudeCurve;
        frequency.Curve = data.FrequencyCurve ?? plain.HapticFrequencyCurve;
    }

    HapticCurveData? Edited()
    {
        if (!float.TryParse(duration.Value, NumberStyles.Float, CultureInfo.InvariantCulture, out float seconds))
        {
            Log.Error($"\"{duration.Value}\" is no number of seconds.");
            return null;
        }
        return new HapticCurveData
        {
            HapticType = isConstant ? HapticType.Constant : HapticType.Emphasis,
            AmplitudeCurve = amplitude.Curve,
            FrequencyCurve = frequency.Curve,
            Duration = seconds,
        };
    }
}
