/*
 * Shows one message in a popup at a given position. The caller packs the text, the position and an
 * optional callback into the properties, and OnOpening copies the text into the label, so each
 * opening replaces the message of the one before.
 */
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Meta.MapEvent.Screens.OnNodes;

public sealed class MapMessageNestedPopupProperties(string message, Vector3 position, UIScreenBase parentScreen, Action? onClosed)
    : MapNestedPopupProperties(position, position, parentScreen, onClosed)
{
    internal string Message => message;
}

/// <summary>A bubble with a short message, which points at a spot of the map.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class MapMessageNestedPopup : MapNestedPopup<MapMessageNestedPopupProperties>, IWarmedAtStart
{
    Label messageText = null!;

    /// <summary>
    /// Follows the event's remote config, so the popup asks to be warmed only if the event is
    /// enabled.
    /// </summary>
    static bool IWarmedAtStart.IsWarmedAtStart => RemoteConfigs.GetItemOrDefault<MapEventConfig>().IsEnabled;

    protected override Element Content() => messageText = Text().Wide(560);

    public override void Sample() => messageText.Say("MAP_CHEST_MARCH_INFO", 250, 25);

    protected override void OnOpening()
    {
        messageText.Text = Properties!.Message;
        base.OnOpening();
    }
}
