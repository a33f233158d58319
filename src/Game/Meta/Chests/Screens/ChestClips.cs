/*
 * Builds the popup's animator in code: layer 0 moves and fades the chest, light, surroundings and
 * flash, and layer 1 handles the OK button. OpenChestPopupNew plays the states by name and binds a
 * handler to each event name, so the clips decide when the chest opens, the rewards appear and the
 * popup closes.
 */
using Tumbrix.Meta.Chests.Scenes;

namespace Tumbrix.Meta.Chests.Screens;

/// <summary>The clips of the chest popup. Their events drive the popup.</summary>
static class ChestClips
{
    public const string Intro = "NewChestIntro";
    public const string Opening = "NewChestOpening";
    public const string OnlyOkButton = "NewOnlyOkButton";
    public const string Leaving = "NewChestLeaving";
    public const string LeavingOk = "NewChestLeavingOk";
    public const string LeavingForNewChest = "NewChestLeavingForNewChest";

    public const string ReadyToOpenAnimEvent = nameof(ReadyToOpenAnimEvent);
    public const string ChestHasOpenedAnimEvent = nameof(ChestHasOpenedAnimEvent);
    public const string StartAnimationResources = nameof(StartAnimationResources);
    public const string ChestFlewAwayAnimEvent = nameof(ChestFlewAwayAnimEvent);

    /// <summary>Raised when the first chest is out of sight and the second is about to fall.</summary>
    public const string ChestSwappedAnimEvent = nameof(ChestSwappedAnimEvent);
    public const string ChestLandedAnimEvent = nameof(ChestLandedAnimEvent);

    // A closed chest stands in the middle; an open one makes room for its rewards.
    const float Middle = -60;
    const float Low = -330;
    /// <summary>
    /// Far below the middle. Its negative, 1600, is as far above, and the second chest falls from
    /// there.
    /// </summary>
    const float Gone = -1600;

    public static Animator AddTo(SceneObject popup, Element light, Element chest, Element surroundings, Element flash, Element okButton)
    {
        const float Burst = ChestModel.BurstTime;
        // Gives both leaving states a clip of their own. The event at 0.3 is what closes the popup
        // once the chest has gone.
        AnimationClip Leave() =>
            new AnimationClip()
                .MoveY(chest, (0, Low), (0.3f, Gone, Ease.InBack))
                .Fade(light, (0, 1), (0.2f, 0))
                .Fade(surroundings, (0, 1), (0.2f, 0))
                .Fade(flash, (0, 0))
                .Event(0.3f, ChestFlewAwayAnimEvent);

        var intro = new AnimationClip()
            .MoveY(chest, (0, Middle))
            .MoveY(light, (0, Middle))
            .Fade(light, (0.6f, 0), (1, 1))
            .Fade(surroundings, (0.6f, 0), (1, 1))
            .Fade(flash, (0, 0))
            .Event(1, ReadyToOpenAnimEvent);
        // The times hang on BurstTime, which ChestStage also uses for its burst sound and effects,
        // so the two stay in step. Rewards start 0.35 after the burst, just before the chest
        // settles at 0.4.
        var opening = new AnimationClip()
            .MoveY(chest, (Burst, Middle), (Burst + 0.4f, Low, Ease.OutBack))
            .MoveY(light, (Burst, Middle), (Burst + 0.4f, Low, Ease.OutBack))
            .Fade(light, (0, 1))
            .Fade(surroundings, (0, 1))
            .Fade(flash, (Burst - 0.04f, 0), (Burst, 0.55f), (Burst + 0.3f, 0, Ease.OutQuad))
            .Event(Burst, ChestHasOpenedAnimEvent)
            .Event(Burst + 0.35f, StartAnimationResources);
        // The chest drops out of sight by 0.3, jumps from -1600 to 1600 within 0.001 and falls to
        // the middle by 0.7. The swap at 0.3 is therefore unseen, and the new chest can be tapped
        // from 0.75.
        var swap = new AnimationClip()
            .MoveY(chest, (0, Low), (0.3f, Gone, Ease.InBack), (0.301f, -Gone, Ease.Linear), (0.7f, Middle, Ease.InQuad))
            .MoveY(light, (0.3f, Low), (0.7f, Middle, Ease.InOutSine))
            .Event(0.3f, ChestSwappedAnimEvent)
            .Event(0.7f, ChestLandedAnimEvent)
            .Event(0.75f, ReadyToOpenAnimEvent);

        var animator = popup.Add<Animator>(it => it.OnRealTime = true);
        animator.State("Rest").State(Intro, intro).State(Opening, opening).State(LeavingForNewChest, swap);
        animator.State(Leaving, Leave()).State(LeavingOk, Leave());

        // The button has a layer of its own, so that its clips don't cut the opening short.
        AnimationClip NoButton() => new AnimationClip().Show(okButton.Object, 0, until: 0);
        animator.Layer(1).State(Intro, NoButton()).State(LeavingForNewChest, NoButton());
        // Played at the burst, when Opening still has to fire StartAnimationResources 0.35 later.
        animator.Layer(1).State(OnlyOkButton, new AnimationClip().Show(okButton.Object, 0));
        return animator;
    }
}
