using System.Globalization;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>A perk's card: its rarity, picture, name, description and amount, and the button that takes the perk.</summary>
public class PerkButton : RewardButton
{
    const float InactiveAlpha = 0.4f;

    [Inject]
    protected readonly PerksUIDatabase PerksUIDatabase = null!;

    [Inject]
    readonly PerksManager perksManager = null!;

    Picture card = null!;
    Picture headerImage = null!;
    Label rarity = null!;
    Label title = null!;
    Label description = null!;
    Label amount = null!;
    Picture shine = null!;
    Sparks sparks = null!;

    public PerkData PerkData { get; private set; } = null!;

    /// <summary>Called for a tap on the card, outside its button.</summary>
    internal Action<PerkButton>? CardTapped { get; set; }

    protected PerkIcon Picture { get; private set; } = null!;

    /// <summary>The whole card, without the light behind it.</summary>
    protected Element Body { get; private set; } = null!;

    /// <summary>Whether the card is as wide as the screen, instead of one of three in a row.</summary>
    protected virtual bool IsWide => false;

    protected override Element Sketch()
    {
        base.Sketch().Pad(12, 10, 12, 22).Wide(280);
        Picture = Insert<PerkIcon>().Resized(IsWide ? 212 : 280);
        title = Strong().Sized(IsWide ? 370 : 280, 64);
        var words = Tile(description = Text().InPoints(36, isParagraph: true).High(IsWide ? 84 : 140), amount = Heading().High(68))
            .Gaps(0)
            .Pad(14, 12, 14, 16)
            .FullWidth()
            .High(IsWide ? 180 : 262);
        card = IsWide
            ? Card("blue", Picture, Column(title, words).Gaps(4).Wide(390), Button).Gaps(14).Pad(22, 30, 26, 30).Wide(1000)
            : Tile("blue", Picture, title, words, Button).Pad(18, 54, 18, 26).Wide(330);
        headerImage = Icon("perk-header/common").Sized(280, 150).With(rarity = Small().Wide(190).Pin(Anchor.Center, y: -34));
        card.With(IsWide ? headerImage.Straddle(Anchor.TopLeft, 143, -12) : headerImage.Straddle(Anchor.Top, y: -22));
        Body = Tappable(card).Sounding(null).OnTap(() => CardTapped?.Invoke(this));
        shine = Surface("ui/halo").Tint(Yellow).Cover(-70).Hidden();
        return Stack(shine, Body, sparks = Sparks());
    }

    public override void Sample()
    {
        Show(new() { Type = PerkType.ChainLightningMissile, Rarity = PerkRarity.Rare });
        SetState(RewardButtonState.Free);
    }

    internal void Show(PerkData perk)
    {
        PerkData = perk;
        Picture.Show(perk);
        ShowRarity(perk.Rarity);
        SetShineState(perk.Rarity == PerkRarity.Rare);
        if (PerksUIDatabase.GetPerkUISettings(perk.Type) is not { } settings)
            return;

        // A description ends with a placeholder for its number. The number gets a line of its own.
        string text = Localization.GetTranslation(settings.LocalizationDescription);
        int end = Math.Max(0, text.LastIndexOf(' '));
        title.Say(settings.LocalizationName);
        description.Hidden(false).Text = text[..end];
        amount.Text = string.Format(CultureInfo.InvariantCulture, text[end..].Trim(), settings.GetAmount(perksManager.GetPerkBonus(perk)));
    }

    public override void SetState(RewardButtonState state)
    {
        bool isNewlyTaken = state == RewardButtonState.Collected && State != state;
        base.SetState(state);
        bool isFree = State is RewardButtonState.Free or RewardButtonState.Inactive;
        Button
            .Caption.Hidden(!isFree && !IsRewardedVideoState)
            .Say(
                isFree ? "PERKS_TAKE"
                : State == RewardButtonState.Ruradu ? "1"
                : "FREE"
            );
        Body.Faded(State == RewardButtonState.Inactive ? InactiveAlpha : 1);
        if (State == RewardButtonState.Inactive)
            SetShineState(false);
        if (!isNewlyTaken)
            return;
        Body.Bump();
        sparks.Throw();
    }

    internal void SetShineState(bool isShine) => shine.IsShown = isShine;

    /// <summary>Taps the card's own button, unless the button is disabled.</summary>
    public void Press()
    {
        if (Button.IsInteractable)
            Button.Tap();
    }

    /// <summary>Shows a card that hasn't revealed its perk yet.</summary>
    protected void ShowBlank()
    {
        card.Sprite = "ui/card-dark";
        headerImage.IsShown = false;
        title.Text = "";
        description.IsShown = false;
        amount.Text = "?";
        SetShineState(false);
    }

    void ShowRarity(PerkRarity shown)
    {
        var look = PerksUIDatabase.LookOf(shown);
        card.Sprite = look.Card;
        headerImage.Hidden(false).Sprite = look.Header;
        rarity.Say(look.Name);
    }
}
