/*
 * Switches a side button between two stacked states, with the live picture of the free chest laid
 * over the ready one. OnOpening turns the chest's scene on and OnClosing turns it off; in between,
 * a coroutine calls Refresh each second, and a server time signal calls it too. A tap goes through
 * TryOpenChest to the chest popup, and the button removes itself when the game changes to Playing.
 */
using Tumbrix.Meta.Chests.Scenes;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.SideButtons;

namespace Tumbrix.Meta.Chests.Screens;

/// <summary>The side button of the free chest: the chest itself while it is ready, a countdown otherwise.</summary>
public sealed class ChestButtonPanel : UISideButton
{
    SideOfferButtonState activeState = null!;
    SideOfferButtonState inactiveState = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly FreeChestManager freeChestManager = null!;

    [Inject]
    readonly RenderSceneCreator renderSceneCreator = null!;

    [Inject]
    readonly UISideButtonsController uiSideButtonsController = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    protected override Element Sketch()
    {
        activeState = Insert<SideOfferButtonState>().Wearing("yellow", "chest/wood", "FREE");
        activeState.IconImage.IsShown = false;
        activeState.Face.With(RenderSceneImage.Of(RenderSceneCreator.FreeButtonSceneId, 212).Straddle(Anchor.Center, y: 10));
        return Stack(activeState, inactiveState = Insert<SideOfferButtonState>().Wearing("grey", "chest/wood", "FREE").Hidden());
    }

    public override void Sample() => OnOpening();

    protected override void OnCreated()
    {
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged, this);
        signalHub.Get<OnGetTimeFromServerSignal>().AddListener(Refresh, this);
    }

    protected override void OnOpening()
    {
        // View is null until the scene has loaded, and then this call is skipped. IsRendering is
        // remembered and applied after loading.
        renderSceneCreator.FreeButtonChestScene.View?.SetBackVfxEnabled(false);
        renderSceneCreator.FreeButtonChestScene.IsRendering = true;
    }

    protected override void OnOpened() => Start(RefreshEverySecond());

    protected override void OnClosing() => renderSceneCreator.FreeButtonChestScene.IsRendering = false;

    IEnumerator<Wait> RefreshEverySecond()
    {
        while (true)
        {
            Refresh();
            yield return Constants.WaitOneSecond;
        }
    }

    void Refresh()
    {
        freeChestManager.UpdateTimer();
        var state = freeChestManager.GetChestState();
        // With no state to show, both buttons stay as they were.
        if (state == FreeChestState.None)
            return;
        bool isReady = state == FreeChestState.ReadyToClaim;
        activeState.SetShown(isReady);
        inactiveState.SetShown(!isReady);
        if (isReady)
            activeState.SetOnClick(TryOpenChest);
        else
            inactiveState.BindTimer(freeChestManager.Timer);
    }

    bool TryOpenChest()
    {
        // The handler was bound by an earlier Refresh, up to a second ago, so the state is asked
        // for again before anything opens.
        if (freeChestManager.GetChestState() != FreeChestState.ReadyToClaim)
            return false;
        // Stays set until OpenChestPopupNew clears it in OnClosing.
        freeChestManager.GiftAnimationPlaying = true;
        uiManager.Open<OpenChestPopupNew>(new OpenChestPopupProperties(ChestType.DailyChest, Box.WorldCenter)).Forget();
        return true;
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        if (next == GameState.Playing)
            uiSideButtonsController.RemoveButton<ChestButtonPanel>();
    }
}
