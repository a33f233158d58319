/*
 * Builds the views of three kinds of mission node. Each OnCreate adds a tappable body and assigns
 * Pin, which the members of NodeView rely on. The cart and the camp need nothing more. The chest
 * also switches between coming and being there: ShowComing starts the countdown, Show sets the
 * visible parts, and OnUpdate animates them.
 */
using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent.World;

/// <summary>A cart of metal that a march brings home.</summary>
public sealed class ResourceMissionNodeView : NodeView
{
    public override NodeType NodeType => NodeType.Resource;

    protected override void OnCreate()
    {
        AddBody(2.2f, 2).Picture("map/cart", y: 0.6f, scale: 1.45f);
        Pin = new(Object, 1.1f, "currency/metal", Blue);
    }
}

/// <summary>A camp that is fought for in a level.</summary>
public sealed class BattleMissionNodeView : NodeView
{
    public override NodeType NodeType => NodeType.Battle;

    protected override void OnCreate()
    {
        AddBody(2.2f, 2).Picture("map/camp", y: 0.6f, scale: 1.45f);
        Pin = new(Object, 1.1f, "map/army", Orange);
    }
}

/// <summary>A golden chest. It is faint and has a countdown until marches can be sent there.</summary>
public sealed class GoldenChestMissionNodeView : NodeView
{
    const float LiteModeAlpha = 100f / 255;

    readonly SelfUpdatingTimer updatingTimer = new();
    Image activeFx = null!;
    Image body = null!;
    TimerComponent timer = null!;
    bool isShaking;

    public override NodeType NodeType => NodeType.GoldenChest;

    internal bool IsTimerVisible
    {
        set => timer.Object.IsActive = value;
    }

    internal void ShowComing(TimeSpan timeLeft)
    {
        Show(isThere: false, isFree: false);
        updatingTimer.SetTimer(timeLeft);
        timer.BindTimer(updatingTimer);
    }

    internal void Show(bool isThere, bool isFree)
    {
        // The pin and the timer are never both switched on by this method, so a chest shows either
        // what can be done or how long to wait.
        IsPinVisible = isShaking = isThere;
        IsTimerVisible = !isThere;
        activeFx.Object.IsActive = isFree;
        body.Alpha = isThere ? 1 : LiteModeAlpha;
    }

    public override void Zoom(MapZoom zoom)
    {
        Pin.Object.Transform.LocalScale = new(zoom.LargeScale);
        // Scaling to 0 hides the timer from afar without touching IsTimerVisible, which Show
        // controls.
        timer.Transform.LocalScale = new(zoom.ShowsPowers ? zoom.SmallScale : 0);
    }

    protected override void OnCreate()
    {
        var group = AddBody(2.6f, 2.4f);
        activeFx = group.Picture("fx/rays", y: 0.8f);
        activeFx.Area = new(5);
        activeFx.Color = Yellow;
        body = group.Picture("chest/gold", y: 0.8f);
        body.Area = new(2.6f);
        Pin = new(Object, 2, "ui/finish", Purple);
        timer = Object.Countdown(2.4f);
    }

    protected override void OnUpdate()
    {
        // The modulo keeps the float precise. An hour holds 200 full turns of the rays and a whole
        // number of shaking periods, so neither jumps when it wraps.
        var now = (float)(Time.RealNow % 3600);
        activeFx.Transform.LocalAngle = now * 20;
        // The chest shakes for the first half second of every two. That is exactly two full swings
        // of up to 6 degrees, so it starts and ends upright.
        body.Transform.LocalAngle = isShaking && now % 2 < 0.5f ? 6 * MathF.Sin(now * 8 * MathF.PI) : 0;
    }

    /// <summary>
    /// The timer updates itself, so it has to be stopped when the view is disabled.
    /// </summary>
    protected override void OnDisable() => updatingTimer.StopSelfUpdate();
}
