using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;
using Tumbrix.Gameplay.Drops.Rules;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Formations;
using Tumbrix.Gameplay.Modes.Snake.Looks;
using Path = Tumbrix.Engine.Animation.Path;

namespace Tumbrix.Gameplay.Modes.Snake;

/// <summary>Turns the balls of a level into parts of its snake. A ball's next life undoes all of it.</summary>
sealed class SnakePartsFactory
{
    [Inject]
    readonly LevelManager levelManager = null!;

    List<BaseLevelDrop>[] rewards = [];

    SnakeBreed Breed => SnakeBreed.At(levelManager.Model!.LevelNo);

    /// <summary>Begins a level: what each of its parts carries, from the head on.</summary>
    public void SetRewards(List<BaseLevelDrop>[] drops) => rewards = drops;

    public SnakePart SetupSnakePart(Path path, ABallController ball, int generatedParts)
    {
        ball.Load(rewards, generatedParts);
        if (ball is SnakeBallController head)
            head.SnakeView.Wear(Breed);
        else
            SetupBody(ball);
        return new(ball, path);
    }

    void SetupBody(ABallController ball)
    {
        ball.MoveController.IsEnabled = false;
        ball.Model.IsImmortal = true;
        if (ball.View is not ASpriteBallView view)
            return;
        view.SetSortingOrder(0);
        view.RefreshDropView();
        if (view is BallView plain && ball.Model.BallType == BallType.Normal)
            plain.Disguise(Breed.Patch);
    }
}
