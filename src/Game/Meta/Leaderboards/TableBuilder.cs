/*
 * Refills a table from the saved leaderboard, then trims it or extends it with bots until the
 * player has the wanted number of rows above and below. Begin puts the target table and the kind
 * of tier into fields that all later steps read, so it has to run first, and an instance works on
 * one table at a time. BuildOrdinary and BuildTopTier write the result back to the saved data.
 */
namespace Tumbrix.Meta.Leaderboards;

/// <summary>Builds a leaderboard's table: drops the rows that no longer fit the player's place, and adds bots.</summary>
sealed class TableBuilder(LeaderboardController board, BotFactory bots)
{
    public const int Everybody = 999;
    const int GapTolerance = 5;
    const int RowsBelowAPromotion = 10;

    LeaderboardTable table = new();
    bool isTopTier;

    TierScale Scale => board.Scale;
    int Stars => board.CurrentStarsCount;
    int Cap => isTopTier ? int.MaxValue - 1 : Scale.Max;
    int RowsBelow => table.Members.Count - 1 - table.PlayerIndex;

    public void BuildOrdinary(LeaderboardTable into) => Build(into, topTier: false, placesLost: 0);

    public void BuildTopTier(LeaderboardTable into, int placesLost) => Build(into, topTier: true, placesLost);

    /// <summary>Builds the table of the tier that the player is leaving. The saved data doesn't change.</summary>
    public LeaderboardTable BuildPromoted()
    {
        Begin(new(), topTier: false);
        DropRowsOutOfBounds();
        SortAndFill(Everybody, RowsBelowAPromotion, placesLost: 0);
        return table;
    }

    void Build(LeaderboardTable into, bool topTier, int placesLost)
    {
        Begin(into, topTier);
        if (!board.PersistentMode)
        {
            LeapGap();
            DropRowsOutOfBounds();
        }
        SortAndFill(board.ParticipantsCountUpperPlayer, board.ParticipantsCountLowerPlayer, placesLost);
        board.Data.FillFromTable(table);
    }

    void Begin(LeaderboardTable into, bool topTier)
    {
        table = into;
        isTopTier = topTier;
        table.FillFromData(board.Data, board.PlayerProfile, Stars, board.Attributes);
    }

    void SortAndFill(int above, int below, int placesLost)
    {
        table.SortByStars();
        if (!board.AutoFillLocalBots)
            return;
        // FillAbove goes first because it settles TopPlace, from which FillBelow works out its
        // fewest stars.
        FillAbove(above, ReferencePlace(placesLost));
        FillBelow(below, ReferencePlace(0));
        // In persistent mode, newcomers are requested with the player's own stars wherever they
        // are inserted, so the order has to be restored.
        table.SortByStars();
    }

    /// <summary>Drops all other rows when the player's place is far away from them, to make room for new neighbours.</summary>
    void LeapGap()
    {
        // With a top place of 40 and 10 rows, places 36 to 54 count as near.
        int place = Scale.PlaceOf(Stars);
        bool isNear = place > table.TopPlace - GapTolerance && place < table.TopPlace + table.Members.Count + GapTolerance;
        if (isNear || Stars > Scale.Max)
            return;
        var player = table.PlayerMember;
        table.Rearrange(_ => [player]);
        table.TopPlace = place;
    }

    void DropRowsOutOfBounds()
    {
        // Rows may lie one star outside the range. On a scale from 0 to 100 with 5 members, 2 rows
        // from place 1 span 75 down to 25, so rows with 24 to 76 stars stay. The top tier measures
        // from the player's stars instead.
        int low = isTopTier ? Stars + Scale.StarsOver(-RowsBelow) : Scale.StarsAt(table.TopPlace + table.Members.Count);
        int high = isTopTier ? Stars + Scale.StarsOver(table.PlayerIndex) : Scale.StarsAt(table.TopPlace);
        int least = Math.Max(low - 1, Scale.Min);
        int most = Math.Min(high + 1, Cap);
        var player = table.PlayerMember;
        table.Rearrange(rows => rows.Where(row => row == player || (row.StarsCount >= least && row.StarsCount <= most)));
    }

    int ReferencePlace(int placesLost)
    {
        // The saved place counts only while the stars are the ones it was processed with. After a
        // change, the player's position among the rows decides.
        bool goesByRows = board.PersistentMode || Stars != board.Data.LastProcessedPlayerStars;
        return Math.Clamp((goesByRows ? table.PlayerPlace : board.Data.PlayerPlace) + placesLost, 0, Math.Max(0, Scale.Members));
    }

    void FillAbove(int wanted, int place)
    {
        // There can't be more rows above than places: 10 wanted at place 3 gives 3 rows, and if 1
        // is there already, 2 are missing.
        int rows = Math.Min(wanted, place);
        int missing = rows - table.PlayerIndex;
        if (missing < 0)
            table.Rearrange(members => members.Skip(-missing));
        if (missing > 0)
        {
            int low = Math.Min(Cap, table.Members[0].StarsCount + 1);
            int high = isTopTier ? Stars + Scale.StarsOver(wanted) : Scale.StarsAt(place - rows);
            var newcomers = Newcomers(missing, low, high);
            table.Rearrange(members => newcomers.Concat(members));
        }
        // Uses the player's index after the rows have changed, so that the first row's place fits
        // the new row count.
        table.TopPlace = place - table.PlayerIndex;
    }

    void FillBelow(int wanted, int place)
    {
        int rows = Math.Max(0, Math.Min(wanted, Scale.LastPlace - place));
        int missing = rows - RowsBelow;
        if (missing < 0)
            table.Members.RemoveRange(table.Members.Count + missing, -missing);
        if (missing <= 0)
            return;
        int low = isTopTier ? Stars + Scale.StarsOver(-rows) : Scale.StarsAt(table.TopPlace + table.Members.Count + missing);
        // The last row has the fewest stars because the table was sorted before filling.
        int high = Math.Min(table.Members[^1].StarsCount, Cap);
        table.Members.AddRange(Newcomers(missing, Math.Max(board.MinStarsPossible, low), high));
    }

    List<LeaderboardItem> Newcomers(int count, int low, int high)
    {
        var made = board.PersistentMode
            ? bots.GenerateBots(table, count, Stars, Stars)
            : bots.GenerateBots(table, count, low, Math.Max(low, high));
        return [.. made.OrderByDescending(bot => bot.StarsValue)];
    }
}
