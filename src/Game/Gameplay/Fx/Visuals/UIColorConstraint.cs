namespace Tumbrix.Gameplay.Fx.Visuals;

/// <summary>Lets this object's renderer follow the colour of another renderer.</summary>
[Unused("no screen has one")]
sealed class UIColorConstraint : Component
{
    [Given]
    public Renderer Source = null!;
    public Color MultiplyColor = Color.White;

    protected override void OnLateUpdate() => Object.Get<Renderer>()?.Color = Source.Color * MultiplyColor;
}
