/*
 * Checks where bubbles are placed, when they close along with or because of other screens, and how
 * a popup base class handles claiming and its background. The constructor builds a UI that knows
 * just the screen classes nested below, and a container that injects objects as the scene makes
 * them. The tests open screens through ui, often with Nest, and call Step to let transitions run
 * before they look at parents and visibility.
 */
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Ui.LevelFlow.Hud;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Game.Tests.Popups;

/// <summary>Tests nested screens and the base classes of popups, with screens made for these tests.</summary>
public sealed class NestingTests : EngineTest
{
    readonly IUiManager ui;
    readonly Camera camera;
    readonly SignalHub signalHub = new();
    readonly NestedScreenTracker tracker = new();

    /// <summary>
    /// The order matters. The UI comes first because it is itself one of the registered services,
    /// the container must listen to Scene.Made before a test opens a screen that needs them, and
    /// the tracker is injected before Init.
    /// </summary>
    public NestingTests()
    {
        camera = new SceneObject("Camera").Add<Camera>();
        var settings = UISettings.Of(typeof(Page), typeof(Offer), typeof(Tip), typeof(OtherTip), typeof(MapTip));
        ui = UiFrameworkBootstrapper.Initialize(settings, camera, new DiUIElementFactory(), autoPreload: false);
        var container = new DiContainer();
        var audio = new AudioManager();
        audio.TurnOffSounds();
        foreach (object service in new object[] { ui, audio, signalHub, new HapticsController(), new InventoryHudController() })
            container.RegisterInstance(new(service));
        Scene.Made += container.Inject;
        container.Inject(tracker);
        tracker.Init();
    }

    /// <summary>
    /// At y 900 a bubble 600 high fits on both sides and the preference decides. At 1500 it does
    /// not fit above and at 400 it does not fit below, so the preference gives way. A height of
    /// 1200 fits on neither side, and the answer is null.
    /// </summary>
    [Theory]
    [InlineData(600, 900, VerticalOrientationPriority.PreferAbove, true)]
    [InlineData(600, 900, VerticalOrientationPriority.PreferBelow, false)]
    [InlineData(600, 1500, VerticalOrientationPriority.PreferAbove, false)]
    [InlineData(600, 400, VerticalOrientationPriority.PreferBelow, true)]
    [InlineData(1200, 900, VerticalOrientationPriority.PreferAbove, null)]
    public void A_bubble_takes_the_side_with_room(float height, float y, VerticalOrientationPriority priority, bool? isAbove) =>
        Assert.Equal(isAbove, new BubblePlacement(new(400, height), new(0, y), new(0, y)).IsAbove(priority));

    /// <summary>
    /// The bubble stays between x 20 and x 1060. With width 400 the centre is thus at least 20 +
    /// 200 = 220 and at most 1060 - 200 = 860. With width 1060 the limits cross (550 and 530), and
    /// the bubble is centred at 540.
    /// </summary>
    [Theory]
    [InlineData(400, 500, 500)]
    [InlineData(400, 1000, 860)]
    [InlineData(400, 30, 220)]
    [InlineData(1060, 30, 540)]
    public void A_bubble_keeps_off_the_edges(float width, float anchor, float centre) =>
        Assert.Equal(centre, new BubblePlacement(new(width, 100), default, default).CenterX(anchor));

    [Fact]
    public void The_arrow_points_at_the_anchor_of_each_opening()
    {
        // Both anchors are near a side edge, where the bubble may be shifted but its arrow must
        // stay at the anchor's x. The same screen type is opened twice, so a place left from the
        // first opening would show.
        foreach (var anchor in new Vector2[] { new(980, 1850), new(100, 300) })
        {
            var tip = ui.OpenSync<Tip>(new NestedPopupProperties(camera.ToWorld(anchor), camera.ToWorld(anchor), null))!;
            Step(30);
            var arrow = camera.ToScreen(tip.Object.Below<Bubble>()!.Tail.Box.WorldCenter);

            Assert.Equal(anchor.X, arrow.X, 1f);
            // y grows upwards. The high anchor has its bubble below, with the arrow at 1850 - 18 =
            // 1832; the low one has it above, at 300 + 18 = 318.
            Assert.Equal(anchor.Y + (anchor.Y > 1000 ? -18 : 18), arrow.Y, 1f);
            ui.Close<Tip>(skipTransition: true);
        }
    }

