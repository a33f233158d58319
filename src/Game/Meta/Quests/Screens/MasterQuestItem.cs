/*
 * Draws the shared chest according to the master quest's state and reports taps through two
 * events, without claiming anything itself. Show sets the text, bar and buttons at once, while
 * PlayProgress only animates the bar and the chest and leaves the final values to its callback.
 * The visible claim button also serves as the memory of the last state shown, which decides what a
 * tap on the chest means.
 */
using Tumbrix.Meta.Chests;

namespace Tumbrix.Meta.Quests.Screens;

/// <summary>The chest for the day's quests, with a bar that grows with each claimed quest.</summary>
sealed class MasterQuestItem : View
{
    const float SlideSeconds = 0.4f;
    const float SmallestStep = 0.01f;

    ChestPicture chest = null!;
    Picture glow = null!;
    Button previewButton = null!;
    Label descriptionText = null!;
    Bar progressBar = null!;
    Button claimButton = null!;

    Tween chestTween;

    public event Action? PreviewTapped;
    public event Action? ClaimTapped;

    public Element Chest => chest;
    public Vector3 ChestPivot => chest.Box.WorldCenter;

    protected override Element Sketch() =>
        Card(
                "purple",
                Column(
                        descriptionText = Small().InPoints(40),
                        progressBar = Bar("green").High(56),
                        claimButton = Push(Onward, "CHEST_OPEN").Wide(420).OnTap(() => ClaimTapped?.Invoke())
                    )
                    .Gaps(14)
                    .Grow(),
                previewButton = Tappable(Stack(glow = Rays(380), chest = Chest(ChestType.DailyQuestChest.PictureName(), 220)))
                    .OnTap(OnChestTapped)
            )
            .Pad(32, 12, 24, 28)
            .AtLeast(height: 270);

    public void Show(QuestStateType state, int current, int max)
    {
        bool isClaimable = state == QuestStateType.Claimable;
        // Finishes a shake that is still running, so that the chest is not left away from its
        // resting place.
        chestTween.Kill(complete: true);
        descriptionText.Say(
            state switch
            {
                QuestStateType.Active => "COMPLETE_DAILY_QUESTS",
                QuestStateType.Claimable => "QUESTS_ALL_DONE",
                _ => "QUESTS_COME_BACK",
            },
            max
        );
        // Outside the active state the bar is full, whatever was counted: 1 of 4 stays 1 of 4
        // while active, but becomes 4 of 4 once claimed. A claimable chest hides the bar and shows
        // the claim button in its place.
        progressBar.Show(state == QuestStateType.Active ? current : max, max).IsShown = !isClaimable;
        progressBar.Flash = 0;
        claimButton.IsShown = isClaimable;
        glow.IsShown = isClaimable;
        previewButton.IsInteractable = state != QuestStateType.Claimed;
    }

    /// <summary>Slides the bar to the new progress while the chest shakes.</summary>
    /// <param name="onFinish">Not called if the step is too small to see.</param>
    public void PlayProgress(float newProgress, Action onFinish)
    {
        // With the bar at 0.25, a move to 0.5 plays, but a move to 0.255 differs by only 0.005 and
        // returns without a slide or a shake.
        if (MathF.Abs(newProgress - progressBar.Value) < SmallestStep)
            return;
        progressBar.Flash = 0.4f;
        progressBar.SlideTo(newProgress, SlideSeconds).OnComplete(onFinish);
        chestTween.Kill(complete: true);
        chestTween = chest.Transform.ShakePosition(new Vector3(10, 16, 0), SlideSeconds).OnRealTime();
    }

    public override void Sample() => TestProgressAnimation();

    void TestProgressAnimation()
    {
        Show(QuestStateType.Active, 1, 4);
        PlayProgress(0.5f, () => Show(QuestStateType.Active, 2, 4));
    }

    /// <summary>
    /// Does the same as the claim button while that is shown, and otherwise asks for a preview.
    /// After the claim neither happens, because Show turns off the chest's button.
    /// </summary>
    void OnChestTapped() => (claimButton.IsShown ? ClaimTapped : PreviewTapped)?.Invoke();
}
