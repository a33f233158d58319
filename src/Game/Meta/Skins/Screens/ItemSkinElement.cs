/*
 * Draws one cell of the skin row. Show sets the picture, the marks and the tap action together, so
 * a cell can be reused for another skin or for an empty place without traces of the last one.
 */
namespace Tumbrix.Meta.Skins.Screens;

/// <summary>One skin in the row of a weapon's skins, or an empty place.</summary>
sealed class ItemSkinElement : View
{
    Picture card = null!;
    Picture icon = null!;
    Picture empty = null!;
    Picture padlock = null!;
    Element equipped = null!;
    Element rim = null!;

    /// <summary>
    /// Replaced by each Show. The handler in Sketch reads this field at the moment of the tap, so
    /// it runs the latest action, or nothing before the first Show.
    /// </summary>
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

    /// <param name="skin">Null for an empty place.</param>
    public void Show(ItemSkinInfo? skin, string sprite, bool isSelected, Action tapped)
    {
        this.Named(skin?.Id ?? "NoSkin");
        onTap = tapped;
        card.Sprite = skin is null ? "ui/card-grey" : "ui/card";
        rim.IsShown = isSelected;
        icon.Hidden(skin is null).Sprite = sprite;
        empty.IsShown = skin is null;
        // The pattern fails for a null skin, so an empty place has neither padlock nor tick.
        padlock.IsShown = skin is { IsUnlocked: false };
        equipped.IsShown = skin is { IsEquipped: true };
    }

    /// <summary>
    /// An empty place still reacts to taps; ItemSkinSection uses this to show a message.
    /// </summary>
    public void SetAsNonExist(Action tapped) => Show(skin: null, sprite: "", isSelected: false, tapped);

    public override void Sample() =>
        Show(new ItemSkinInfo("weapon_view_default", true, true), "cannon/default-1", isSelected: true, () => { });
}
