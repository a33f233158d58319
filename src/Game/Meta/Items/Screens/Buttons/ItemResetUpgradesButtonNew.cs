namespace Tumbrix.Meta.Items.Screens.Buttons;

/// <summary>The button for resetting an item's power level. While that level is too low, the button is dim but still takes taps.</summary>
sealed class ItemResetUpgradesButtonNew : View
{
    const float InactiveAlpha = 0.7f;

    public Button Button { get; private set; } = null!;

    protected override Element Sketch() => Button = IconPush(Neutral, "ui/retry");

    public void SetAvailable(bool isOn) => Button.Faded(isOn ? 1 : InactiveAlpha).IsOff = !isOn;
}
