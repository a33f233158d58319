using Tumbrix.Meta.MapEvent.Presenting;
using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Meta.MapEvent.World;

namespace Tumbrix.Meta.MapEvent.Screens.Indicators;

/// <summary>An arrow at the screen's edge, with the sign of the node that it points to.</summary>
sealed class MapOffScreenNodeIndicator : View
{
    public const float Radius = 62;
    const float InProcessAlpha = 0.5f;
    const float GlassAlpha = 0.35f;
    const float FadeSeconds = 0.25f;

    /// <summary>The points that <see cref="LookBeneath"/> checks, in units of <see cref="Radius"/>.</summary>
    static readonly Vector2[] Spots = [Vector2.Zero, new(0.6f, 0), new(-0.6f, 0), new(0, 0.6f), new(0, -0.6f)];

    Element arrow = null!;
    Picture tip = null!;
    Picture back = null!;
    Picture sign = null!;
    Picture claimBadge = null!;
    Picture failBadge = null!;

    [Inject]
    readonly MapEventSimulationViewController mapEventSimulationViewController = null!;

    PinStateType shownState;
    float alpha = 1;
    bool isOverNode;

    public NodeView NodeView { get; private set; } = null!;
    public Vector2 Position { get; private set; }

    protected override Element Sketch() =>
        Tappable(
                Stack(
                    arrow = Stack(tip = Icon("map/pointer", 56).Straddle(Anchor.Top, y: 6)).Cover(),
                    back = Icon("ui/round-green", 100),
                    sign = Icon("nav/battle", 64),
                    claimBadge = Icon("ui/check-green", 50).Straddle(Anchor.TopRight, 12, 12),
                    failBadge = Icon("ui/cross-red", 50).Straddle(Anchor.TopRight, 12, 12)
                )
            )
            .Also(it => it.Box.LetsWorldThrough = true)
            .Sounding("MapCameraMove")
            .OnTap(() => mapEventSimulationViewController.Visit(NodeView));

    /// <param name="isClaim">Whether the arrow points to a mine whose yield is waiting.</param>
    public void Show(NodeView view, bool isClaim)
    {
        var (icon, colour, tint) = view switch
        {
            CastleHoldingNodeView => ("ui/home", "yellow", Yellow),
            OutpostHoldingNodeView { OutpostType: OutpostType.DiamondMine } when isClaim => ("currency/diamond", "yellow", Yellow),
            OutpostHoldingNodeView when isClaim => ("currency/metal", "yellow", Yellow),
            OutpostHoldingNodeView => ("nav/battle", "green", Green),
            ResourceMissionNodeView => ("currency/metal", "blue", Blue),
            BattleMissionNodeView => ("map/army", "orange", Orange),
            _ => ("chest/gold", "purple", Purple),
        };
        NodeView = view;
        sign.Sprite = icon;
        back.Sprite = $"ui/round-{colour}";
        tip.Color = tint;
        claimBadge.Sprite = view is CastleHoldingNodeView ? "ui/upgrade" : "ui/check-green";
    }

    /// <summary>Shows the badge that fits the state. On the castle's arrow, the badge says that the castle can be upgraded.</summary>
    public void SetState(PinStateType state)
    {
        shownState = state;
        var isCastle = NodeView is CastleHoldingNodeView;
        claimBadge.IsShown = state == (isCastle ? PinStateType.Usual : PinStateType.Finished);
        failBadge.IsShown = state == PinStateType.FinishedFail;
        this.Faded(alpha * (state == PinStateType.Unavailable && !isCastle ? InProcessAlpha : 1));
    }

    public bool LooksLike(MapOffScreenNodeIndicator other) =>
        sign.Sprite == other.sign.Sprite && tip.Color == other.tip.Color && shownState == other.shownState;

    /// <param name="angle">Counter-clockwise from straight up.</param>
    public void Place(Vector2 position, float angle)
    {
        Position = position;
        Box.HangAt(Anchor.BottomLeft, position);
        arrow.Tilted(angle);
    }

    /// <summary>Makes the arrow transparent if it covers something on the map that can be tapped.</summary>
    public void LookBeneath() => isOverNode = Array.Exists(Spots, spot => PickArea.SeenAt(Position + spot * Radius) is not null);

    public override void Sample() => SetState(PinStateType.Finished);

    /// <summary>A hidden arrow comes back transparent, and stays so until <see cref="LookBeneath"/> finds nothing under it.</summary>
    protected override void OnDisable() => (alpha, isOverNode) = (GlassAlpha, true);

    protected override void OnUpdate() => alpha = Mathf.MoveTowards(alpha, isOverNode ? GlassAlpha : 1, Time.RealDelta / FadeSeconds);
}
