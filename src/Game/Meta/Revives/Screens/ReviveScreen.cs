using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Perks.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Meta.Wheel;
using Tumbrix.Meta.Wheel.Screens;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Revives.Screens;

/// <summary>What every offer of a revive has: it lies under the HUD, and keeps its diamond offers in step with the wallet.</summary>
public abstract class ReviveScreen : GameScreen
{
    public const float ButtonWidth = 680;

    [Inject]
    protected readonly SignalHub SignalHub = null!;

    [Inject]
    protected readonly RemoteConfigsManager RemoteConfigsManager = null!;

    [Inject]
    protected readonly LevelManager LevelManager = null!;

    [Inject]
    protected readonly ReviveDesk Desk = null!;

    [Inject]
    protected readonly ReviveLuckyWheelManager? LuckyWheelManager;

    readonly Subscriptions subscriptions = new();

    /// <summary>Every sketch puts it above the button that gives up.</summary>
    protected SkillsAtRiskBubblePanel SkillsAtRisk { get; set; } = null!;
    protected bool CanSpin => LuckyWheelManager?.IsLuckyWheelSpinAvailable() == true;

    protected internal override UITransition? Transition => base.Transition ?? Object.Add<PopTransition>();

    /// <summary>For sketches: a beating heart in its light.</summary>
    protected static Element Heart(float size) => Stack(Rays(size * 2).Tint(Red.WithAlpha(0.55f)), Icon("ui/heart", size).Beating());

    protected override void OnOpening()
    {
        SkillsAtRisk.Refresh();
        subscriptions.Add(SignalHub.Get<InventoryChangedSignal>(), OnInventoryChanged);
        LuckyWheelManager?.OnSpinned += RefreshWheel;
        subscriptions.OnClear(() => LuckyWheelManager?.OnSpinned -= RefreshWheel);
    }

    protected override void OnClosing() => subscriptions.Clear();

    protected override void OnDestroyed() => subscriptions.Clear();

    protected abstract void RefreshDiamonds();

    protected virtual void RefreshWheel() { }

    protected void OpenWheel() => UIManager.Open<ReviveLuckyWheelPopup>().Forget();

    void OnInventoryChanged(InventoryType type, SuperNumber before, SuperNumber after)
    {
        // Diamonds only fall here to pay for the revive, and the offer shouldn't change as it leaves.
        if (type == InventoryType.Diamond && after > before)
            RefreshDiamonds();
    }
}
