/*
 * Shows an icon with a count for each type of drop that the next revive brings. The public Show
 * reads the rewards for the current revive count, hides the view if the list is empty, and leaves
 * the header and icons to the private overload, which Sample also uses. A tap opens
 * ReviveBonusNestedPopup, which spells the same rewards out.
 */
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Drops.Rules;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Meta.Revives.Screens;

/// <summary>The power-ups and bonuses that the next revive brings. A tap explains them.</summary>
sealed class ReviveBonusView : View
{
    Label header = null!;
    Repeat<BonusIcon> icons = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly LevelDropTypeCollection levelDropTypeCollection = null!;

    /// <summary>
    /// The screen passed to Show. It is needed later, when a tap anchors the bubble to this view
    /// and that screen.
    /// </summary>
    UIScreenBase? owner;

    protected override Element Sketch() =>
        Tappable(Well(Row(header = Text(), icons = RepeatAcross<BonusIcon>().Gaps(24)), InfoMark().Pin(Anchor.Right, 12)).Pad(84, 10))
            .Wide(ReviveScreen.ButtonWidth)
            .OnTap(Explain);

    /// <summary>Shows the bonuses of the next revive, or hides the view if there are none.</summary>
    public void Show(UIScreenBase screen)
    {
        owner = screen;
        var rewards = remoteConfigsManager.ProgressiveReviveConfig.RewardsAfter(levelManager.TotalRevivesCountOnCurrentLevel);
        IsShown = rewards.Count > 0;
        Show(rewards.Select(reward => reward.LevelDropType));
    }

    public override void Sample() => Show([LevelDropType.Freeze, LevelDropType.GhostCannon, LevelDropType.Freeze]);

    void Show(IEnumerable<LevelDropType> rewards)
    {
        bool isLava = levelManager.Model?.LevelEndReason == LevelEndReason.Lava;
        header.Say(isLava ? "SECOND_CHANCE_BONUS_LAVA_HEADER" : "SECOND_CHANCE_BONUS_HEADER");
        // Equal types share one icon. The three drops in Sample give two icons, Freeze with 2 and
        // GhostCannon with 1. A type without info still gets the gift icon, whereas the bubble
        // omits it.
        icons.Fill(rewards.CountBy(type => type), (icon, group) =>
            icon.Show(levelDropTypeCollection.GetInfo(group.Key)?.SpriteName ?? "ui/gift", group.Value)
        );
    }

    void Explain() => uiManager.Open<ReviveBonusNestedPopup>(NestedPopupProperties.At(this, owner)).Forget();
}
