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
                    Stack().Straddle(Anchor.Center).Also(it => Glitter(it.Object)),
                    iconImage = Icon("league/medal-1").Sized(272, 250)
                ),
                nameText = Heading().InLeague(LeagueColorGroup.GroupType.Text)
            )
            .Gaps(0);

    internal void Refresh(int leagueIndex)
    {
        if (leagueManager.LeagueTierSkinsAll.ElementAtOrDefault(leagueIndex) is not { } skin)
            return;
        iconImage.Sprite = skin.ButtonCup;
        nameText.Say(skin.NameKey);
    }

    public override void Sample() => Refresh(6);

    static void Glitter(SceneObject holder)
    {
        holder.Add<LeagueColorHandlerParticles>().Type = LeagueColorGroup.GroupType.Glow;
        var fx = holder.Add<Particles>();
        fx.Sprite = Sprite.Named("fx/spark");
        fx.Loops = true;
        fx.OnRealTime = true;
        fx.Rate = 5;
        fx.Emitter = Emitter.Ring(130);
        fx.Velocity = (10, 50);
        fx.Lifetime = 1.2f;
        fx.Size = (24, 52);
        fx.SizeOverLife = [0, 1, 0];
    }
}
