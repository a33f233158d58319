using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Leagues.Screens;

/// <summary>The league's table behind its tab.</summary>
[NotYet("It shows nothing.")]
[OnLayer(ScreenLayer.Panels, LoadOnDemand = true)]
public sealed class LeagueMenuTabPopup : GameScreen, IWarmedAtStart
{
    protected override Element Sketch() => Stack();
}
