/*
 * Displays one quest tracker as a row and hands taps on its buttons to the callbacks given by the
 * owner. Show binds the tracker and the callbacks, then Refresh copies the tracker's values into
 * the view. The row does not listen to the tracker, so the owner must call Refresh after a change.
 * SetProgress and SetState do the drawing both for Refresh and for Sample, which needs no tracker.
 */
using Tumbrix.Meta.Rewards;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Quests.Screens;

/// <summary>One quest: its reward, its text, its progress, and the button to go to it or to claim it.</summary>
sealed class QuestItem : View
{
    const float ButtonWidth = 230;
    const float DoneAlpha = 0.6f;

    Picture card = null!;
    Picture rewardIcon = null!;
    Label rewardAmount = null!;
    Label description = null!;
    Bar progressBar = null!;
    Button goButton = null!;
    Button claimButton = null!;
    Element done = null!;

    [Inject]
    readonly InventoryTypeCollection inventoryTypeCollection = null!;

    Action<IQuestTracker>? onGo;
    Action<IQuestTracker>? onClaim;

    /// <summary>
    /// Null until the first call of Show. The popup compares this reference to find the row of a
    /// quest.
    /// </summary>
    public IQuestTracker? Quest { get; private set; }
    public Vector3 IconPosition => rewardIcon.Box.WorldCenter;

    protected override Element Sketch() =>
        card = Card(
                Column(rewardIcon = Icon("currency/coin", 72), rewardAmount = Small()).Gaps(0).Wide(120),
                Column(description = Small().InPoints(40).Align(Anchor.Left).FullWidth(), progressBar = Bar()).Gaps(8).Grow(),
                goButton = Push(Neutral, "GO").AtLeast(0, Sizes.Target).Wide(ButtonWidth).OnTap(() => onGo?.Invoke(Quest!)),
                claimButton = Push(Onward, "CLAIM").AtLeast(0, Sizes.Target).Wide(ButtonWidth).OnTap(() => onClaim?.Invoke(Quest!)),
                done = Stack(Icon("ui/check-green")).Wide(ButtonWidth)
            )
            .Gaps(18)
            .Pad(16, 14, 18, 20);

    public void Show(IQuestTracker quest, Action<IQuestTracker> go, Action<IQuestTracker> claim)
    {
        Quest = quest;
        this.Named($"Quest{quest.ObjectiveType}");
        onGo = go;
        onClaim = claim;
        Refresh();
    }

    public void Refresh()
    {
        if (Quest is not { } quest)
            return;
        var (type, amount) = quest.Reward;
        // A reward type without info or without a sprite of its own gets the gift picture.
        rewardIcon.Sprite = inventoryTypeCollection.GetInfo(type)?.RewardSprite ?? "ui/gift";
        rewardAmount.Text = RewardTexts.Amount(type, amount);
        description.Say(LocalizationKeys.QUEST_DESCRIPTIONS[quest.ObjectiveType], quest.MaxObjectiveValue.ToLine());
        // Once a quest is no longer active, its target stands in for the count, so a finished
        // quest of 300 reads 300/300.
        SetProgress(quest.State == QuestStateType.Active ? quest.CurrentObjectiveValue : quest.MaxObjectiveValue, quest.MaxObjectiveValue);
        SetState(quest.State);
    }

    public override void Sample()
    {
        rewardAmount.Text = "210";
        description.Say("QUEST_KILL_ENEMIES", 300);
        SetProgress(120, 300);
        SetState(QuestStateType.Active);
    }

    void SetProgress(SuperNumber current, SuperNumber max)
    {
        // A target of 0 shows a full bar instead of dividing by zero, which agrees with the
        // tracker, where 0 of 0 counts as done. For 120 of 300 the bar stands at 0.4.
        progressBar.Value = max > 0 ? (float)(current / max) : 1;
        progressBar.Caption.Text = $"{current.ToLine()}/{max.ToLine()}";
    }

    /// <summary>
    /// Active, claimable and claimed each show exactly one of the go button, the claim button and
    /// the check mark. An inactive quest shows none of them, and its bar is green.
    /// </summary>
    void SetState(QuestStateType state)
    {
        bool isClaimed = state == QuestStateType.Claimed;
        goButton.IsShown = state == QuestStateType.Active;
        claimButton.IsShown = state == QuestStateType.Claimable;
        done.IsShown = isClaimed;
        progressBar.Colour = state == QuestStateType.Active ? "yellow" : "green";
        card.Sprite = state == QuestStateType.Claimable ? "ui/card-yellow" : "ui/card";
        description.Faded(isClaimed ? DoneAlpha : 1);
        rewardIcon.Greyed(isClaimed);
    }
}
