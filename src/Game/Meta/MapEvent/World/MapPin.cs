namespace Tumbrix.Meta.MapEvent.World;

public enum PinStateType
{
    /// <summary>The player can do something at the node.</summary>
    Usual = 0,

    /// <summary>The player's march is on its way to the node, or the player can't pay for the castle's upgrade.</summary>
    Unavailable = 1,
    Finished = 2,
    FinishedFail = 3,
}

/// <summary>The marker over a node that says what can be done there.</summary>
public sealed class MapPin
{
    const float Size = 1.7f;
    const float Height = 1.8f;

    readonly SceneObject marker;
    readonly Image body;
    readonly Image sign;
    readonly string usualSign;
    readonly Color usualColor;

    public MapPin(SceneObject node, float height, string sign, Color color)
    {
        usualSign = sign;
        usualColor = color;
        Object = node.Child("Pin", 0, height).Nearer(10);
        marker = Object.Group("Marker", MapLayers.Pins).Tappable(new(0, 1.1f), new(1.9f, 2.2f));
        body = marker.Picture("map/pin", y: 0.55f * Size, scale: Size);
        this.sign = marker.Picture(sign, y: 0.69f * Size);
        SetState(PinStateType.Usual);
    }

    public SceneObject Object { get; }
    internal Vector3 Top => Object.Transform.PointToWorld(new Vector3(0, Height, 0));
    public PinStateType State { get; private set; }

    /// <summary>The sign in the state <see cref="PinStateType.Unavailable"/>; null to keep the usual sign.</summary>
    public string? BusySign { get; init; } = "ui/stopwatch";
    public Color BusyColor { get; init; } = Grey;

    /// <summary>Whether the pin is hidden in its usual state, because the node's label already says the same.</summary>
    public bool IsLeftToLabel { get; init; }

    internal void SetState(PinStateType state)
    {
        State = state;
        marker.IsActive = !IsLeftToLabel || state != PinStateType.Usual;
        (var sprite, body.Color) = state switch
        {
            PinStateType.Usual => (usualSign, usualColor),
            PinStateType.Unavailable => (BusySign ?? usualSign, BusyColor),
            PinStateType.Finished => ("ui/check-green", Yellow),
            _ => ("ui/cross-red", Orange),
        };
        sign.Sprite = Sprite.Named(sprite);
        sign.Area = new(0.56f * Size);
    }
}
