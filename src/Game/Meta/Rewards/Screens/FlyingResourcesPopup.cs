/*
 * Runs one tween sequence per icon and keeps each flight in a list until it lands, so flights may
 * overlap. ShowResource makes the item, records the flight and starts the sequence. Land, called
 * when the sequence completes, drops the flight, runs its callback and closes the popup once the
 * list is empty.
 */
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Queueing;

namespace Tumbrix.Meta.Rewards.Screens;

/// <summary>
/// Flies icons to the middle of the screen, where they rest for a moment, and then to their goal. The popup is open while any icon is
/// flying.
/// </summary>
[OnLayer(ScreenLayer.Overlay, order: 50, LoadOnDemand = true)]
public sealed class FlyingResourcesPopup : GameScreen, ISkipsPopupQueueFill
{
    const float DelayBetweenItems = 0.2f;
    const float AppearSeconds = 0.35f;
    const float RestSeconds = 0.3f;
    const float DisappearSeconds = 0.4f;
    const float LandingScale = 0.35f;

    Element container = null!;

    [Inject]
    readonly InventoryTypeCollection inventoryTypeCollection = null!;

    readonly List<Flight> pendingItems = [];

    protected override Element Sketch() => Stack(container = Stack().Cover());

    internal void ShowResource(Vector3 startPos, Vector3 endPos, InventoryType type, SuperNumber amount, Action? onComplete)
    {
        var flight = new Flight(MakeItem(type, amount), onComplete);
        pendingItems.Add(flight);
        Fly(flight.Item, OnScreen(startPos), OnScreen(endPos)).OnComplete(() => Land(flight));
    }

    public override void Sample() => MakeItem(InventoryType.Diamond, new(250, 0));

    protected override void OnDestroyed()
    {
        // Flights still in the list have not landed, so their callbacks run here, unless the app
        // has quit or the main canvas is gone.
        if (!App.HasQuit && UIManager.MainCanvas.IsAlive())
            pendingItems.ForEach(flight => Guard.Run(flight.OnComplete));
    }

    FlyingResourceItem MakeItem(InventoryType type, SuperNumber amount)
    {
        var item = Views.Make<FlyingResourceItem>(container.Transform).Straddle(Anchor.Center);
        item.SetIcon(inventoryTypeCollection.GetInfo(type)?.Sprite ?? "");
        item.SetAmount(amount);
        return item;
    }

    /// <summary>
    /// A flight takes 0.2 + 0.35 + 0.3 + 0.4 = 1.25 seconds. Each Join runs alongside the Append
    /// before it, so moving and scaling happen together.
    /// </summary>
    Sequence Fly(Element item, Vector2 from, Vector2 to)
    {
        var middle = Screen.Size / 2;
        item.Box.HangAt(Anchor.BottomLeft, from);
        item.Transform.LocalScale = Vector3.Zero;
        return Tween
            .Sequence()
            .AppendInterval(DelayBetweenItems)
            .Append(item.Box.MoveTo(middle, AppearSeconds))
            .Join(item.Transform.ScaleTo(1, AppearSeconds).Ease(Ease.OutBack))
            .AppendInterval(RestSeconds)
            .Append(item.Box.MoveTo(to, DisappearSeconds).Ease(Ease.InBack))
            .Join(item.Transform.ScaleTo(LandingScale, DisappearSeconds).Ease(Ease.InQuad))
            .TiedTo(Object);
    }

    /// <summary>
    /// A spot outside the screen is moved to its edge: on a screen 1080 wide, x = 1200 becomes
    /// 1080.
    /// </summary>
    Vector2 OnScreen(Vector3 world) => Vector2.Clamp(UIManager.UICamera.ToScreen(world), Vector2.Zero, Screen.Size);

    void Land(Flight flight)
    {
        // Removed before its callback runs, so that OnDestroyed can't run the same callback again.
        pendingItems.Remove(flight);
        flight.Item.Object.Destroy();
        Guard.Run(flight.OnComplete);
        // Checked after the callback, so a flight that the callback adds keeps the popup open.
        if (pendingItems.Count == 0)
            UI_Close();
    }

    sealed record Flight(FlyingResourceItem Item, Action? OnComplete);
}
