namespace Tumbrix.Meta.Items.Screens.Buttons;

/// <summary>A button that equips an item. It is green while the item is in use.</summary>
[Unused("no screen has one")]
sealed class ItemSelectButton : View
{
    public Button Button { get; private set; } = null!;

    protected override Element Sketch() => Button = Push(Neutral, "ABILITIES_TAB_SELECT_BUTTON_EQUIP").Wide(380);

    public void SetSelectState(bool canSelectItem, bool isActive, string key)
    {
        Button.IsInteractable = canSelectItem;
        Button.Purpose = isActive ? Onward : Neutral;
        Button.Caption.Say(key);
    }

    public void SetEquipState(bool isActive, string key) => SetSelectState(canSelectItem: true, isActive, key);
}
