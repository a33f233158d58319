namespace Tumbrix.Gameplay.Levels;

/// <summary>What follows from the way a kind of level is played. What designers may change is in <see cref="LevelParametersConfig"/>.</summary>
public sealed record LevelTraits
{
    static readonly LevelTraits Ordinary = new();

    static readonly LevelTraits Boss = new()
    {
        Music = "BossMusic",
        HasGrandEntrance = true,
        IsDefendedOnBridge = true,
    };

    static readonly LevelTraits Dragon = new() { Music = "DragonMusic", IsDefendedOnBridge = true };

    static readonly LevelTraits Snake = new()
    {
        Music = "SnakeMusic",
        HasGrandEntrance = true,
        IsFormation = true,
        BallsPerTick = 3,
        SecondsAfterLastBall = 1.5f,
    };

    static readonly LevelTraits Blocks = new()
    {
        Music = "BlocksMusic",
        IsFormation = true,
        BallsPerTick = 12,
        SecondsAfterLastBall = 0.5f,
    };

    /// <summary>Null where the two tunes of the ordinary levels take turns.</summary>
    public string? Music { get; private init; }

    /// <summary>The banner announces a creature.</summary>
    public bool HasGrandEntrance { get; private init; }

    /// <summary>It is played on the bridge, once that is an item.</summary>
    public bool IsDefendedOnBridge { get; private init; }

    /// <summary>The balls come as one body, with the prizes among them, and the mode itself shows how the level is lost.</summary>
    public bool IsFormation { get; private init; }

    public int BallsPerTick { get; private init; } = 1;

    /// <summary>Real seconds until the level is won.</summary>
    public float SecondsAfterLastBall { get; private init; }

    /// <summary>Without a level, those of an ordinary one.</summary>
    public static LevelTraits Of(LevelType? type) =>
        type switch
        {
            LevelType.BossEight or LevelType.BossFloat or LevelType.BossRoll => Boss,
            LevelType.Dragon => Dragon,
            LevelType.Snake => Snake,
            LevelType.FallingBlocks => Blocks,
            _ => Ordinary,
        };
}
