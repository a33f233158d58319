namespace Tumbrix.Meta.MapEvent.World;

public enum PinStateType
{
    /// <summary>Something can be done here.</summary>
    Usual = 0,

    /// <summary>A march is on its way, or the price can't be paid.</summary>
    Unavailable = 1,
    Finished = 2,
    FinishedFail = 3,
}

/// <summary>The marker over a node that says what can be done there.</summary>
public sealed class MapPin
{
    const float Size = 1.7f;

    readonly Image body;
    readonly Image sign;
    readonly string usualSign;
    readonly Color usualColor;

    public MapPin(SceneObject node, float height, string sign, Color color, Action onTap)
    {
        usualSign = sign;
        usualColor = color;
        Object = node.Group("Pin", MapLayers.Pins, height).Tappable(new(0, 1.1f), new(1.9f, 2.2f), onTap);
        // Nearer than any building, so that a tap finds what the eye sees.
        Object.Transform.LocalPosition -= Vector3.UnitZ * 10;
        body = Object.Picture("map/pin", y: 0.55f * Size, scale: Size);
        this.sign = Object.Picture(sign, y: 0.69f * Size);
        SetState(PinStateType.Usual);
    }

    public SceneObject Object { get; }
    public PinStateType State { get; private set; }

    /// <summary>What a march that is on its way looks like; null to keep the usual sign.</summary>
    public string? BusySign { get; init; } = "ui/stopwatch";

    internal void SetState(PinStateType state)
    {
        State = state;
        (var sprite, body.Color) = state switch
        {
            PinStateType.Usual => (usualSign, usualColor),
            PinStateType.Unavailable => (BusySign ?? usualSign, Grey),
            PinStateType.Finished => ("ui/check-green", Yellow),
            _ => ("ui/cross-red", Orange),
        };
        sign.Sprite = Sprite.Named(sprite);
        sign.Area = new(0.56f * Size);
    }
}
