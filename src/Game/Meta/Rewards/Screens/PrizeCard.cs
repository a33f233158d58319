using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Rewards.Screens;

/// <summary>The place of one reward in a <see cref="PrizeSpread"/>: a card in the colour of its rank, with its name below.</summary>
sealed class PrizeCard : View
{
    public const float Width = 310;
    public const float Height = 410;
    const float ShowingScale = 1.3f;
    const float FlightSeconds = 0.26f;
    const float ShowingScaleDuration = 0.115f;
    const float ReturnScaleDuration = 0.075f;

    // The frame "blocks" is cyan. Tinted purple, it becomes a deep blue on which diamonds stand out.
    static readonly (string Frame, Color Tint, Color Light)[] Ranks =
    [
        ("uncommon", White, Green),
        ("uncommon", White, Green),
        ("blocks", Purple, Blue),
        ("legendary", White, Yellow),
        ("rare", White, Purple),
        ("epic", White, Purple),
    ];

    Element card = null!;
    Picture rays = null!;
    Picture frame = null!;
    Element holder = null!;
    Label nameText = null!;
    Sparks sparks = null!;
    Tween arrival;

    /// <summary>The parent for the widget that shows the reward.</summary>
    public Transform WidgetParent => holder.Transform;

    protected override Element Sketch() =>
        Stack(
                card = Stack(
                        rays = Rays(620, White).Straddle(Anchor.Center, y: 40),
                        frame = Surface("frame/common").Sized(290, 320).Pin(Anchor.Top),
                        holder = Stack().Sized(290, 320).Pin(Anchor.Top),
                        nameText = Text().InPoints(36, isParagraph: true).Outlined().Sized(Width, 84).Align(Anchor.Top).Pin(Anchor.Bottom)
                    )
                    .Sized(Width, Height)
                    .Straddle(Anchor.Center),
                sparks = Sparks()
            )
            .Sized(Width, Height);

    /// <summary>Gives the card its colour and name, and keeps it out of sight until it arrives.</summary>
    public void Prepare(int rank, string nameKey)
    {
        arrival.Kill();
        frame.Tint(Ranks[rank].Tint).Sprite = $"frame/{Ranks[rank].Frame}";
        rays.Tint(Color.Lerp(Ranks[rank].Light, White, 0.45f)).Hidden();
        nameText.Say(nameKey);
        card.Box.Position = Vector2.Zero;
        card.Transform.LocalScale = Vector3.Zero;
    }

    /// <param name="from">The world position from which the card flies in; null if the card pops up in its place.</param>
    /// <param name="isBest">Whether rays keep shining behind the card.</param>
    public Tween Arrive(Vector3? from, bool isBest)
    {
        var show = Tween.Sequence();
        if (from is { } start)
        {
            card.Box.Position = Box.FromWorld(start) - Box.Rect.Size / 2;
            show.Append(card.Box.MoveTo(Vector2.Zero, FlightSeconds).Ease(Ease.OutCubic));
        }
        rays.IsShown = isBest;
        return arrival = show.Join(card.Transform.ScaleTo(ShowingScale, from is null ? ShowingScaleDuration : FlightSeconds))
            .AppendCallback(sparks.Throw)
            .Append(card.Transform.ScaleTo(1, ReturnScaleDuration).Ease(Ease.InOutSine))
            .OnRealTime()
            .TiedTo(Object);
    }

    public override void Sample()
    {
        Prepare(rank: 4, "ShardWeaponSaw");
        Views.Make<RewardWidgetBig>(WidgetParent).SetReward(InventoryType.ShardWeaponSaw, 3, screen: null);
        Arrive(from: null, isBest: true);
    }
}
