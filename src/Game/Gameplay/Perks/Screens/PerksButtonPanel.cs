using Tumbrix.Ui.Shared.SideButtons;

namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>The side button that lists the run's perks.</summary>
sealed class PerksButtonPanel : UISideButton
{
    SideOfferButtonState state = null!;

    [Inject]
    readonly PerksManager perksManager = null!;

    protected override Element Sketch()
    {
        state = Insert<SideOfferButtonState>().Wearing("purple", "perk-plate/rare", "PERKS_BUTTON");
        state.Face.With(Icon("perk/missile", 58).Straddle(Anchor.Center, y: 10));
        return state;
    }

    public override void Sample() => OnOpening();

    protected override void OnOpening()
    {
        state.SetOnClick(perksManager.TryOpenPopup);
        state.SetBadgeVisibility(false);
    }
}
