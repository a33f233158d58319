using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Subscription.Screens;

/// <summary>The membership's banner in the shop, with a row of its rewards that scrolls endlessly.</summary>
sealed class StoreSubscriptionButton : View
{
    const float CellWidth = 150;
    const float ViewportWidth = 620;

    /// <summary>A reward begins to fade at this distance from the viewport's ends, and is invisible at <see cref="GoneAt"/>.</summary>
    const float FadeFrom = 100;
    const float GoneAt = 40;

    Picture background = null!;
    Element viewport = null!;
    Button join = null!;

    [Inject]
    readonly SubscriptionManager subscriptionManager = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    readonly List<RewardWidgetSmall> rewardWidgets = [];

    ScrollRoulette Roulette => viewport.Object.Get<ScrollRoulette>()!;

    protected override Element Sketch() =>
        Card(
            "purple",
            background = Pattern(alpha: 0.08f, inset: 16),
            Icon("offer/sign-crown", 220),
            Column(
                    Heading("SUBSCRIPTION_TITLE"),
                    Small("SUBSCRIPTION_EVERY_DAY"),
                    DarkWell(viewport = Stack().Sized(ViewportWidth, 130).Clipped().Also(it => it.Object.Add<ScrollRoulette>()))
                        .Pad(6, 8)
                        .Wide(ViewportWidth + 12),
                    join = Push(Onward, "SUBSCRIPTION_JOIN").Wide(420).OnTap(ClickButton)
                )
                .Gaps(8)
                .Grow()
        );

    public void ClickButton() => uiManager.Open<SubscriptionPopup>().Forget();

    /// <summary>Makes the reward widgets if they don't exist yet. An early call makes the shop open faster.</summary>
    public void Prepare()
    {
        if (rewardWidgets.Count == 0)
            MakeWidgets();
    }

    protected override void OnEnable()
    {
        Prepare();
        var rewards = subscriptionManager.GetNewSubscriptionRewards().ToSuperNumber().Resources.ToList();
        foreach (var (index, widget) in rewardWidgets.Index())
            widget.SetReward(rewards[index % rewards.Count].Key, rewards[index % rewards.Count].Value, Object.Above<UIScreenBase>());
        join.PricedPerWeek(subscriptionManager);
        Start(LineUp());
    }

    protected override void OnDisable() => background.Image.TileOffset = Vector2.Zero;

    protected override void OnUpdate()
    {
        background.Drift(Vector2.UnitX);
        foreach (var widget in rewardWidgets)
        {
            float inside = ViewportWidth / 2 - MathF.Abs(widget.Box.Position.X);
            widget.Faded(Math.Clamp((inside - GoneAt) / (FadeFrom - GoneAt), 0, 1));
        }
    }

    /// <summary>Makes enough widgets to fill the viewport while they scroll. Each reward appears equally often.</summary>
    void MakeWidgets()
    {
        int kinds = subscriptionManager.GetNewSubscriptionRewards().Resources.Count;
        while (kinds > 0 && (rewardWidgets.Count % kinds != 0 || rewardWidgets.Count * CellWidth < ViewportWidth + CellWidth))
        {
            var widget = Views.Make<RewardWidgetSmall>(viewport.Transform).Wide(CellWidth).Straddle(Anchor.Center);
            widget.SetCustomPreview(() => { });
            rewardWidgets.Add(widget);
        }
    }

    IEnumerator<Wait> LineUp()
    {
        // The widgets can only be lined up after the layout has given them their widths.
        yield return Wait.EndOfFrame;
        Roulette.PrepareItems();
    }
}
