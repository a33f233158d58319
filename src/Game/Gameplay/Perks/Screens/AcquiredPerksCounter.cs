namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>
/// Shows how many perks the player holds, and how many are allowed. The bought cannon and extra missiles count in both numbers.
/// </summary>
sealed class AcquiredPerksCounter : View
{
    Label acquiredPerksText = null!;

    [Inject]
    readonly PerksManager perksManager = null!;

    protected override Element Sketch() => Pill(acquiredPerksText = Text().Outlined());

    public override void Sample() => Show(held: 3, cap: 4);

    public void Refresh()
    {
        int bought = perksManager.GetBoughtPerks().Length;
        IsShown = perksManager.PerksCap is not null;
        if (perksManager.PerksCap is { } cap)
            Show(cap.Held + bought, cap.Cap + bought);
    }

    void Show(int held, int cap) => acquiredPerksText.Say("PERKS_ACQUIRED", held, cap);
}
