/*
 * Samples the field: each Count adds one for every ball present, under the scale colour nearest to
 * the ball's own, so a ball that stays for many calls weighs more. Take hands over the totals and
 * starts again from zero.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Player.Days;

/// <summary>Counts how often the balls on the field have each colour of the scale.</summary>
sealed class Palette
{
    static readonly PrefabReferences looks = ContentData.Load<PrefabReferences>("Data/PrefabReferences");

    static readonly Color[] scale =
    [
        looks.BallColorStep1,
        looks.BallColorStep2,
        looks.BallColorStep3,
        looks.BallColorStep4,
        looks.BallColorStep5,
    ];

    long[] frames = new long[scale.Length];

    public void Count()
    {
        int redAfter = Get<LevelManager>().Model?.RedColorAfter ?? 0;
        foreach (var ball in Get<BallSpawnManager>().Balls)
            frames[NearestTo(looks.GetBallColor(ball.Model, redAfter))]++;
    }

    /// <summary>Returns what was counted since the last call.</summary>
    public long[] Take()
    {
        long[] taken = frames;
        // A new array is needed, because the old one now belongs to the caller and must not change
        // any more.
        frames = new long[scale.Length];
        return taken;
    }

    static T Get<T>() => ProjectContext.Container.Get<T>();

    /// <summary>
    /// Compares squared distances in red, green and blue, ignoring alpha. On a tie the lower step
    /// wins.
    /// </summary>
    static int NearestTo(Color color) =>
        scale.Index().MinBy(step => Square(step.Item.R - color.R) + Square(step.Item.G - color.G) + Square(step.Item.B - color.B)).Index;

    static float Square(float difference) => difference * difference;
}
