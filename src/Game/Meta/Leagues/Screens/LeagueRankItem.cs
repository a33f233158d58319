namespace Tumbrix.Meta.Leagues.Screens;

/// <summary>One league on the ladder: its cup, and a bar that is the longer the more players it has.</summary>
sealed class LeagueRankItem : View
{
    const float ShortestBar = 250;
    const float BarGrowth = 450;

    Picture rankImage = null!;
    Picture rankProgress = null!;
    Label nameText = null!;
    Label rankText = null!;

    protected override Element Sketch() =>
        Card(
                rankImage = Icon("league/cup-1", 128),
                rankProgress = Surface("league/bar-1")
                    .With(
                        Column(nameText = Small().InPoints(36), Row(Icon("league/players", 38), rankText = Small()).Gaps(6))
                            .Gaps(-2)
                            .Align(Anchor.Left)
                    )
                    .Align(Anchor.Left)
                    .Pad(24, 8, 16, 12)
                    .High(112),
                Space()
            )
            .Gaps(8)
            .Pad(12, 6, 12, 12);

    public void RefreshUI(LeagueTierSkin skin, string text, float fillProgress)
    {
        rankImage.Sprite = skin.Cup;
        rankProgress.Wide(ShortestBar + BarGrowth * Mathf.Clamp01(fillProgress)).Sprite = skin.Bar;
        nameText.Text = skin.ShortName;
        rankText.Text = text;
    }

    public override void Sample() =>
        RefreshUI(
            new()
            {
                Id = "Gold",
                Cup = "league/cup-5",
                Bar = "league/bar-5",
            },
            "20.8K",
            0.4f
        );
}
