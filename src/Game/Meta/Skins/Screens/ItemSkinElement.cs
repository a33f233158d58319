namespace Tumbrix.Meta.Skins.Screens;

/// <summary>One skin in the row of a weapon's skins, or a place that waits for one.</summary>
sealed class ItemSkinElement : View
{
    Picture card = null!;
    Picture icon = null!;
    Picture empty = null!;
    Picture padlock = null!;
    Element equipped = null!;
    Element rim = null!;

    Action? onTap;

    protected override Element Sketch() =>
        Tappable(
                card = Surface("ui/card")
                    .With(
                        icon = Icon("", 160),
                        empty = Icon("ui/question", 80).Faded(0.5f),
                        rim = Rim(),
                        padlock = Lock(),
                        equipped = Tick()
                    )
            )
            .Sized(180, 220)
            .OnTap(() => onTap?.Invoke());

    public void Show(ItemSkinInfo skin, string sprite, bool isSelected, Action tapped)
    {
        this.Named(skin.Id);
        onTap = tapped;
        card.Sprite = "ui/card";
        rim.IsShown = isSelected;
        icon.Hidden(false).Sprite = sprite;
        empty.IsShown = false;
        padlock.IsShown = !skin.IsUnlocked;
        equipped.IsShown = skin.IsEquipped;
    }

    public void SetAsNonExist(Action tapped)
    {
        this.Named("NoSkin");
        onTap = tapped;
        card.Sprite = "ui/card-grey";
        icon.IsShown = false;
        empty.IsShown = true;
        rim.IsShown = false;
        padlock.IsShown = false;
        equipped.IsShown = false;
    }

    public override void Sample() => Show(new("weapon_view_default", true, true), "cannon/default-1", isSelected: true, () => { });
}
