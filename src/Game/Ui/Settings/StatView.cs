/*
 * Shows a caption on the left and its value on the right. Show takes a translation key for the
 * caption but finished text for the value, so callers must format numbers first.
 */
namespace Tumbrix.Ui.Settings;

/// <summary>One line of the statistics.</summary>
sealed class StatView : View
{
    Label caption = null!;
    Label amount = null!;

    protected override Element Sketch() => Row(caption = Small().Align(Anchor.Left).Grow(), amount = Small().InPoints(34)).Wide(740);

    public void Show(string key, string value)
    {
        caption.Say(key);
        amount.Text = value;
    }

    public override void Sample() => Show("SETTINGS_STAT_BALLS", Localization.Grouped(12_840));
}
