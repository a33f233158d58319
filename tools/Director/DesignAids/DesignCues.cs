using Tumbrix.Gameplay.Fx.Vibration;

namespace Tumbrix.Director.DesignAids;

/// <summary>Script commands for designers.</summary>
sealed class DesignCues(Stage stage) : ICues
{
    const float CurveTolerance = 0.02f;

    /// <summary>Takes a picture of each of the cannon's skins. The game can't continue after that.</summary>
    public void Thumbnails() => new CannonThumbnailGenerator(stage).Generate();

    /// <summary>Draws a rectangle on all objects with this name, in their own units: <c>border Collector 1.5,1.5 0,0.7</c>.</summary>
    public void Border(string name, Vector2 size, Vector2 offset)
    {
        List<SceneObject> found = [.. Scene.All<Component>().Select(each => each.Object).Where(each => each.Name == name).Distinct()];
        if (found.Count == 0)
            throw new DriverException($"There is no object {name}.");
        foreach (var each in found)
            each.Add<SceneRectangleBorderDrawer>(border =>
            {
                border.Size = size;
                border.Offset = offset;
            });
    }

    /// <summary>Shows every text in the language in which it is longest, until <c>longesttexts off</c>.</summary>
    public void LongestTexts(string state = "on") => Localization.ShowLongestTexts(state != "off");

    public void HapticPanel() => Overlay.Open<CurveJson>();

    /// <summary>Checks the kind, the duration and one amplitude point of the haptic curve in the clipboard.</summary>
    public void ExpectHapticCurve(string type, float seconds, Vector2 point)
    {
        var copied = ConfigJson.Read<HapticCurveData>(App.Clipboard);
        bool passesPoint = copied?.AmplitudeCurve is { } curve && MathF.Abs(curve.At(point.X) - point.Y) <= CurveTolerance;
        if (!passesPoint || copied!.HapticType.ToString() != type || copied.Duration != seconds)
            throw new DriverException($"The clipboard holds {App.Clipboard}");
    }
}
