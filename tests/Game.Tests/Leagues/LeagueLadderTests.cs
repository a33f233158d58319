/*
 * Checks how LeagueLadder turns the member counts of the tiers into bar lengths, a share and a
 * label, and how LeaguesUtils reduces a player's name to short plain text.
 */
using Tumbrix.Meta.Leagues;

namespace Tumbrix.Game.Tests.Leagues;

public sealed class LeagueLadderTests
{
    [Fact]
    public void Bars_and_the_top_share_follow_the_counts()
    {
        // A bar is filled by the count's position between the smallest and the largest: 8 gives (8
        // - 2) / (12 - 2) = 0.6.
        var ladder = new LeagueLadder(4, [.. new[] { 12, 8, 5, 2 }.Select(count => new LeagueTierData { ShownMembersCount = count })]);

        Assert.Equal([1, 0.6f, 0.3f, 0], Enumerable.Range(0, 4).Select(ladder.Fill));
        // Of the 27 thousand members, 21 thousand are behind the player.
        Assert.Equal(22.22f, ladder.TopPercent(league: 2, playerIndex: 10, members: 50), tolerance: 0.01f);
        Assert.Equal("12K", ladder.Text(0));
    }

    /// <summary>
    /// Brackets left over from nested tags go too, as do line breaks and characters that reverse
    /// the text direction. Other scripts stay, and the length ends at 15.
    /// </summary>
    [Theory]
    [InlineData("<color=red>Ann</color>", "Ann")]
    [InlineData(" A\nn\u202En ", "Ann")]
    [InlineData("<<b>b>x", "bx")]
    [InlineData("さくらДима", "さくらДима")]
    [InlineData("0123456789abcdefgh", "0123456789abcde")]
    [InlineData(null, "")]
    public void A_name_is_plain_and_short(string? given, string shown) => Assert.Equal(shown, LeaguesUtils.PlainName(given));
}
