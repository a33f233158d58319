using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent.World;

/// <summary>A tower, a mine or the citadel in the centre, with a roof in its owner's colour.</summary>
public sealed class OutpostHoldingNodeView : NodeView
{
    const float Scale = 1.8f;
    const float PinHeight = 1.9f;

    /// <summary>How far the alarm moves aside while a mine shows its own pin or timer.</summary>
    const float AlarmAside = 1.7f;

    readonly SelfUpdatingTimer updatingTimer = new();
    MapHoldingInfoPanel infoPanel = null!;
    Image walls = null!;
    Image topper = null!;
    MapPin claimPin = null!;
    MapPin alarmPin = null!;
    TimerComponent timer = null!;
    bool isNeutral;
    Color ownerColor;

    public override NodeType NodeType => NodeType.Outpost;
    internal OutpostType OutpostType { get; private set; }
    internal Transform CaptureFxRoot { get; private set; } = null!;

    internal bool IsClaimPinVisible
    {
        get => claimPin.Object.IsActive;
        set => claimPin.Object.IsActive = value;
    }

    /// <summary>Hides the timer while a text bubble takes its place.</summary>
    internal bool IsTimerHeldBack
    {
        get;
        set
        {
            field = value;
            ShowTimer();
        }
    }

    internal bool IsTimerVisible
    {
        get;
        set
        {
            field = value;
            ShowTimer();
        }
    }

    /// <summary>Whether the player could take the outpost. Its label is then green.</summary>
    internal bool IsOpenToAttack
    {
        set => infoPanel.PlateColor = value ? Green : ownerColor;
    }

    /// <summary>Whether the outpost belongs to the player and an army is marching towards it.</summary>
    internal bool IsUnderAttack
    {
        set => alarmPin.Object.IsActive = value;
    }

    internal void SetOwnerData(MapOwner owner, OutpostType type)
    {
        var look = type switch
        {
            OutpostType.DiamondMine => "map/diamond-mine",
            OutpostType.MetalMine => "map/metal-mine",
            _ => PositionOnGrid == default ? "map/citadel" : "map/outpost",
        };
        OutpostType = type;
        isNeutral = owner.Player.IsNeutral;
        ownerColor = owner.Color;
        walls.Sprite = Sprite.Named(look);
        topper.Sprite = Sprite.Named(look + "-roof");
        topper.Color = owner.Color;
        infoPanel.Show(owner.Name, owner.Player.ArmyPower, owner.Color, owner.IsOnline);
    }

    internal void SetTimer(TimeSpan timeLeft)
    {
        updatingTimer.SetTimer(timeLeft);
        timer.BindTimer(updatingTimer);
    }

    public override void Zoom(MapZoom zoom)
    {
        base.Zoom(zoom);
        claimPin.Object.Transform.LocalScale = alarmPin.Object.Transform.LocalScale = new(zoom.LargeScale);
        alarmPin.Object.Transform.LocalPosition = alarmPin.Object.Transform.LocalPosition with
        {
            X = IsClaimPinVisible || IsTimerVisible ? AlarmAside * zoom.LargeScale : 0,
        };
        timer.Transform.LocalScale = infoPanel.Object.Transform.LocalScale = new(zoom.SmallScale);
        infoPanel.Object.IsActive = zoom.ShowsPowers;
        // Neutral outposts show their name only close up, because "Unoccupied" would otherwise appear all over the map.
        infoPanel.IsNameShown = zoom.ShowsNames && (!isNeutral || zoom.Factor < 0.8f);
    }

    protected override void OnCreate()
    {
        var body = AddBody(3, 3.6f);
        walls = body.Picture("map/outpost", y: 0.55f * Scale, scale: Scale);
        topper = body.Picture("map/outpost-roof", y: 0.55f * Scale, scale: Scale);
        CaptureFxRoot = Object.Child("Effects", 0, 1).Transform;
        CaptureFxRoot.LocalScale = new(2);
        infoPanel = new(Object, y: -0.5f);
        Pin = new(Object, PinHeight, "nav/battle", Green) { IsLeftToLabel = true };
        claimPin = new(Object, PinHeight, "ui/gift", Yellow);
        alarmPin = new(Object, PinHeight, "ui/alert", Red);
        timer = Object.Countdown(PinHeight + 0.9f);
    }

    protected override void OnDisable() => updatingTimer.StopSelfUpdate();

    void ShowTimer() => timer.Object.IsActive = IsTimerVisible && !IsTimerHeldBack;
}
