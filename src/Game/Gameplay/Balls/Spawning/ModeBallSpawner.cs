/*
 * Creates the balls of the snake and falling blocks modes, out of sight at first. Both
 * SpawnSnakePart and SpawnBlock ask SpawnCarrier whether the drop plan has something for the next
 * ball, and fall back to SpawnPlain if it returns null. The plan is indexed by the level's count
 * of announced balls, so each part must be announced before the next is spawned. A block is then
 * handed to the row manager, which gives it a cell.
 */
using Tumbrix.Gameplay.Balls.Looks;
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Drops.Rules;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Blocks;
using Tumbrix.Gameplay.Modes.Blocks.Rows;
using Tumbrix.Gameplay.Modes.Snake;
using Tumbrix.Gameplay.PowerUps;
using Tumbrix.Ui.LevelFlow.Tutorials;

namespace Tumbrix.Gameplay.Balls.Spawning;

/// <summary>Spawns the parts of a snake and the falling blocks.</summary>
sealed class ModeBallSpawner(LiveBalls live)
{
    const int LabelOnWhite = 1;
    /// <summary>
    /// Start position of the parts, high above the field.
    /// </summary>
    static readonly Vector3 OutOfSight = new(0, 30, 0);

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly SnakeManager? snakeManager;

    [Inject]
    readonly FallingBlocksManager? fallingBlocksManager;

    [Inject]
    readonly BlockRowManager? blockRowManager;

    [Inject]
    readonly ArrowTutorialManager? arrowTutorialManager;

    public ABallController? SpawnSnakeHead(int value)
    {
        if (snakeManager == null)
            return null;
        var model = BallModelFactory.CreateNormalBall(BallType.Snake, 0, BallState.Normal, 0, value);
        // Set before Add and Announce, so that listeners never see a head that can be destroyed.
        model.IsImmortal = true;
        var head = live.Add(model, OutOfSight);
        if (head != null)
            live.Announce(head);
        return head;
    }

    public void SpawnSnakePart(int value)
    {
        // The first part on an empty field becomes the head, so the field must be clear before a
        // snake is built.
        var part =
            live.Balls.Count == 0
                ? SpawnSnakeHead(value)
                : SpawnCarrier(snakeManager?.Drops, 0, value) ?? SpawnPlain(BallType.Normal, 0, value);
        // Undoes any rotation that the ball still has. The same is done for blocks.
        part?.Transform.LocalAngle = 0;
    }

    public void SpawnBlock(int id, int value, Cell cell)
    {
        // A carrier has the first block's id as its level, whatever id was asked for. Only a plain
        // block uses the id, which selects its template.
        if (
            (SpawnCarrier(fallingBlocksManager?.Drops, BallPoolManager.FirstBlockId, value) ?? SpawnPlain(BallType.Block, id, value))
            is not { } block
        )
            return;
        // Until here, the model's level was the block's id. Now the level becomes 0, so that the block doesn't split.
        block.Model.BallId = block.Model.Level;
        // Level 0 also lets LevelEnding.Destroy score the block, because it counts only balls of
        // that level.
        block.Model.Level = 0;
        block.Transform.LocalAngle = 0;
        // Without a row manager the result is null, and the block stays. Only a plain false means
        // that it got no cell.
        if (blockRowManager?.UpdateBlockPosition(block, block.Model.BallId, cell) != false)
            return;
        // A block without a cell could never be hit, and the level would never end.
        live.Remove(block);
        // The block was announced when it was spawned, so it is now counted as destroyed to keep
        // the progress of the level complete.
        levelManager.Model?.BlastedBallCount += 1;
    }

    /// <summary>If the next ball carries drops, spawns a prize ball for coins or diamonds, and a bubble for anything else.</summary>
    ABallController? SpawnCarrier(List<BaseLevelDrop>[]? plan, int level, int value)
    {
        // After three announced balls the count is 3, which selects the fourth entry. A missing
        // plan, an index past its end or an empty entry gives null.
        if (plan?.ElementAtOrDefault(levelManager.Model?.SpawnedTotalBallsCount ?? 0) is not [_, ..] drops)
            return null;
        // Coins or diamonds win over other drops in the same entry, and the first of them in the
        // list decides the type. One with an amount of 0 is passed over.
        if (drops.Find(drop => drop is { Type: LevelDropType.Coin or LevelDropType.Diamond, Amount: > 0 }) is { } treasure)
            return SpawnPrize(treasure.Type == LevelDropType.Coin ? PowerUpType.Coins : PowerUpType.Diamonds, level, value);
        var bubble = live.SpawnAt(BallType.Bubble, level, value, OutOfSight);
        if (bubble != null)
            arrowTutorialManager?.TryAddArrow(bubble.Transform);
        return bubble;
    }

    ABallController? SpawnPrize(PowerUpType type, int level, int value)
    {
        var prize = live.SpawnAt(BallType.PowerUp, level, value, OutOfSight, type);
        if (prize?.View is PowerUpBallView view)
        {
            view.CanScale = false;
            view.ShowValue = true;
            view.UseCustomSortingOrder = true;
            // Init has already run inside SpawnAt, so the view is refreshed once its settings have
            // changed.
            view.Refresh();
        }
        return prize;
    }

    /// <summary>
    /// Colours the ball and its label after SpawnAt, once Init has run. A view of another class
    /// keeps its own look.
    /// </summary>
    ABallController? SpawnPlain(BallType type, int level, int value)
    {
        var ball = live.SpawnAt(type, level, value, OutOfSight);
        if (ball?.View is BallView view)
        {
            view.SetBallColor(Color.White);
            view.SetTextColor(Color.White);
            view.SetTextMaterial(LabelOnWhite);
        }
        return ball;
    }
}
