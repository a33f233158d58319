/*
 * Holds both gauges and decides when the ultimate's gauge appears and when it starts afresh.
 * Changes of the game state and of the ultimate both lead to ShowUltimate, which checks the
 * level's parameters and the equipped items. The ability's gauge is created hidden and handed out
 * through Views; apart from Sample, nothing here shows it.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Items;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Transitions;

namespace Tumbrix.Ui.LevelFlow.Gauges;

/// <summary>
/// The two gauges in the lower corners of the screen. ChargeManager fills the ability's gauge. The ultimate's gauge updates itself.
/// </summary>
[OnLayer(ScreenLayer.Panels, order: 10)]
public sealed class ItemsChargePanelNew : GameScreen
{
    const float BelowTheScreen = 260;

    BaseChargeView ability = null!;
    BaseChargeView ultimate = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    /// <summary>
    /// Built at the first access and then kept, so it must not be read before Sketch has assigned
    /// both gauges.
    /// </summary>
    internal IReadOnlyDictionary<ChargeType, BaseChargeView> Views =>
        field ??= new[] { ability, ultimate }.ToDictionary(view => view.ChargeType);

    protected override Element Sketch()
    {
        Object.Add<UnblockingFade>(fade => fade.OnlyCloses = true);
        return Stack(
            ability = Insert<AbilityChargeViewNew>().Pin(Anchor.BottomLeft, Sizes.Edge, Sizes.Edge).Hidden(),
            ultimate = Insert<UltimateChargeViewNew>().Pin(Anchor.BottomRight, Sizes.Edge, Sizes.Edge).Hidden()
        );
    }

    public override void Sample()
    {
        ability.Hidden(false).Sample();
        ultimate.Hidden(false).Sample();
    }

    protected override void OnCreated()
    {
        SignalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged, this);
        SignalHub.Get<UltimateChangedSignal>().AddListener(OnUltimateChanged, this);
    }

    protected override void OnOpening() =>
        Transform.MoveLocalYTo(0, Motions.ArriveSeconds).From(-BelowTheScreen).Ease(Ease.OutCubic).OnRealTime();

    void OnGameStateChanged(GameState previous, GameState next)
    {
        // Only a change from StartPlay resets the gauge. A return from a pause shows it again with
        // the charge it had.
        if (next == GameState.Playing)
            ShowUltimate(isNew: previous == GameState.StartPlay);
    }

    void OnUltimateChanged()
    {
        // In other states the gauge stays as it is, and the change to Playing shows it later.
        if (gameStateManager.ActiveState is not (GameState.Playing or GameState.Paused or GameState.SecondChance))
            return;
        // Hiding the gauge ends its subscription to the charge of the previous ultimate.
        ultimate.Hide();
        ShowUltimate(isNew: true);
    }

    void ShowUltimate(bool isNew)
    {
        // Without a model or parameters the gauge is allowed. Otherwise one of the two flags is
        // enough.
        bool isAllowed = levelManager.Model?.Parameters is null or { UseAbilities: true } or { UseUltimates: true };
        ultimate.IsShown = isAllowed && itemsManager.HasEquippedItems(ItemType.Ultimate);
        if (!ultimate.IsShown || !isNew)
            return;
        // Reset must come first: it marks the gauge as initialized, and SetProgress does nothing
        // before that.
        ultimate.Reset();
        ultimate.SetProgress(0);
    }
}
