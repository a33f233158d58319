namespace Tumbrix.Engine.Maths;

/// <summary>Random numbers for the game's rules. App.Reset seeds them with 0, and the launcher seeds them at random.</summary>
public static class Rng
{
    static readonly RandomStream rules = new(0);

    /// <summary>Random numbers for looks and sounds. They are separate, so that a new effect doesn't change the rules' numbers.</summary>
    public static RandomStream Look { get; } = new(~0);

    public static void Seed(int seed)
    {
        rules.Seed(seed);
        Look.Seed(~seed);
    }

    /// <inheritdoc cref="RandomStream.Unit"/>
    public static float Unit() => rules.Unit();

    /// <inheritdoc cref="RandomStream.Range(float, float)"/>
    public static float Range(float from, float to) => rules.Range(from, to);

    /// <inheritdoc cref="RandomStream.Range(int, int)"/>
    public static int Range(int from, int below) => rules.Range(from, below);

    /// <inheritdoc cref="RandomStream.InCircle"/>
    public static Vector2 InCircle() => rules.InCircle();
}
