namespace Tumbrix.Desktop.Server;

/// <summary>
/// The cups of the made-up rivals in a player's league. The league's table opens after a level in which the player has passed a rival. To
/// keep that rare, the rivals ahead form small groups, and the player passes a whole group at once.
/// </summary>
/// <param name="entry">The cups with which the league begins.</param>
/// <param name="end">The number of cups at which a player moves up to the next league.</param>
sealed class LeagueGroup(LeagueSeat seat, int entry, int end)
{
    /// <summary>The cups of four usual levels. The player passes a group of rivals at each step.</summary>
    const int LeastCupsBetweenSteps = 12;
    const int UsualCupsBetweenSteps = 15;

    /// <summary>The cups of two won levels, with which the player passes the first rivals.</summary>
    const int CupsOfAQuickLook = 6;

    /// <summary>A won level can take the player this many cups beyond the start of the next league.</summary>
    const int MostSpareCups = 2;
    const int LeastSteps = 3;
    const int MostSteps = 24;

    /// <summary>The rivals ahead try to keep at least this lead. It must be more cups than one level brings.</summary>
    const int LeastLead = 4;
    const int MostLead = 7;

    /// <summary>The rivals behind the player rise up to a limit. Each cup that the player gains raises it by at most this much.</summary>
    const int MostReachPerCup = 2;
    const int FirstFollowers = 3;
    const int CupsBetweenNewcomers = 2;

    /// <summary>A rival whom the player has passed gains no cups until the player is this many cups ahead.</summary>
    const int Breather = 9;

    /// <summary>Rivals gain cups as time passes. After this many seconds, they have gained half of what time can give them.</summary>
    const float HalfTheWay = 5 * 86400;

    /// <summary>Multiples of this number have evenly spread fractional parts, so the rivals differ from each other.</summary>
    const float GoldenRatio = 0.618034f;

    static readonly int[] groupSizes = [1, 2, 2, 2, 3];

    readonly float way = seat.Seconds / (seat.Seconds + HalfTheWay);
    int reach;
    float firstZeal;

    /// <summary>The most cups that a rival can have.</summary>
    int LastCups => end - 1;

    /// <summary>Returns the seat and the cups of each rival. Seats that nobody has taken yet are left out.</summary>
    public IEnumerable<(int Seat, int Cups)> Standings(int seats)
    {
        var dice = new RandomStream(seat.Seed);
        List<int> steps = [.. Steps(dice)];
        reach = Reach(steps);
        firstZeal = dice.Unit();

        int taken = 0;
        int below = entry;
        foreach (int step in steps)
        {
            for (int waiting = groupSizes[dice.Range(0, groupSizes.Length)]; waiting > 0; waiting--, taken++)
                yield return (
                    taken,
                    step <= seat.Score ? Behind(taken, Math.Min(step, LastCups), step + Breather) : Ahead(taken, below, step)
                );
            below = step;
        }
        float distance = MathF.Max(CupsBetweenNewcomers, (end - entry) / (float)(seats - taken));
        for (int newcomer = 0; taken < seats; newcomer++, taken++)
        {
            float arrival = entry + distance * Math.Max(0, newcomer + 1 - FirstFollowers);
            if (arrival <= reach)
                yield return (taken, Behind(taken, entry, arrival));
        }
    }

    /// <summary>The number of cups up to which the rivals behind the player can rise.</summary>
    int Reach(List<int> steps)
    {
        // When the first league's table opens for the first time, it should show people behind the player too.
        int start = entry == 0 && seat.Score >= CupsOfAQuickLook ? CupsOfAQuickLook : entry;
        int last = start;
        int reached = start;
        foreach (int next in steps.Where(step => step > start && step < seat.Score).Append(seat.Score))
        {
            reached = Math.Min(last, reached + MostReachPerCup * (next - last));
            last = next;
        }
        return reached;
    }

    IEnumerable<int> Steps(RandomStream dice)
    {
        if (entry == 0)
            yield return CupsOfAQuickLook;
        int start = entry == 0 ? CupsOfAQuickLook : entry + MostSpareCups;
        int steps = Math.Clamp((end - start) / UsualCupsBetweenSteps, LeastSteps, MostSteps);
        int spare = end - start - steps * LeastCupsBetweenSteps;
        foreach (var (index, shift) in Enumerable.Range(1, steps - 1).Select(_ => dice.Range(0, spare + 1)).Order().Index())
            yield return start + (index + 1) * LeastCupsBetweenSteps + shift;
        // The player passes the top rivals at the moment of the promotion, so that the table opens only once.
        yield return end;
    }

    /// <summary>How eagerly a rival collects cups, from 0 to 1.</summary>
    float Zeal(int rival) => (firstZeal + rival * GoldenRatio) % 1;

    int Ahead(int rival, int below, int step)
    {
        float zeal = Zeal(rival);
        int cups = (int)float.Lerp(float.Lerp(below + 1, step, zeal), step, way);
        int chased = seat.Score + LeastLead + (int)((MostLead - LeastLead + 1) * zeal);
        return Math.Min(Math.Max(cups, chased), Math.Min(step, LastCups));
    }

    /// <param name="from">The rival's cups at the time when the player had <paramref name="since"/> cups.</param>
    int Behind(int rival, int from, float since)
    {
        float zeal = Zeal(rival);
        float most = Math.Max(0, reach - from);
        float won = MathF.Min(float.Lerp(0.3f, 1, zeal) * MathF.Max(0, seat.Score - since), float.Lerp(0.15f, 0.9f, zeal) * most);
        return from + (int)float.Lerp(won, float.Lerp(0.4f, 0.97f, zeal) * most, way);
    }
}
