/*
 * Builds a strip of five avatar pictures that slide left next to the player's own avatar. Sketch
 * spaces them evenly, OnEnable gives them shuffled bot avatars, and OnUpdate moves them and sends
 * each one that passes the left edge back to the right with a new random avatar. Both edges lie
 * where a face is fully faded, so neither the jump nor the change of picture can be seen.
 */
namespace Tumbrix.Meta.Leagues.Screens;

/// <summary>The player's face beside an endlessly moving strip of other faces.</summary>
public sealed class CompetitorsRoulette : View
{
    const int Competitors = 5;
    const float LeftEdgeX = -250;
    const float RightEdgeX = 250;
    const float Speed = 17;

    // A face at this distance from the middle of the strip is invisible.
    const float GoneAt = 200;
    /// <summary>
    /// The alpha falls from 1 to 0 over this distance: a face at x = 150 is opaque, at 175 it is
    /// (200 - 175) / 50 = 0.5, and from 200 on it is 0.
    /// </summary>
    const float FadeLength = 50;

    /// <summary>
    /// 500 / 5 = 100, so the faces start at 250, 150, 50, -50 and -150.
    /// </summary>
    const float Spacing = (RightEdgeX - LeftEdgeX) / Competitors;

    LeaguePlayerProfileView userIcon = null!;
    Picture[] competitorIcons = [];

    [Inject]
    readonly LeagueProfileAttributesDatabase leagueProfileAttributesDatabase = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    protected override Element Sketch()
    {
        competitorIcons =
        [
            .. Enumerable.Range(0, Competitors).Select(i => Icon("avatar/0", 96).Straddle(Anchor.Center, RightEdgeX - i * Spacing)),
        ];
        return Row(
            userIcon = Insert<LeaguePlayerProfileView>(),
            Heading("VERSUS"),
            Surface("ui/well-dark").Sized(RightEdgeX - LeftEdgeX - 70, 124).With(Stack(competitorIcons).Cover(10).Clipped())
        );
    }

    protected override void OnEnable()
    {
        userIcon.SetAvatar(
            leagueProfileAttributesDatabase.PlayerAvatar(playerDataManager.Get<ChampionLeagueData>().PlayerProfile.AvatarIndex)
        );
        // Zip stops at the shorter list, so with fewer than five bot avatars the remaining
        // pictures keep the sprite they had.
        foreach (var (icon, avatar) in competitorIcons.Zip(leagueProfileAttributesDatabase.BotAvatars.OrderBy(_ => Rng.Look.Unit())))
            icon.Sprite = avatar;
    }

    protected override void OnUpdate()
    {
        foreach (var icon in competitorIcons)
        {
            // Comes to 17 * 5 = 85 units a second, whatever the frame rate.
            float x = icon.Box.Position.X - Speed * Competitors * Time.Delta;
            icon.Box.Position = new(x < LeftEdgeX ? RightEdgeX : x, 0);
            icon.Faded(Mathf.Clamp01((GoneAt - MathF.Abs(x)) / FadeLength));
            if (x < LeftEdgeX)
                icon.Sprite = leagueProfileAttributesDatabase.BotAvatars.ElementAtOrDefault(
                    Rng.Look.Range(0, leagueProfileAttributesDatabase.BotAvatars.Length)
                ) ?? "";
        }
    }
}
