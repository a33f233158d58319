namespace Tumbrix.Gameplay.Levels;

/// <summary>The fixed properties of a type of level. Those that designers may change are in <see cref="LevelParametersConfig"/>.</summary>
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

    /// <summary>The level's music. If null, the two tunes of ordinary levels take turns.</summary>
    public string? Music { get; private init; }

    /// <summary>Whether the banner that announces the level uses the animation for bosses.</summary>
    public bool HasGrandEntrance { get; private init; }

    /// <summary>Whether bridge defence adds a bridge to the level.</summary>
    public bool IsDefendedOnBridge { get; private init; }

    /// <summary>Whether the balls come in a formation: a snake or rows of blocks.</summary>
    public bool IsFormation { get; private init; }

    public int BallsPerTick { get; private init; } = 1;

    /// <summary>The shortest wait between the destruction of the last ball and the victory, in real seconds.</summary>
    public float SecondsAfterLastBall { get; private init; }

    /// <summary>The traits of a type of level. Without a type, the traits of an ordinary level.</summary>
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
