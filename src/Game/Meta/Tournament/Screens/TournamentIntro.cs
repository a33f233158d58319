using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Tournament.Screens;

/// <summary>Invites the player to the tournament.</summary>
[NotYet("It shows nothing.")]
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class TournamentIntro : GameScreen
{
    protected override Element Sketch() => Stack();
}
