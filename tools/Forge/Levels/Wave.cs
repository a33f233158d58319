namespace Tumbrix.Forge.Levels;

/// <summary>One batch of balls in a level.</summary>
/// <param name="Sizes">
/// One digit for each ball: 0 to 3 for its size, 4 for a small dragon, 5 for a big dragon. A ball of size n counts as 2^n smallest balls.
/// </param>
/// <param name="Pause">Seconds between two balls.</param>
/// <param name="Crowd">No ball enters while the field holds balls worth this many smallest ones.</param>
/// <param name="After">The wave begins when the field has thinned to balls worth this many smallest ones.</param>
/// <param name="Toughness">The factor on the hit points of the wave's balls.</param>
sealed record Wave(string Id, string Sizes, float Pause, int Crowd, int After, float Toughness = 1)
{
    /// <summary>Balls that enter less than this many seconds apart would hide each other's numbers.</summary>
    const float ShortestPause = 0.25f;

    public bool FromLeft { get; init; }
    public bool FromRight { get; init; }

    /// <summary>The key of the text that announces the wave.</summary>
    public string? Alert { get; init; }

    /// <summary>True asks for a power-up ball, false forbids one; null leaves it to chance.</summary>
    public bool? Prize { get; init; }

    /// <summary>The balls that have a fixed cell in the grid.</summary>
    public (int Id, int X, int Y)[] Places { get; init; } = [];

    public int Capacity { get; init; } = Sizes.Sum(size => 1 << (size - '0'));

    public Wave Left => this with { Id = Id + "Left", FromLeft = true };
    public Wave Right => this with { Id = Id + "Right", FromRight = true };
    public Wave WithPrize => this with { Id = Id + "Prize", Prize = true };

    /// <summary>The same wave with one more small ball allowed on the field, which makes it harder but not longer.</summary>
    public Wave Early => Fuller(1) with { Id = Id + "Early" };

    /// <summary>Allows this many more balls on the field, counted in smallest balls.</summary>
    public Wave Fuller(int balls) => this with { Id = $"{Id}{balls}", Crowd = Crowd + balls, After = After + balls };

    public Wave Faster(float pace) =>
        this with
        {
            Id = FormattableString.Invariant($"{Id}x{pace}"),
            Pause = Math.Max(Math.Min(Pause, ShortestPause), Pause / pace),
        };

    public object ToPreset() =>
        new
        {
            PresetID = Id,
            SpawnDelay = Pause,
            BallValueMultiplier = Toughness,
            Capacity,
            Power = 1,
            MinBallInScreenToStartSpawn = After,
            MaxBallInScreen = Crowd,
            BallTypes = Sizes
                .CountBy(size => size - '0')
                .Select(kind => Entry(kind.Key, kind.Value, 0, 0))
                .Concat(Places.Select(place => Entry(place.Id, 1, place.X, place.Y))),
            ForceSpawnPowerUpBall = Prize == true,
            BlockToSpawnPowerUpBall = Prize == false,
            AlertWord = Alert,
            RightSpawn = FromRight,
            LeftSpawn = FromLeft,
        };

    static object Entry(int id, int count, int x, int y) =>
        new
        {
            BallId = id,
            BallCount = count,
            PositionX = x,
            PositionY = y,
        };
}
