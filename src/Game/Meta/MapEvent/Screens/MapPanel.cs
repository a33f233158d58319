/*
 * Lays out the screen over the map and passes simulation states on to its parts. Open shows one
 * node panel over a node and closes the rest, while Refresh feeds the opened node panels, the
 * march slots, the missions, the leaderboard and the off-screen indicators. The energy manager is
 * active from opening until the screen has closed, and the node panels are hidden on creation and
 * again after closing.
 */
using Tumbrix.Meta.MapEvent.Screens.Indicators;
using Tumbrix.Meta.MapEvent.Screens.Marches;
using Tumbrix.Meta.MapEvent.Screens.Missions;
using Tumbrix.Meta.MapEvent.Screens.OnNodes;
using Tumbrix.Meta.MapEvent.Screens.Standings;
using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Meta.MapEvent.World;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.MapEvent.Screens;

/// <summary>The screen over the open map: leaderboard and missions above, march slots below, and the panels that open over nodes.</summary>
[OnLayer(ScreenLayer.Panels, order: 45, LoadOnDemand = true)]
public sealed class MapPanel : GameScreen, IPreparedAtStart
{
    /// <summary>How much of the screen's height the counters and sub-panels cover at the top.</summary>
    internal const float CoveredAbove = 400;
    /// <summary>
    /// The march slots stand on top of the room for the tabs, which leaves them 450 - 222 = 228 of
    /// this height.
    /// </summary>
    internal const float CoveredBelow = 450;

    /// <summary>
    /// The room for the navigation bar. Between this height and <see cref="CoveredBelow"/>, only the march slots cover the map.
    /// </summary>
    internal const float CoveredByTabs = 222;

    MapOutpostVictory outpostVictory = null!;
    /// <summary>
    /// Get finds node panels in this array by type, so a new kind of panel has to be added to it in
    /// Sketch before Open can show it.
    /// </summary>
    WorldPanelBase[] panels = null!;

    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly MapEnergyManager mapEnergyManager = null!;

    internal MarchPanel MarchPanel { get; private set; } = null!;
    internal MapOffScreenNodePanel IndicatorPanel { get; private set; } = null!;
    internal MapMissionsSubPanel MapMissionsPanel { get; private set; } = null!;
    internal MapMiniLeaderboardSubPanel MapMiniLeaderboardPanel { get; private set; } = null!;

    /// <summary>
    /// With the event disabled in the remote config, the screen doesn't ask to be prepared at
    /// start.
    /// </summary>
    static bool IPreparedAtStart.IsPreparedAtStart => RemoteConfigs.GetItemOrDefault<MapEventConfig>().IsEnabled;

    protected override Element Sketch() =>
        Stack(
            Surface("ui/card-dark").Sized(Screen.Width + 80, 224).Pin(Anchor.Top, y: -50).Solid(),
            IndicatorPanel = Insert<MapOffScreenNodePanel>().Cover(),
            Row(
                    MapMiniLeaderboardPanel = Insert<MapMiniLeaderboardSubPanel>(),
                    MapMissionsPanel = Insert<MapMissionsSubPanel>(),
                    IconPush(Neutral, "ui/question").Named("Tutorial").OnTap(ShowTutorial)
                )
                .Gaps(10)
                .Pin(Anchor.Top, y: 190),
            outpostVictory = Insert<MapOutpostVictory>().Pin(Anchor.Top, y: 470).Hidden(),
            MarchPanel = Insert<MarchPanel>().Pin(Anchor.Bottom, y: CoveredByTabs),
            Stack(
                    panels = [
                        Insert<MapPlayerInfoPanel>().Free(),
                        Insert<MapMarchStartPanel>().Free(),
                        Insert<MapMarchDiamondsStartPanel>().Free(),
                        Insert<MapMarchMetalsStartPanel>().Free(),
                        Insert<MapResourcesMarchStartPanel>().Free(),
                        Insert<MapBattleStartPanel>().Free(),
                        Insert<MapGoldenChestMarchStartPanel>().Free(),
                    ]
                )
                .Cover()
        );

    /// <summary>
    /// Compares exact types, so a panel derived from T is not returned in its place. First throws
    /// if the array holds no T.
    /// </summary>
    internal T Get<T>()
        where T : WorldPanelBase => (T)panels.First(panel => panel.GetType() == typeof(T));

    /// <summary>Opens a panel over a node, and closes the other panels.</summary>
    internal T Open<T>(NodeView node, Action? onClosed = null)
        where T : WorldPanelBase
    {
        var panel = Get<T>();
        panel.Open(onClosed);
        panel.SetPivot(node.CanvasPivot, node.PositionWorld);
        CloseAll(exceptPanel: panel);
        return panel;
    }

    internal void CloseAll(WorldPanelBase? exceptPanel = null)
    {
        // Without an exception the comparison is with null, which no panel equals, so all of them
        // are closed.
        foreach (var panel in panels.Where(panel => panel != exceptPanel))
            panel.Close();
    }

    internal void Refresh(MapEventSimulationState state, MapEventView mapView)
    {
        // The filter runs as the loop advances, so a panel that an earlier refresh in this loop
        // has closed is skipped.
        foreach (var panel in panels.Where(panel => panel.IsOpened))
            panel.RefreshByState(state);
        RefreshSubPanels(state);
        // The march slots have just been filled, and their width is known only after a layout.
        MarchPanel.Box.Rebuild();
        IndicatorPanel.Refresh(state, mapView, MarchPanel.Box.Rect.Width);
    }

    internal void ShowOutpostVictory()
    {
        outpostVictory.Play();
        // Brings the leaderboard up to date along with the celebration, without waiting for the
        // next Refresh.
        MapMiniLeaderboardPanel.Refresh();
    }

    public override void Sample()
    {
        var map = diContainer.Make<SampleMap>();
        map.ShowWorld(this);
        RefreshSubPanels(map.State);
    }

    /// <summary>
    /// Sketch creates all the node panels together, so they are hidden here until Open brings one
    /// up over a node.
    /// </summary>
    protected override void OnCreated() => HideWorldPanels();

    protected override void OnOpening() => mapEnergyManager.Activate();

    protected override void OnClosed()
    {
        mapEnergyManager.Deactivate();
        // Without this, a panel left open now could still be there when the screen is opened
        // again.
        HideWorldPanels();
    }

    void HideWorldPanels() => Array.ForEach(panels, panel => panel.Hide());

    /// <summary>
    /// The march slots take the given state, while the missions panel reads the view controller's
    /// own state.
    /// </summary>
    void RefreshSubPanels(MapEventSimulationState state)
    {
        MarchPanel.Refresh(state);
        MapMissionsPanel.Refresh();
        MapMiniLeaderboardPanel.Refresh();
    }

    void ShowTutorial() => UIManager.Open<MapTutorialPopup>().Forget();
}
