/*
 * Draws one bonus as a row that can be tapped. Sketch builds the widgets and must run before Show,
 * which fills them. A tap opens a bubble whose text is read back from the labels, so no copy of
 * the bonus is kept.
 */
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Meta.Skins.Screens;

/// <summary>One bonus of a skin, with a tick if the player meets its condition and a lock if not.</summary>
sealed class ItemSkinBonusElement : View
{
    Picture icon = null!;
    Label bonusName = null!;
    Label condition = null!;
    Label bonusValue = null!;
    Picture mark = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    protected override Element Sketch() =>
        Tappable(
                Card(
                        icon = Icon("", 92),
                        Column(bonusName = Text(), condition = Note()).Gaps(-4).Align(Anchor.Left).Grow(),
                        bonusValue = Heading(),
                        mark = Icon("ui/lock", 60)
                    )
                    .Pad(22, 8, 28, 14)
            )
            .Sized(976, 136)
            .OnTap(Explain);

    /// <summary>
    /// Null hides the row. ItemSkinBonusList reads IsShown afterwards to learn whether the skin has
    /// a bonus at all, so it must be set before the early return.
    /// </summary>
    public void Show(SkinBonusInfo? info, string conditionKey, bool isActive)
    {
        IsShown = info is not null;
        if (info is not { } bonus)
            return;
        icon.Image.Sprite = bonus.Icon;
        bonusName.Text = bonus.Name;
        condition.Say(conditionKey);
        bonusValue.Tint(isActive ? Green : null).Text = bonus.Value;
        mark.Sprite = isActive ? "ui/check-green" : "ui/lock";
    }

    public override void Sample() =>
        Show(
            new(Sprite.Named("stat/rate"), Localization.GetTranslation("MULTIPLIER_SHOOTING_COOLDOWN"), "+10%"),
            "SKIN_BONUS_WORN",
            isActive: true
        );

    /// <summary>
    /// Joins the two labels as they are shown: the name "Damage" and the value "+3%" give "Damage
    /// +3%".
    /// </summary>
    void Explain()
    {
        var anchor = NestedPopupProperties.At(this, Object.Above<UIScreenBase>(), gap: Constants.UI.ButtonArrowSmallOffset * 2);
        var bubble = new ItemSkinBonusNestedPopupProperties(anchor, $"{bonusName.Text} {bonusValue.Text}");
        uiManager.Open<ItemSkinBonusNestedPopup>(bubble).Forget();
    }
}
