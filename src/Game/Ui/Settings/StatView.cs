namespace Tumbrix.Ui.Settings;

/// <summary>One line of the statistics.</summary>
sealed class StatView : View
{
    Label caption = null!;
    Label amount = null!;

    protected override Element Sketch() => Row(caption = Text().Align(Anchor.Left).Grow(), amount = Strong()).Wide(760);

    public void Show(string key, string value)
    {
        caption.Say(key);
        amount.Text = value;
    }

    public override void Sample() => Show("SETTINGS_STAT_BALLS", "12840");
}
