/*
 * Prepares a ball for the snake and wraps it in a SnakePart. The head is dressed in the level's
 * breed, while other balls give up their own movement and may get a matching patch.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Snake.Looks;
using Path = Tumbrix.Engine.Animation.Path;

namespace Tumbrix.Gameplay.Modes.Snake;

/// <summary>Turns the balls of a level into parts of its snake.</summary>
sealed class SnakePartsFactory
{
    [Inject]
    readonly LevelManager levelManager = null!;

    /// <summary>
    /// Level 45 gives index 2, the "night" breed.
    /// </summary>
    SnakeBreed Breed => SnakeBreed.At(levelManager.Model!.LevelNo);

    public SnakePart SetupSnakePart(Path path, ABallController ball)
    {
        if (ball is SnakeBallController head)
            head.SnakeView.Wear(Breed);
        else
            SetupBody(ball);
        return new(ball, path);
    }

    void SetupBody(ABallController ball)
    {
        ball.MoveController.IsEnabled = false;
        // SnakeMoveController lifts this once the part is visible.
        ball.Model.IsImmortal = true;
        if (ball.View is not ASpriteBallView view)
            return;
        view.SetSortingOrder(0);
        view.RefreshDropView();
        if (view is BallView plain && ball.Model.BallType == BallType.Normal)
            plain.Disguise(Breed.Patch);
    }
}
