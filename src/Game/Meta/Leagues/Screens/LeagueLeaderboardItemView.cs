using Tumbrix.Meta.Leaderboards.Screens;

namespace Tumbrix.Meta.Leagues.Screens;

/// <summary>A row of a league: the first three have their medal's colour, the others the league's.</summary>
sealed class LeagueLeaderboardItemView : LeaderboardItemView
{
    public const int MedalPlaces = 3;

    static readonly Color[] MedalTints =
    [
        Color.Lerp(Yellow, White, 0.3f),
        Color.Lerp(Blue, White, 0.68f),
        Color.Lerp(Orange, White, 0.45f),
    ];

    protected override bool HasFlag => false;
    protected override string StarIcon => "currency/cup";

    protected override Element Sketch() => base.Sketch().InLeague(LeagueColorGroup.GroupType.LeaderboardRow);

    public override void Init(bool isPlayer)
    {
        base.Init(isPlayer);
        // The usual card is bluish, and would turn every warm tint grey.
        if (!isPlayer)
            Background.Sprite = "ui/card-white";
    }

    public override void SetPlace(int place)
    {
        base.SetPlace(place);
        if (!IsPlayer && Medal.IsShown)
            Background.Color = MedalTints[place];
    }

    public void SetLeagueIndex(int leagueIndex) => Background.Object.Get<LeagueColorHandlerBase>()!.Refresh(leagueIndex);
}
