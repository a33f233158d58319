/*
 * Times a boss's throws with two routines that can run side by side: Spawn throws single balls
 * until the fight ends, and Burst throws the quick series that opens a rage. Prepare must come
 * before Begin, because it sets the waits, the cap and the bag of ball levels that Spawn reads.
 * BeginPhase replaces those values and restarts Spawn with them. Both routines check IsFighting
 * again after their waits, so they end by themselves once the boss is blasted or the game is over.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Gameplay.Modes.Bosses.Looks;

namespace Tumbrix.Gameplay.Modes.Bosses;

/// <summary>The balls that one boss throws: one at a time in a steady rhythm, and the burst with which a rage begins.</summary>
sealed class BossAttacks(ABossBallControllerReworked boss)
{
    [Inject]
    readonly BallSpawnManager ballSpawnManager = null!;

    [Inject]
    readonly FormulaCalculator formulaCalculator = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    readonly ShuffleBag<int> ballLevelShuffleBag = [];
    float firstSpawnWait;
    float spawnWait;
    int maxVisibleBallSize;
    Routine? spawning;
    Routine? bursting;

    // The total includes the boss, which counts as one ball.
    bool HasRoom => ballSpawnManager.GetVisibleTotalBallSize() - 1 <= maxVisibleBallSize;
    bool IsFighting => boss.Model.State != BallState.Blasted && gameStateManager.ActiveState != GameState.GameOver;

    /// <summary>In later levels, more of the thrown balls are large enough to split.</summary>
    public void Prepare(BossConfig config, int level)
    {
        SetRhythm(config.FirstAttackDelayFormula, config.AttackCooldownFormula, config.TotalBallSizeOnScreenFormula);
        // The second number is the weight of the ball level. At level 50 the bag gets 60 of ball
        // level 0 and 25 of ball level 1; from level 200 on it gets 20 and 100.
        ballLevelShuffleBag.Add(0, (int)(100 - 80 * Mathf.Clamp01(level / 100f)));
        ballLevelShuffleBag.Add(1, (int)(100 * Mathf.Clamp01(level / 200f)));
    }

    public void Begin()
    {
        boss.Stop(spawning);
        spawning = boss.Start(Spawn());
    }

    public void BeginPhase(BossSecondPhaseConfig phase)
    {
        SetRhythm(phase.FirstAttackDelayFormula, phase.AttackCooldownFormula, phase.TotalBallSizeOnScreenFormula);
        // Once a rage has begun, the usual throws are of ball level 0 only.
        ballLevelShuffleBag.Clear();
        ballLevelShuffleBag.Add(0, 1);
        Begin();
        boss.Stop(bursting);
        bursting = boss.Start(Burst(phase.BallBurst));
    }

    void SetRhythm(string? firstWait, string? wait, string? cap)
    {
        firstSpawnWait = (float)formulaCalculator.GetValue(firstWait);
        spawnWait = (float)formulaCalculator.GetValue(wait);
        maxVisibleBallSize = (int)formulaCalculator.GetValue(cap);
    }

    IEnumerator<Wait> Spawn()
    {
        // A skipped throw isn't made up for: continue also sets the next due time, a full wait
        // ahead.
        for (var due = Time.Now + firstSpawnWait; IsFighting; due = Time.Now + spawnWait)
        {
            var hasInhaled = false;
            do
            {
                // TryShow can refuse, so the inhaling is tried again each frame until it starts or
                // the throw is due.
                if (!hasInhaled && due - Time.Now <= BossClips.InhaleSeconds && HasRoom)
                    hasInhaled = TryShow(BossClips.Inhale, "BossInhale");
                yield return Wait.Frame;
            } while (Time.Now < due);

            if (!IsFighting || !HasRoom)
                continue;
            // The ball is thrown even if the animation is refused during a burst.
            TryShow(BossClips.UsualAttack);
            ballSpawnManager.SpawnBallFromBoss(boss.BallSpawnAnchor.Position, ballLevelShuffleBag.Next());
            Announce();
        }
    }

    IEnumerator<Wait> Burst(BossSecondPhaseBurstConfig burst)
    {
        yield return Wait.Seconds(burst.Delay);
        var value = Math.Max(1, (int)formulaCalculator.GetValue(burst.BallValueFormula));
        for (var i = 0; i < burst.Count && IsFighting; i++)
        {
            // A ball without room is dropped, not postponed. There is no wait before the next
            // check, so the rest of the burst is dropped in the same frame.
            if (burst.AffectedByCapacity && !HasRoom)
                continue;
            ballSpawnManager.SpawnBallFromBoss(boss.BallSpawnAnchor.Position, burst.BallLevel, value);
            boss.BossView.AnimateBurstBall();
            Announce();
            yield return Wait.Seconds(burst.Cooldown);
        }
    }

    /// <summary>Plays an animation, unless a burst is being animated or the fight is over.</summary>
    bool TryShow(string trigger, string? sound = null)
    {
        if (boss.BurstPhaseEffect.IsAnimating || !IsFighting)
            return false;
        boss.BossView.Animator.Trigger(trigger);
        if (sound != null)
            audioManager.PlaySound(sound);
        return true;
    }

    void Announce()
    {
        hapticsController.PlayAction(HapticsActions.BallFromBossSpawn);
        audioManager.PlaySound("BallAppears");
    }
}
