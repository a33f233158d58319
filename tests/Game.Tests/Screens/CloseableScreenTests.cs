/*
 * Opens a small screen three times and clicks its cross through the input queue, as a player
 * would. The screen counts its clicks and leaves the closing to its base class.
 */
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Ui.LevelFlow.Hud;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.Screens;

public sealed class CloseableScreenTests : EngineTest
{
    [OnLayer(ScreenLayer.Popups)]
    sealed class Notice : CloseableScreen
    {
        public Panel Sheet = null!;
        public int Clicks;

        protected override Element Sketch() => Stack(Sheet = Closeable(Panel("")));

        protected override void CloseButtonClicked()
        {
            Clicks++;
            base.CloseButtonClicked();
        }
    }

    [Fact]
    public void Its_cross_closes_it_once_at_every_opening_unless_switched_off()
    {
        var container = new DiContainer();
        var camera = new SceneObject("Camera").Add<Camera>();
        var ui = UiFrameworkBootstrapper.Initialize(UISettings.Of(typeof(Notice)), camera, new DiUIElementFactory(), autoPreload: false);
        var audio = new AudioManager();
        audio.TurnOffSounds();
        foreach (object service in new object[] { ui, new SignalHub(), audio, new HapticsController(), new InventoryHudController() })
            container.RegisterInstance(new(service));
        // Has to be attached before the first opening, so that the objects made for the screen
        // receive their services.
        Scene.Made += container.Inject;

        // The second round leaves the notice open, so the third also shows that a switched-off
        // cross can be switched on again.
        foreach (bool isInteractable in new[] { true, false, true })
        {
            var notice = ui.OpenSync<Notice>()!;
            notice.SetCloseButtonsInteractable(isInteractable);
            Step(30);
            var cross = notice.Sheet.Close.Box;
            InputQueue.Press(cross.ToScreen(cross.Rect.Center));
            InputQueue.Release(cross.ToScreen(cross.Rect.Center));
            Step(30);
            Assert.Equal(isInteractable, !notice.IsVisible);
        }
        // The count runs on over the openings. A click handler attached anew each time would push
        // it above 2.
        Assert.Equal(2, ui.GetScreen<Notice>()!.Clicks);
    }
}
