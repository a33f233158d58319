/*
 * Shows an outpost's share of the territory in a popup, with an optional message below it. Both
 * texts arrive already formatted in the properties, and OnOpening and Sample pass theirs through
 * the same private Show, so the gallery and the game follow the same layout rules.
 */
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Meta.MapEvent.Screens.OnNodes;

public sealed class MapOutpostNestedPopupProperties(
    string message,
    string territoryControl,
    Vector3 position,
    UIScreenBase parentScreen,
    Action? onClosed
) : MapNestedPopupProperties(position, position, parentScreen, onClosed)
{
    internal string Message => message;
    internal string TerritoryControl => territoryControl;
}

/// <summary>Shows how much of the map an outpost covers, and a message if there is one.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class MapOutpostNestedPopup : MapNestedPopup<MapOutpostNestedPopupProperties>
{
    Label territoryText = null!;
    Element separator = null!;
    Label messageText = null!;

    protected override Element Content() =>
        Column(
                Row(Icon("nav/map", 64), Text("MAP_TERRITORY"), territoryText = Strong()).Gaps(12),
                separator = Divider(),
                messageText = Text()
            )
            .Gaps(12)
            .Wide(740);

    public override void Sample() =>
        Show(
            Localization.Format("MAP_DIAMOND_CLAIM_INFO", 40, TimeSpan.FromHours(3).ToPrettyTimeFormat()),
            MapLeaderboardItem.Percent(0.85f)
        );

    protected override void OnOpening()
    {
        Show(Properties!.Message, Properties.TerritoryControl);
        base.OnOpening();
    }

    void Show(string message, string share)
    {
        territoryText.Text = share;
        messageText.Text = message;
        // A null, empty or blank message hides the divider together with the label, which leaves
        // just the territory row. They must be switched together, or a divider would stand with
        // nothing below it.
        separator.IsShown = messageText.IsShown = !string.IsNullOrWhiteSpace(message);
    }
}
