/*
 * Decides when the bubble with the suggested level appears for the current item and when it goes
 * away. Four events try to open it: a pause without input, a return to the menu after a lost
 * level, the use of the last free upgrade and a switch to another item. They share TryOpen, which
 * checks MayShow at that moment, so a strong enough item or a hidden battle tab keeps it from
 * opening. A tap on the interface closes it.
 */
using Tumbrix.Meta.Items;

namespace Tumbrix.Meta.Upgrades.Screens;

/// <summary>If an item has fallen behind, this bubble names the power level that the item should have.</summary>
sealed class SuggestedLevelBubblePanel : View
{
    /// <summary>
    /// Counted in real seconds from openedAt, so that a tap right after the opening doesn't close
    /// the bubble unread.
    /// </summary>
    const float TapToCloseDelay = 0.5f;
    const float NewItemDelay = 1;

    Bubble bubble = null!;
    Label bubbleText = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly UnderpoweredUpgradesManager underpoweredUpgradesManager = null!;

    [Inject]
    readonly UpgradeManager upgradeManager = null!;

    [Inject]
    readonly GameUIStates gameUIStates = null!;

    double openedAt;
    float noInputDuration;

    public bool IsOpened { get; private set; }
    public AItem? Item { get; private set; }

    UnderpoweredUpgradesConfig Config => remoteConfigsManager.UnderpoweredUpgradesConfig;
    bool MayShow =>
        Config is { IsEnabled: true, ShowBubble: true } && gameUIStates.Menu.Battle.IsActiveWithParents() && Advice() is not null;

    protected override Element Sketch() =>
        Stack(bubble = Bubble(bubbleText = Text()).Wide(380).Pointing(Anchor.Bottom, along: -66).Hidden()).Pad(0, 0, 0, 20);

    public void SetItem(AItem? item)
    {
        // The first item and a repeated one are no switch, so they only redraw the text.
        var isAnother = Item is not null && item != Item;
        Item = item;
        Redraw();
        if (isAnother && MayShow)
            Tween.After(NewItemDelay, TryOpen).OnRealTime().TiedTo(Object);
    }

    public override void Sample()
    {
        Say(Rust, 140);
        bubble.IsShown = true;
    }

    protected override void OnCreate()
    {
        signalHub.Get<UIStateChanged>().AddListener(OnUIStateChanged, this);
        signalHub.Get<FreeUpgradedSignal>().AddListener(OnFreeUpgrade, this);
    }

    protected override void OnUpdate()
    {
        // The tap that closes the bubble also sets this back to 0, so the bubble can't reopen in
        // the same frame. The player must pause for the full BubbleNoInputSeconds again.
        noInputDuration = Input.WentDown || !MayShow ? 0 : noInputDuration + Time.Delta;
        if (!IsOpened && noInputDuration >= Config.BubbleNoInputSeconds)
            TryOpen();
        if (IsOpened && Input.WentDown && Input.IsOverInterface && Time.RealNow - openedAt >= TapToCloseDelay)
        {
            IsOpened = false;
            bubble.Leave();
        }
    }

    void OnUIStateChanged(UIState? previous, UIState next)
    {
        if (previous is GameplayUIState { Finish.IsWin: false } && next is MenuUIState)
            TryOpen();
    }

    void OnFreeUpgrade(UpgradeType type, int from, int to)
    {
        // The signal comes after the upgrade has been taken, so 0 means that this was the last
        // one.
        if (upgradeManager.GetFreeUpgradesLeft() < 1)
            TryOpen();
    }

    void TryOpen()
    {
        if (!MayShow)
            return;
        IsOpened = true;
        openedAt = Time.RealNow;
        Redraw();
        bubble.Arrive();
    }

    void Redraw()
    {
        if (Advice() is var (urgency, level))
            Say(urgency, level);
    }

    /// <summary>
    /// Levels are stored from 0 but shown from 1, so a suggested level of 140 reads as 141.
    /// </summary>
    void Say(Color urgency, int level) => bubbleText.Say("SUGGESTED_LEVEL_BUBBLE", urgency.ToHex(), level + 1);

    /// <summary>Returns null if there is no item or the item is strong enough.</summary>
    (Color Urgency, int Level)? Advice() =>
        Item is null
            ? null
            : underpoweredUpgradesManager.GetItemStatus(Item, out var level) switch
            {
                UnderpoweredItemStatus.Underpowered => (Rust, level),
                UnderpoweredItemStatus.Insufficient => (Red, level),
                _ => null,
            };
}
