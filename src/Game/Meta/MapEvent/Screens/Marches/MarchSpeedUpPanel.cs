/*
 * Hangs over a march slot and offers to end its march for diamonds. Show places the bubble and
 * stores only the march's id; the march is looked up in the running map's state at each use, so
 * its end is noticed. OnUpdate hides the bubble on a touch outside it and otherwise keeps the
 * price current, and SpeedUp hides it when the purchase succeeds.
 */
using Tumbrix.Meta.MapEvent.Presenting;
using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Meta.MapEvent.Screens.Marches;

/// <summary>A bubble with a button that ends a march for diamonds. The price falls while the bubble is open.</summary>
sealed class MarchSpeedUpPanel : View
{
    const float Width = 400;
    const float TailLength = 30;

    Bubble bubble = null!;
    Button button = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly RunningMap runningMap = null!;

    [Inject]
    readonly MapPurchases mapPurchases = null!;

    (int Cost, bool IsEnough) shownPrice = (-1, false);

    /// <summary>
    /// Stays at -1 until the first Show. Hide doesn't clear it, so it may name a march whose bubble
    /// is gone.
    /// </summary>
    public int MarchId { get; private set; } = -1;

    /// <summary>
    /// Null both for an id that the state doesn't hold and for a march that is over.
    /// </summary>
    MarchData? March => runningMap.State.Marches.GetValueOrDefault(MarchId) is { IsOver: false } march ? march : null;

    protected override Element Sketch() =>
        bubble = Bubble(button = Push(Onward, "MAP_SPEED_UP").FullWidth().High(146).OnTap(SpeedUp)).Wide(Width).Solid();

    public void Show(int marchId, Element over)
    {
        var row = Box.Parent!;
        var slot = row.FromWorld(NestedPopupProperties.At(over).PositionAbove);
        var middle = row.Rect.Size.X / 2;
        var reach = (Screen.Size.X - Width) / 2;
        // Keeps the bubble's middle within reach of the row's middle. On a screen 1080 wide, reach
        // is (1080 - 400) / 2 = 340, so a slot 450 to the right puts the bubble at 340, and the
        // tail moves the remaining 110 to point at the slot.
        var x = Math.Clamp(slot.X, middle - reach, middle + reach);
        MarchId = marchId;
        bubble.Pointing(Anchor.Bottom, slot.X - x);
        Box.Pivot = Anchor.Bottom;
        Box.HangAt(Anchor.BottomLeft, new(x, slot.Y + TailLength));
        this.Arrive();
        Refresh();
    }

    public void Hide() => IsShown = false;

    public override void Sample() => button.Priced("currency/diamond", 24, isAffordable: true);

    protected override void OnUpdate()
    {
        if (Input.WentDown && !Box.Covers(Input.Position))
            Hide();
        else
            Refresh();
    }

    protected override void OnDisable() => Hide();

    void Refresh()
    {
        if (March is not { } march)
            return;
        var cost = runningMap.State.GetMarchSpeedUpCost(march);
        var price = (cost, inventoryManager.CanAfford(InventoryType.Diamond, cost));
        // Cost and affordability are compared together, so the button also changes when only the
        // player's diamonds do.
        if (price == shownPrice)
            return;
        shownPrice = price;
        button.Priced("currency/diamond", cost, shownPrice.IsEnough);
    }

    void SpeedUp()
    {
        if (March is not { } march)
            Log.Error(FormattableString.Invariant($"No active march with id: {MarchId}"));
        else if (mapPurchases.TrySpeedUp(march))
            Hide();
    }
}
