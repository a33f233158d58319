using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Core.Boot;

/// <summary>Shows developers a level's debug numbers and the trusted time, if the platform's settings turn them on.</summary>
sealed class DeveloperAids : IInitializable
{
    const int ClockOrder = 100;

    [Inject]
    readonly LevelManager levelManager = null!;

    static Platform Platform => TamsekKelto.Session.Platform;

    public void Init()
    {
        levelManager.ShowLevelDebugParams = Platform.ShowsLevelNumbers;
        if (Platform.ShowsTrustedTime)
            ShowClock();
    }

    static void ShowClock()
    {
        var root = new SceneObject("TrustedTime");
        root.Add<Canvas>(canvas => canvas.Order = ClockOrder);
        var text = root.Child("Time").Add<Text>(it => it.Size = 32);
        text.Object.Box.HangAt(new(0.5f, 0), new(0, 40)).Size = new(600, 60);
        root.Add<DebugVisualizer>(clock => clock.TimeDisplay = text);
    }
}

/// <summary>Shows <see cref="TrustedTime"/>, for a developer who tries out another date.</summary>
sealed class DebugVisualizer : Component
{
    [Given]
    public Text TimeDisplay = null!;

    protected override void OnUpdate() => TimeDisplay.Value = TrustedTime.ToString(TrustedTime.Timestamp, "yyyy-MM-dd HH:mm:ss");
}
