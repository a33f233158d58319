/*
 * Shows one league as a card with its cup, short name, a line of text and a bar behind the text.
 * Sketch builds the elements and keeps them in fields, and RefreshUI then fills them, so the same
 * row can be filled again for another league. RefreshUI has to run after Sketch, because it writes
 * to those fields.
 */
namespace Tumbrix.Meta.Leagues.Screens;

/// <summary>One row in the list of leagues. A league with more players has a longer bar. The player's own league is green.</summary>
sealed class LeagueRankItem : View
{
    /// <summary>Wide enough for the longest name.</summary>
    const float ShortestBar = 390;
    const float BarGrowth = 285;
    const float BarAlpha = 0.35f;

    Picture background = null!;
    Picture rankImage = null!;
    Picture rankProgress = null!;
    Label nameText = null!;
    Label rankText = null!;

    protected override Element Sketch() =>
        background = Card(
                rankImage = Icon("league/medal-1", 128),
                Stack(
                        rankProgress = Surface("league/bar-1").Faded(BarAlpha).High(112).Pin(Anchor.Left),
                        Column(nameText = Strong(), Row(Icon("league/players", 38), rankText = Small()).Gaps(6))
                            .Gaps(-2)
                            .Align(Anchor.Left)
                            .Pin(Anchor.Left, 24, 2)
                    )
                    .High(112)
                    .Grow()
            )
            .Gaps(8)
            .Pad(12, 6, 12, 12);

    public void RefreshUI(LeagueTierSkin skin, string text, float fillProgress, bool isPlayers)
    {
        background.Sprite = isPlayers ? "ui/card-green" : "ui/card";
        background.IsLight = !isPlayers;
        rankImage.Sprite = skin.Cup;
        // A fill below 0 or above 1 is clamped, so the bar is between 390 and 675 wide. The fill
        // of 0.4 in Sample gives 390 + 285 * 0.4 = 504.
        rankProgress.Wide(ShortestBar + BarGrowth * Mathf.Clamp01(fillProgress)).Sprite = skin.Bar;
        nameText.Text = skin.ShortName;
        rankText.Text = text;
    }

    public override void Sample() =>
        RefreshUI(
            new()
            {
                Id = "Gold",
                Cup = "league/medal-5",
                Bar = "league/bar-5",
            },
            "20.8K",
            0.4f,
            isPlayers: false
        );
}
