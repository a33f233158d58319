namespace Tumbrix.Meta.Items.Screens.Buttons;

/// <summary>Asks to reset an item's power level. The button is dim while that level is too low, but still takes taps.</summary>
sealed class ItemResetUpgradesButtonNew : View
{
    const float InactiveAlpha = 0.7f;

    public Button Button { get; private set; } = null!;

    protected override Element Sketch() => Button = IconPush(Neutral, "ui/retry");

    public void SetAvailable(bool isOn) => Button.Faded(isOn ? 1 : InactiveAlpha).IsOff = !isOn;
}
