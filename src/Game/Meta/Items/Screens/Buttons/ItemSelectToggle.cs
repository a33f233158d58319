namespace Tumbrix.Meta.Items.Screens.Buttons;

/// <summary>Offers to equip an item, or says that it is equipped. A tap only raises the event: the owner then sets the new state.</summary>
sealed class ItemSelectToggle : View
{
    Button equip = null!;
    Element equipped = null!;

    public event Action? OnToggled;

    protected override Element Sketch() =>
        Stack(
            equip = Push(Neutral, "ABILITIES_TAB_SELECT_BUTTON_EQUIP").Wide(380).OnTap(() => OnToggled?.Invoke()),
            equipped = Row(Icon("ui/check-green", 72), Strong("ABILITIES_TAB_SELECT_BUTTON_EQUIPPED"))
                .Gaps(8)
                .Align(Anchor.Left)
                .Sized(380, 124)
                .OnTap(() => OnToggled?.Invoke())
                .Hidden()
        );

    /// <summary>For an item that can't be taken off. Once the item is equipped, taps do nothing.</summary>
    public void SetSelectState(bool canSelectItem) => Show(canSelectItem, canTakeOff: false);

    /// <summary>For an item that a second tap takes off.</summary>
    public void SetEquipState(bool canSelectItem) => Show(canSelectItem, canTakeOff: true);

    void Show(bool canSelectItem, bool canTakeOff)
    {
        equip.IsShown = canSelectItem;
        equipped.IsShown = !canSelectItem;
        equipped.Object.Get<Clickable>()!.IsInteractable = canTakeOff;
    }
}
