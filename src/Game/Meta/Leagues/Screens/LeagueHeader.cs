/*
 * Shows a league's emblem and name from its skin. Refresh changes only the picture and the text;
 * the colours of the rays, name and glitter belong to the handlers attached in Sketch, which have
 * to be refreshed separately for the same league.
 */
using Tumbrix.Gameplay.Fx;

namespace Tumbrix.Meta.Leagues.Screens;

/// <summary>A league's emblem in its glow, over its name.</summary>
public sealed class LeagueHeader : View
{
    Picture iconImage = null!;
    Label nameText = null!;

    [Inject]
    readonly LeagueManager leagueManager = null!;

    protected override Element Sketch() =>
        Column(
                Stack(
                    Rays(460, White).InLeague(LeagueColorGroup.GroupType.Glow),
                    Stack().Straddle(Anchor.Center).Also(Glitter),
                    iconImage = Icon("league/medal-1").Sized(272, 250)
                ),
                nameText = Heading().InLeague(LeagueColorGroup.GroupType.Text)
            )
            .Gaps(0);

    internal void Refresh(int leagueIndex)
    {
        // An index without a skin leaves the previous league on show.
        if (leagueManager.LeagueTierSkinsAll.ElementAtOrDefault(leagueIndex) is not { } skin)
            return;
        iconImage.Sprite = skin.ButtonCup;
        nameText.Say(skin.NameKey);
    }

    public override void Sample() => Refresh(6);

    static void Glitter(Element holder)
    {
        // The colour handler looks for particles on its own object, so it must sit on the same
        // holder as the spray.
        holder.Object.Spray("league-glitter");
        holder.Object.Add<LeagueColorHandlerParticles>().Type = LeagueColorGroup.GroupType.Glow;
    }
}
