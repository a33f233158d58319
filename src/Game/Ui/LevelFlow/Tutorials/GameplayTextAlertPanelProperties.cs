using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Tutorials;

/// <summary>An alert's text, the seconds for which the text is shown, and the alert's settings.</summary>
public sealed class GameplayTextAlertPanelProperties(string textName, float closeDelay, GameplayTextAlertSettings? settings = null)
    : GameScreenProperties
{
    internal string TextName => textName;
    internal float CloseDelay => closeDelay;
    public GameplayTextAlertSettings Settings { get; } = settings ?? new();
}

/// <summary>When and where an alert appears, and how big it is.</summary>
public sealed record GameplayTextAlertSettings(float OpenDelay = 0, float Scale = 1, float VerticalOffset = 0)
{
    public static readonly GameplayTextAlertSettings LevelPreset = new(0.25f, 0.9f, 100);
}
