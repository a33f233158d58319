using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Gameplay.Perks.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Meta.Wheel;
using Tumbrix.Meta.Wheel.Screens;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Revives.Screens;

/// <summary>The base of the revive screens. It updates the offers that cost diamonds when the player's diamonds change.</summary>
abstract class ReviveScreen : GameScreen
{
    public const float ButtonWidth = 680;

    // Sizes in canvas units. The offer is shown between the HUD and the wreck.
    const float HudHeight = 270;
    const float WreckHeight = 520;
    const float ShadeEdge = 260;
    const float Overhang = 200;
    const float BridgeBarHeight = 52;

    [Inject]
    protected readonly RemoteConfigsManager RemoteConfigsManager = null!;

    [Inject]
    protected readonly LevelManager LevelManager = null!;

    [Inject]
    protected readonly ReviveDesk ReviveDesk = null!;

    [Inject]
    protected readonly ReviveLuckyWheelManager ReviveLuckyWheelManager = null!;

    [Inject]
    readonly DestroyableFloorController? destroyableFloorController;

    Element offer = null!;
    Element bridgeBar = null!;
    bool haveDiamondsFallen;

    protected SkillsAtRiskBubblePanel SkillsAtRisk { get; private set; } = null!;
    protected bool CanSpin => ReviveLuckyWheelManager.IsLuckyWheelSpinAvailable();

    protected internal override UITransition? Transition => base.Transition ?? Object.Add<PopTransition>(pop => pop.FollowsDeath = true);

    /// <summary>A beating heart with rays behind it.</summary>
    protected static Element Heart(float size) => Stack(Rays(size * 2, Red.WithAlpha(0.45f)), Icon("ui/heart", size).Beating());

    /// <summary>Lays out the screen, with the offer above the wreck and the button to give up below it.</summary>
    protected Element AroundWreck(Element offer, Element wayOut, Action? tapBeside = null) =>
        Stack(
            Shade(tapBeside).Tint(Color.Clear).Cover(-Overhang),
            Column(
                    Surface("").Tint(Dusk).Grow().FullWidth(),
                    Surface("ui/fade").Tint(Dusk).High(ShadeEdge).FullWidth().Also(it => it.Image.FlipY = true)
                )
                .Gaps(0)
                .Pad(0, 0, 0, Overhang + WreckHeight)
                .Cover(-Overhang),
            this.offer = offer.Pin(Anchor.Top, y: HudHeight),
            Column(SkillsAtRisk = Insert<SkillsAtRiskBubblePanel>(), bridgeBar = Space(BridgeBarHeight), wayOut)
                .Pin(Anchor.Bottom, y: Sizes.Gap / 2)
        );

    protected override void OnLateUpdate()
    {
        if (haveDiamondsFallen && IsVisible)
            RefreshDiamonds();
        haveDiamondsFallen = false;

        // An offer that is too high for the space between the HUD and the wreck is scaled down.
        float room = Screen.Height - HudHeight - WreckHeight;
        var scale = new Vector3(room / MathF.Max(offer.Box.Rect.Height, room));
        if (offer.Transform.LocalScale != scale)
            offer.Transform.LocalScale = scale;
    }

    protected override void OnOpening()
    {
        SkillsAtRisk.Refresh();
        bridgeBar.IsShown = destroyableFloorController?.IsBridgeLevel == true;
        WhileOpen.Add(SignalHub.Get<InventoryChangedSignal>(), OnInventoryChanged);
        ReviveLuckyWheelManager.OnSpinned += RefreshWheel;
        WhileOpen.OnClear(() => ReviveLuckyWheelManager.OnSpinned -= RefreshWheel);
    }

    protected abstract void RefreshDiamonds();

    protected virtual void RefreshWheel() { }

    protected void OpenWheel() => UIManager.Open<ReviveLuckyWheelPopup>().Forget();

    void OnInventoryChanged(InventoryType type, SuperNumber before, SuperNumber after)
    {
        if (type != InventoryType.Diamond)
            return;
        // If the diamonds have paid for the revive, the offer must not change while it closes. A lower balance is therefore shown
        // at the end of the frame, and only if the offer is still open.
        if (after > before)
            RefreshDiamonds();
        else
            haveDiamondsFallen = true;
    }
}