    [Fact]
    public void Bubbles_go_with_their_owner_in_whatever_order_they_have_closed()
    {
        var offer = ui.OpenSync<Offer>()!;
        var (first, second) = (Nest<Tip>(), Nest<OtherTip>());
        Assert.Equal((offer.Transform, offer.Transform), (first.Transform.Parent, second.Transform.Parent));

        // A bubble that closes by itself leaves the offer and returns to the offer's parent,
        // without touching the other bubble.
        first.UI_Close();
        Step(30);
        Assert.Equal((offer.Transform.Parent, true), (first.Transform.Parent, second.IsVisible));

        offer.UI_Close();
        Assert.False(second.IsVisible);
        Step(30);
        // The second bubble was closed by its owner, yet it must also be back under the layer and
        // at full scale, or its next opening would start from what the owner's closing left
        // behind.
        Assert.Equal((offer.Transform.Parent, Vector3.One), (second.Transform.Parent, second.Transform.LocalScale));
        Assert.False(ui.IsInputBlocked);
        Assert.False(ui.IsAnyPopupOpened);
    }

    [Fact]
    public void A_bubble_outlives_neither_an_owner_of_another_layer_nor_its_destruction()
    {
        // The page is destroyed when it closes, so the bubble has to be detached from it in time:
        // it ends up closed but alive, ready for use again.
        var tip = Nest<Tip>(ui.OpenSync<Page>());
        ui.Close<Page>();

        Assert.Equal((true, UIElementState.Closed, null), (tip.IsAlive(), tip.ElementState, ui.GetScreen<Page>()));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Only_a_popup_with_fresh_data_drives_bubbles_away(bool hasData)
    {
        var tip = Nest<Tip>(ui.OpenSync<Page>());
        ui.OpenSync<Offer>(hasData ? new ScreenWithBoolProperties(true) : null);
        Assert.Equal(!hasData, tip.IsVisible);

        // With data the bubble is already closed here, so the call must also cope with having
        // nothing to close.
        tracker.CloseAllNestedScreens();
        Assert.False(tip.IsVisible);
    }

    [Fact]
    public void A_bubble_on_the_map_closes_when_the_player_moves_on()
    {
        var page = ui.OpenSync<Page>()!;
        // Each action alone must close the bubble. The focus is not given back, so a case added
        // after it would run unfocused.
        Action[] movesOn =
        [
            () => signalHub.Get<OnNavBarTabChanged>().Dispatch(NavBarTabType.Map, NavBarTabType.Battle),
            () => App.SetFocused(false),
        ];
        foreach (var moveOn in movesOn)
        {
            var tip = ui.OpenSync<MapTip>(new MapNestedPopupProperties(Vector3.Zero, Vector3.Zero, page))!;
            Step(30);
            Assert.True(tip.IsVisible);
            moveOn();
            Step(30);
            Assert.False(tip.IsVisible);
        }
    }

    [Fact]
    public void Claiming_closes_a_popup_by_its_own_way_and_rewinds_its_background()
    {
        var offer = ui.OpenSync<Offer>()!;
        Step(60);
        // The background has to have drifted first, or the zero offset after the claim would prove
        // nothing.
        Assert.Equal(0.1f, offer.Offset.X, 0.01f);

        offer.Object.Below<Button>()!.Tap();

        // The tap takes effect at once, without a step. One closing means that the claim went
        // through the overridden Close, and only once.
        Assert.Equal((1, false, Vector2.Zero), (offer.Closings, offer.IsVisible, offer.Offset));
    }

    /// <summary>
    /// Opens a bubble at the origin. Without an owner it attaches itself to the popup that is open,
    /// as the test with two bubbles relies on.
    /// </summary>
    T Nest<T>(UIScreenBase? owner = null)
        where T : UIScreenBase => ui.OpenSync<T>(new NestedPopupProperties(Vector3.Zero, Vector3.Zero, owner))!;

    [OnLayer(ScreenLayer.Panels, DestroyOnClose = true)]
    sealed class Page : GameScreen
    {
        protected override Element Sketch() => Stack();
    }

    [OnLayer(ScreenLayer.Popups)]
    sealed class Offer : AbstractBackgroundScreenPopup
    {
        // An AbstractPopup must ignore ActiveHudPanels, also when it closes.
        public Offer()
        {
            RequiresInventoryAbove = true;
            ActiveHudPanels = InventoryHudType.Coin;
        }

        public int Closings { get; private set; }
        public Vector2 Offset => Background!.Image.TileOffset;

        protected override Element Sketch() => Stack(Background = Surface("ui/pattern").Cover(), ClaimButton = Push(Onward, "CLAIM"));

        public override void Close()
        {
            Closings++;
            base.Close();
        }
    }

    [OnLayer(ScreenLayer.Popups)]
    class Tip : NestedPopupBase
    {
        protected override Element Content() => Space(400);
    }

    /// <summary>
    /// The UI addresses screens by type, so a second type is needed to have two bubbles open side
    /// by side.
    /// </summary>
    [OnLayer(ScreenLayer.Popups)]
    sealed class OtherTip : Tip;

    [OnLayer(ScreenLayer.Popups)]
    sealed class MapTip : MapNestedPopupBase
    {
        protected override Element Content() => Space(400);
    }
}
