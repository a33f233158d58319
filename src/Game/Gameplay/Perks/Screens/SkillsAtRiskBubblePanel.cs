/*
 * Shows a warning bubble whose text and visibility both follow from one count. Refresh takes the
 * count from the perks manager and passes it to SetCount, which hides the bubble at 0.
 */
namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>Tells a player who is offered a revive how many perks are at risk.</summary>
public sealed class SkillsAtRiskBubblePanel : View
{
    Label bubbleText = null!;

    [Inject]
    readonly PerksManager perksManager = null!;

    protected override Element Sketch() => Bubble(Row(Icon("ui/warning", 72), bubbleText = Text())).Wide(680);

    internal void SetCount(int count)
    {
        SetShown(count > 0);
        bubbleText.Say(count == 1 ? "SKILL_AT_RISK_BUBBLE_SECOND_CHANCE" : "SKILL_AT_RISK_BUBBLE_MANY_SECOND_CHANCE", count);
    }

    internal void SetShown(bool isShown) => IsShown = isShown;

    /// <summary>
    /// Counts as 0 when the player cannot keep perks after a game over, which hides the bubble.
    /// </summary>
    public void Refresh() => SetCount(perksManager.CanKeepPerksOnGameOver ? perksManager.PerksBeforeDeathCount : 0);

    public override void Sample() => SetCount(3);
}
