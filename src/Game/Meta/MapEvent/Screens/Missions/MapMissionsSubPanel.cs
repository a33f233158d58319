/*
 * Shows the progress of the mission pack and the time until new missions, with a button to find a
 * mission or, when none is left, to refresh the pack. Refresh works all this out from the
 * simulation's state, while OnUpdate only switches between caption and timer. Each pin popped up
 * for a mission waits in pendingPins during its flight; Land then removes it and refreshes, so the
 * bar advances as the pin arrives.
 */
using Tumbrix.Meta.MapEvent.Presenting;
using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent.Screens.Missions;

/// <summary>Shows how many missions of the pack are done and when new ones come, with a button that finds the next mission.</summary>
sealed class MapMissionsSubPanel : View
{
    const float DelayFirstPinShow = 0.25f;
    const float PinSeconds = 0.5f;
    const float CaptionSeconds = 10;
    const float TimerSeconds = 2;

    Label missionsText = null!;
    Countdown newInTimer = null!;
    Bar progressBar = null!;
    Button searchButton = null!;
    MapMissionsRefreshButton refreshButton = null!;
    Element pinStart = null!;

    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly MapEventSimulationViewController mapEventSimulationViewController = null!;

    readonly SelfUpdatingTimer refreshTimer = new();
    /// <summary>
    /// Pins still in flight. Refresh adds their number to the available missions, and OnUpdate
    /// holds the caption while there are some.
    /// </summary>
    readonly List<Element> pendingPins = [];
    float captionAge;

    MapEventSimulationState State => mapEventSimulationViewController.SimulationState;
    /// <summary>
    /// Relies on the visibility that Refresh gives the search button, so within Refresh it may be
    /// read only after that assignment.
    /// </summary>
    bool HasMissions => searchButton.IsShown;

    protected override Element Sketch() =>
        Card(
                "dark",
                Column(missionsText = Small("MAP_MISSIONS"), newInTimer = Countdown(), progressBar = Bar("blue").High(44)).Gaps(4).Grow(),
                searchButton = IconPush(Onward, "ui/target").OnTap(Search),
                refreshButton = Insert<MapMissionsRefreshButton>(),
                pinStart = Stack().Straddle(Anchor.Bottom, y: -260)
            )
            .Pad(16, 12, 14, 16)
            .Gaps(8)
            .Sized(520, 180)
            .Solid();

    /// <summary>A mission whose pin is still flying counts as not done, unless no missions are left.</summary>
    public void Refresh()
    {
        // With 3 missions available, 1 pin flying and a pack of 10, 4 count as open and the bar
        // shows 6 done. With none available the pins are ignored, and the refresh button appears
        // at once.
        var available = State.AvailableMissionsCount is >= 1 and var count ? count + pendingPins.Count : 0;
        var total = State.MissionsPack.MissionsCount;
        progressBar.Show(Math.Max(0, total - available), total);
        progressBar.IsShown = searchButton.IsShown = available > 0;
        refreshButton.IsShown = !HasMissions;

        refreshTimer.SetTimer(MissionRefreshUtils.TimeToRefill(State, timeManager.DateTime));
        newInTimer.BindTimer(refreshTimer);
        ShowCaption();
    }

    public void AddPendingResourcesPin() => PopPin("map/cart");

    public void AddPendingBattlePin() => PopPin("map/camp");

    public void HighlightButton() => uiManager.PointAt(HasMissions ? searchButton : refreshButton, fromBelow: true);

    public override void Sample()
    {
        _ = diContainer.Make<SampleMap>().State;
        Refresh();
    }

    protected override void OnUpdate()
    {
        var wasTimersTurn = captionAge >= CaptionSeconds;
        // One cycle lasts 10 + 2 = 12 seconds, after which the remainder starts it again. Flying
        // pins hold it at 0, so the missions caption stays while any missions are left.
        captionAge = pendingPins.Count > 0 ? 0 : (captionAge + Time.Delta) % (CaptionSeconds + TimerSeconds);
        // Rewrites the caption only when the turn changes, at 10 seconds and at the wrap back to
        // 0.
        if (wasTimersTurn != captionAge >= CaptionSeconds)
            ShowCaption();
    }

    protected override void OnDisable()
    {
        captionAge = 0;
        refreshTimer.StopSelfUpdate();
        // Pins cut off in flight must leave the list too, or the next Refresh would go on counting
        // their missions as open.
        pendingPins.ForEach(pin => pin.Object.Destroy());
        pendingPins.Clear();
    }

    void ShowCaption()
    {
        // With no missions left the timer shows all the time, not just in its 2 seconds of the
        // cycle.
        newInTimer.IsShown = !HasMissions || captionAge >= CaptionSeconds;
        missionsText.Say(newInTimer.IsShown ? "MAP_NEW_MISSIONS_IN" : "MAP_MISSIONS");
    }

    void Search() => mapEventSimulationViewController.OnSearchMissionClicked();

    void PopPin(string sprite)
    {
        // Without a badge behind it, the icon would look like one more mission on the map.
        var pin = Stack(Icon("ui/round-blue", 190), Icon(sprite, 120), Icon("ui/check-green", 84).Straddle(Anchor.BottomRight, 28, 28))
            .Free();
        pinStart.With(pin);
        pin.Box.HangAt(Anchor.BottomLeft);
        pin.Transform.LocalScale = Vector3.Zero;
        pendingPins.Add(pin);
        audioManager.PlaySound("MapResourcesWin");
        // The pin waits 0.25 seconds, grows for 0.5, then flies to the bar for 0.5 while
        // shrinking, so it lands after 1.25 seconds. The target is converted to pinStart's
        // coordinates, because the pin hangs there.
        Tween
            .Sequence()
            .AppendInterval(DelayFirstPinShow)
            .Append(pin.Transform.ScaleTo(1, PinSeconds).Ease(Ease.OutBack))
            .Append(pin.Box.MoveTo(pinStart.Box.FromWorld(progressBar.Box.WorldCenter), PinSeconds))
            .Join(pin.Transform.ScaleTo(0, PinSeconds).Ease(Ease.InQuad))
            .OnRealTime()
            .TiedTo(pin.Object)
            .OnComplete(() => Land(pin));
        // The pin is already in the list, so its mission stays counted as open until it lands.
        Refresh();
    }

    void Land(Element pin)
    {
        // The pin leaves the list before Refresh runs, so that the bar counts its mission as done
        // and then bumps at the new value.
        pendingPins.Remove(pin);
        pin.Object.Destroy();
        Refresh();
        progressBar.Bump();
    }
}
