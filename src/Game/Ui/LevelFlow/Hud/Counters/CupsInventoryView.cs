/*
 * Supplies the cup counter's number format, and makes LeavesAfterTempShow true only while the game
 * state is Playing.
 */
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Ui.LevelFlow.Hud.Counters;

/// <summary>The league's cups. The number is shortened only from 100,000 on.</summary>
[Unused("no screen has one")]
sealed class CupsInventoryView() : CountableResourceInventoryView(InventoryType.Cup, InventoryHudType.None, "currency/cup")
{
    const int ShortenedFrom = 100_000;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    protected override bool LeavesAfterTempShow => gameStateManager.ActiveState == GameState.Playing;

    /// <summary>
    /// 99,999 is written with all its digits and no separators, while 100,000 already goes to
    /// ToLine.
    /// </summary>
    protected override string Format(SuperNumber amount) =>
        amount < ShortenedFrom ? FormattableString.Invariant($"{(long)amount}") : amount.ToLine();
}
