namespace Tumbrix.Meta.Leagues;

/// <summary>The league's table behind its tab.</summary>
[NotYet("It shows nothing.")]
[OnLayer(ScreenLayer.Panels, LoadOnDemand = true)]
public sealed class LeagueMenuTabPopup : GameScreen
{
    protected override Element Sketch() => Stack();
}
