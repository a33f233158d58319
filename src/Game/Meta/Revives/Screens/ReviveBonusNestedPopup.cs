/*
 * Lists in words what the next revive brings, one line for each kind of drop. On opening, it takes
 * the rewards that follow the number of revives already made on this level, groups them by type
 * and lets Describe write the text. It also starts an inactivity timer under its own name, and the
 * shared timer event closes the bubble when that timer elapses.
 */
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Drops.Rules;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.PowerUps;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Meta.Revives.Screens;

/// <summary>Names the bonuses that come with the next revive. The bubble closes by itself if the player does nothing.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class ReviveBonusNestedPopup : NestedPopupBase
{
    const float IdleSeconds = 3;

    Label headerText = null!;
    Repeat<ReviveBonusLine> lines = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly LevelDropTypeCollection levelDropTypeCollection = null!;

    [Inject]
    readonly PerksUIDatabase perksUIDatabase = null!;

    [Inject]
    readonly EnumMappings enumMappings = null!;

    [Inject]
    readonly PowerUpManager powerUpManager = null!;

    [Inject]
    readonly InputInactivityManager inputInactivityManager = null!;

    protected override Element Content() =>
        Column(headerText = Strong(), lines = Repeat<ReviveBonusLine>().Gaps(8).Align(Anchor.Left)).Gaps(12);

    /// <summary>
    /// The highest possible revive count asks for the rewards at the far end of the progression.
    /// </summary>
    public override void Sample() => Show(remoteConfigsManager.ProgressiveReviveConfig.RewardsAfter(int.MaxValue));

    protected override void OnOpening()
    {
        base.OnOpening();
        Show(remoteConfigsManager.ProgressiveReviveConfig.RewardsAfter(levelManager.TotalRevivesCountOnCurrentLevel));
        // The class name is the key of this timer, and OnTimerElapsed must compare with the same
        // name.
        inputInactivityManager.StartTimer(nameof(ReviveBonusNestedPopup), IdleSeconds);
    }

    protected override void OnEnable() => inputInactivityManager.OnTimerElapsed += OnTimerElapsed;

    protected override void OnDisable() => inputInactivityManager.OnTimerElapsed -= OnTimerElapsed;

    void OnTimerElapsed(string feature)
    {
        // The event is shared by timers of different features, so one that belongs to another
        // feature must not close this bubble.
        if (feature == nameof(ReviveBonusNestedPopup))
            UI_Close();
    }

    void Show(IEnumerable<DropData> rewards)
    {
        bool isLava = levelManager.Model?.LevelEndReason == LevelEndReason.Lava;
        headerText.Say(isLava ? "SECOND_CHANCE_BONUS_LAVA_NESTED_HEADER" : "SECOND_CHANCE_BONUS_NESTED_HEADER");
        // Drops of one type become a single line, described by the first drop's value and the
        // number of drops. A type without info or without a description is left out. For example,
        // two freezes and one perk give two lines.
        var bonuses =
            from kind in rewards.GroupBy(reward => reward.LevelDropType)
            let info = levelDropTypeCollection.GetInfo(kind.Key)
            where info is not null
            let text = Describe(info, kind.First().Value, kind.Count())
            where text is not null
            select (info.SpriteName, Text: text);
        lines.Fill(bonuses, (line, bonus) => line.Show(bonus.SpriteName, bonus.Text));
    }

    /// <summary>Returns null for a bonus that is neither a timed power-up nor a perk.</summary>
    string? Describe(LevelDropTypeInfo info, float value, int count)
    {
        if (enumMappings.GetMapping(info.Type) is not { } mapping)
            return null;
        // Power-ups are tested first, so a type that has a controller is never looked up as a
        // perk. Its line is just the translated name, without value or count.
        if (powerUpManager.HasController(mapping.PowerUpType))
            return Localization.GetTranslation(info.TranslationKey);
        if (perksUIDatabase.GetPerkUISettings(mapping.PerkType) is not { } perk)
            return null;
        string text = Localization.Format(perk.LocalizationDescription, perk.GetAmount(value));
        // A single drop needs no total. With three drops and a first value of 10, the text
        // describes the amount for 10, followed by "x3" and the total for 10 * 3 = 30.
        return count == 1
            ? text
            : FormattableString.Invariant($"{text} x{count} ({Localization.Format("TOTAL_PERCENT", perk.GetAmount(value * count))})");
    }
}
