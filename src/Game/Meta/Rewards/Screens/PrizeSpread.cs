using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Rewards.Screens;

/// <summary>Shows rewards as large cards, which come one after another and then send their currencies to the counters.</summary>
public sealed class PrizeSpread : View
{
    const float Gap = 24;
    const float PitchStep = 0.12f;
    const float LandingSeconds = 0.35f;

    /// <summary>Higher than the rank of any currency.</summary>
    const int PictureRank = int.MaxValue;

    static readonly Vector2 Room = new(1000, 700);

    Element table = null!;

    [Inject]
    readonly RewardManager rewardManager = null!;

    [Inject]
    readonly BurstEffectManager burstEffectManager = null!;

    [Inject]
    readonly InventoryTypeCollection inventoryTypeCollection = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    readonly List<PrizeCard> cards = [];
    readonly List<RewardWidgetBig> rewardWidgets = [];
    Routine? reveal;
    int best;
    int bestRank;

    internal IReadOnlyList<RewardWidgetBig> Widgets => rewardWidgets;
    internal bool IsResourcesAnimating => reveal is not null;

    protected override Element Sketch() => Stack(table = Stack().Straddle(Anchor.Center)).Sized(Room.X, Room.Y);

    public void Add(InventoryType type, SuperNumber amount, UIScreenBase? screen)
    {
        var widget = AddCard(RewardTexts.Rank(type), inventoryTypeCollection.NameKey(type));
        widget.UsesViewObject = true;
        widget.SetReward(type, amount, screen);
    }

    /// <summary>Adds a card for a reward that isn't a currency, such as a skin.</summary>
    internal void AddPicture(string sprite, string nameKey = "")
    {
        var widget = AddCard(RewardTexts.Rank(InventoryType.KeyChestGold), nameKey);
        if (bestRank < PictureRank)
            (best, bestRank) = (rewardWidgets.Count - 1, PictureRank);
        widget.IconImage.Sprite = sprite;
        widget.IconImage.Rest();
        widget.RewardText.IsShown = false;
        widget.SetCustomPreview(() => { });
    }

    /// <summary>
    /// Lets the cards arrive one by one, without pauses while animations are sped up. Does nothing while cards are still arriving.
    /// </summary>
    /// <param name="from">The spot of the world that the cards fly out of.</param>
    /// <param name="pause">Real seconds from one card to the next.</param>
    public void Reveal(AnimationAccelerator accelerator, Vector3? from, float pause, Action? then = null)
    {
        if (!IsResourcesAnimating)
            reveal = Start(AnimateResources(accelerator, from, pause, then));
    }

    /// <summary>Ends a reveal, and gives the widgets back to the pool.</summary>
    public void Clear()
    {
        reveal?.Stop();
        reveal = null;
        rewardManager.ReturnRewardBigWidgets(rewardWidgets);
        rewardWidgets.Clear();
        bestRank = 0;
        cards.ForEach(card => card.Hidden());
    }

    public override void Sample()
    {
        foreach (var (type, amount) in SampleRewards.Few().Resources)
            Add(type, amount, screen: null);
        Arrange();
        cards.ForEach(card => card.Arrive(from: null, isBest: card == cards[best]));
    }

    RewardWidgetBig AddCard(int rank, string nameKey)
    {
        if (cards.Count == rewardWidgets.Count)
            cards.Add(Views.Make<PrizeCard>(table.Transform).Straddle(Anchor.Center));
        var card = cards[rewardWidgets.Count].Hidden(false);
        card.Prepare(rank, nameKey);
        if (rank >= bestRank)
            (best, bestRank) = (rewardWidgets.Count, rank);
        rewardWidgets.Add(rewardManager.GetRewardBigWidget(card.WidgetParent));
        return rewardWidgets[^1];
    }

    /// <summary>Arranges the cards in centred rows, and makes them smaller if there is too little room.</summary>
    void Arrange()
    {
        int count = rewardWidgets.Count;
        if (count == 0)
            return;
        var cell = new Vector2(PrizeCard.Width + Gap, PrizeCard.Height);
        int Rows(int columns) => (count + columns - 1) / columns;
        float Scale(int columns) => MathF.Min(1, MathF.Min(Room.X / (columns * cell.X - Gap), Room.Y / (Rows(columns) * cell.Y)));

        int columns = Enumerable.Range(1, count).MaxBy(Scale);
        table.Transform.LocalScale = new(Scale(columns));

        // The best card goes behind the others, or its light would cover them.
        cards[best].Transform.SiblingIndex = 0;
        foreach (var (row, inRow) in cards.Take(count).Chunk(columns).Index())
        foreach (var (column, card) in inRow.Index())
            card.Box.Position = cell * new Vector2(column - (inRow.Length - 1) / 2f, (Rows(columns) - 1) / 2f - row);
        Box.Rebuild();
    }

    IEnumerator<Wait> AnimateResources(AnimationAccelerator accelerator, Vector3? from, float pause, Action? then)
    {
        Wait Hurriedly(float seconds)
        {
            double end = Time.RealNow + seconds;
            return Wait.Until(() => Time.RealNow >= end || accelerator.IsSpeedingUpAnimations);
        }

        Arrange();
        for (int i = 0; i < rewardWidgets.Count; i++)
        {
            bool isLast = i == rewardWidgets.Count - 1;
            var arrival = cards[i].Arrive(from, isBest: i == best);
            accelerator.RegisterTween(arrival);
            if (accelerator.IsSpeedingUpAnimations)
            {
                arrival.Complete();
                continue;
            }
            audioManager.PlaySound(isLast ? "Reward" : "PrizeOut", isLast ? 1 : 1 + PitchStep * i);
            hapticsController.PlayAction(HapticsActions.UIAccrualOneReward);
            if (!isLast)
                yield return Hurriedly(pause);
        }
        yield return Hurriedly(LandingSeconds);
        burstEffectManager.AnimateResourcesToHud(rewardWidgets);
        reveal = null;
        then?.Invoke();
    }
}
