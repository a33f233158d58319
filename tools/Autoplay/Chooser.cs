using Tumbrix.Gameplay.Boosters.Screens;
using Tumbrix.Gameplay.Perks.Screens;
using Tumbrix.Ui.LevelFlow.Intro;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Queueing;

namespace Tumbrix.Autoplay;

/// <summary>What a <see cref="Chooser"/> does with an offer.</summary>
public enum Habit
{
    Declines,

    /// <summary>Takes the rarest free card and the boosters that are free or in stock. Buys nothing and watches no videos.</summary>
    Takes,

    /// <summary>Leaves the answer to a script or a test.</summary>
    Waits,
}

/// <summary>Answers the screens of perks and boosters according to <see cref="Habit"/>.</summary>
public sealed class Chooser
{
    public Habit Habit { get; set; }

    /// <summary>Whether the tournament, the race and the map may invite the player in the menu.</summary>
    public bool IsInvited { get; set; }

    /// <summary>Whether the popup of a pack may open by itself when the pack's offer starts.</summary>
    public bool IsOffered { get; set; }

    /// <summary>Whether a choice of cards is open.</summary>
    public static bool IsAsked => Ui.IsVisible<PerksChooseWithExtraPopup>() || Ui.IsVisible<PerksChoosePreLevelPopup>();

    /// <summary>The cards of the choice that waits for an answer.</summary>
    internal static IReadOnlyList<PerkButton> Cards =>
        Opened<PerksChoosePreLevelPopup>() is { HasChosen: false } before ? before.Cards
        : Opened<PerksChooseWithExtraPopup>() is { HasChosen: false } after ? after.Cards
        : [];

    internal static PerkButton? RarestFreeCard =>
        Cards.Where(card => card is not PerkChooseButtonExtra).MaxBy(card => card.PerkData.Rarity);

    /// <summary>The boosters before a level, while they wait for an answer.</summary>
    internal static IntroBoosterPanel? Boosters =>
        Opened<LevelIntroWithBoostersPanel>()?.Object.Below<IntroBoosterPanel>() is { WaitForSkip: true } panel ? panel : null;

    static IUiManager Ui => ProjectContext.Container.Get<IUiManager>();

    /// <summary>Call this once after each start of the game.</summary>
    public Chooser Start()
    {
        App.Start(Watch());
        foreach (var popup in RemoteConfigs.GetItemOrDefault<PopupQueueConfig>().Popups)
            if (popup.Id is "TOURNAMENT_INTRO" or "PIGGY_RACE_LAUNCH")
                popup.ShowOnMenuEnter &= IsInvited;
            else if (popup.Id is "STARTERPACK_TIMED_OFFER" or "PREDEFINED_TIMED_OFFER")
                popup.ShowOnEventEmerge &= IsOffered;
            else if (popup.Id == "MAP_EVENT_LAUNCH")
                popup.ShowOnGameLaunch &= IsInvited;
        return this;
    }

    internal static bool CostsNothing(BoosterLevelStartButton booster) =>
        booster is { IsEquipped: false, Mode: AvailabilityMode.Resource or AvailabilityMode.FreeByFloor };

    static T? Opened<T>()
        where T : UIScreenBase => Ui.GetScreen<T>() is { ElementState: UIElementState.Opened } screen ? screen : null;

    IEnumerator<Wait> Watch()
    {
        yield return Wait.Until(() => ProjectContext.Container.Find<GameStateManager>()?.ActiveState > GameState.None);
        while (true)
        {
            if (Habit != Habit.Waits)
                Answer();
            yield return Wait.Frame;
        }
    }

    void Answer()
    {
        Opened<PerksUnlockedPopup>()?.UI_Close();
        Opened<PerksCapProgressionPopup>()?.UI_Close();
        Opened<PerksMaxProgressionPopup>()?.UI_Close();
        Opened<PerksLostPopup>()?.ClosePopup();
        if (Cards is [var card, ..])
            Pick(card.Object.Above<UIScreenBase>()!);
        if (Boosters is { } boosters)
            Pick(boosters);
    }

    void Pick(UIScreenBase choice)
    {
        if (Habit == Habit.Declines)
            choice.UI_Close();
        else
            RarestFreeCard?.Press();
    }

    void Pick(IntroBoosterPanel boosters)
    {
        foreach (var booster in boosters.Buttons)
        {
            if (Habit == Habit.Takes && CostsNothing(booster))
                booster.Button.Tap();
        }
        boosters.Skip();
    }
}
