namespace Tumbrix.Gameplay.Modes.Snake.Looks;

/// <summary>One colouring of the snake, with its sprites.</summary>
sealed record SnakeBreed(string Name)
{
    /// <summary>Snake levels are about this far apart, so the breed usually changes from snake to snake.</summary>
    const int LevelsPerBreed = 20;

    static readonly SnakeBreed[] All = [new("grass"), new("coral"), new("night"), new("sand"), new("sea")];

    public Sprite Head => Part("head");
    public Sprite Lids => Part("lids");
    public Sprite Skin => Part("skin");
    public Sprite Patch => Part("patch");

    public static SnakeBreed At(int level) => All[level / LevelsPerBreed % All.Length];

    Sprite Part(string part) => Sprite.Named($"snake/{Name}-{part}");
}
