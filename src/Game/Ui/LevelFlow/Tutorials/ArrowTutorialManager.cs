/*
 * Marks balls with pooled arrows while the tutorial is active. Init starts loading the arrow
 * prefab and subscribes to the signals; ActivateTutorial then lets TryAddArrow through. A
 * destroyed ball gives its arrow back to the pool, and the Waiting or StartPlay state returns the
 * rest and switches the tutorial off, so it has to be activated again after either state.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Modes.Blocks;
using Tumbrix.Gameplay.Modes.Snake;

namespace Tumbrix.Ui.LevelFlow.Tutorials;

/// <summary>Points arrows at the first bubbles while snake and block levels are new to the player.</summary>
public sealed class ArrowTutorialManager : IInitializable, IDisposable
{
    const int MostArrows = 3;

    [Inject]
    readonly SignalHub signalHub = null!;

    readonly PrefabReference<ArrowIndicator> dropArrowPrefabRef = new(TutorialTemplates.DropArrowAddress);
    readonly List<ArrowIndicator> arrowIndicators = [];
    ComponentObjectPool<ArrowIndicator>? dropArrowsPool;
    /// <summary>
    /// Counts the arrows handed out since the last reset, not those on screen. After three arrows
    /// and one destroyed ball, the list holds two, but a fourth request is still refused.
    /// </summary>
    int arrowIndicatorsCount;
    bool isTutorialActive;

    /// <summary>
    /// Completes even when the prefab fails to load, so a finished task doesn't prove that there is
    /// a pool.
    /// </summary>
    public Task DropArrowPoolWarmUpTask { get; private set; } = Task.CompletedTask;

    internal static bool IsNeeded() =>
        RemoteConfigs.GetItemOrDefault<SnakeConfig>().IsEnabled || RemoteConfigs.GetItemOrDefault<FallingBlocksConfig>().IsEnabled;

    public void Init()
    {
        DropArrowPoolWarmUpTask = WarmUp();
        signalHub.Get<DestroyBallSignal>().AddListener(OnBallDestroyed);
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
    }

    public void Dispose() => dropArrowsPool?.DisposePool();

    /// <summary>Switches the arrows on until the player returns to the menu or starts the next level.</summary>
    public void ActivateTutorial() => isTutorialActive = true;

    public void TryAddArrow(Transform ball)
    {
        // Requests made before the pool exists are dropped, not queued.
        if (!isTutorialActive || arrowIndicatorsCount >= MostArrows || dropArrowsPool is null)
            return;
        var arrow = dropArrowsPool.Pop(ball.Position);
        arrow.PointAt(ball);
        arrowIndicators.Add(arrow);
        arrowIndicatorsCount++;
    }

    async Task WarmUp()
    {
        if (await dropArrowPrefabRef.LoadAsync() is not { } template)
        {
            Log.Error("[ArrowTutorialManager] Failed to load DropArrow prefab.");
            return;
        }
        dropArrowsPool = ComponentObjectPool<ArrowIndicator>.CreatePool(template);
        dropArrowsPool.Allocate(MostArrows);
    }

    void OnBallDestroyed(DamageSource source, ABallController ball)
    {
        // Runs backwards because RemoveAt shifts the later entries.
        for (int i = arrowIndicators.Count - 1; i >= 0; i--)
        {
            if (arrowIndicators[i].Collectible != ball.Transform)
                continue;
            dropArrowsPool!.Push(arrowIndicators[i]);
            arrowIndicators.RemoveAt(i);
        }
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        if (next is not (GameState.Waiting or GameState.StartPlay))
            return;
        // The pool can't be null for an entry, because TryAddArrow adds one only after it has
        // found the pool.
        arrowIndicators.ForEach(arrow => dropArrowsPool!.Push(arrow));
        arrowIndicators.Clear();
        arrowIndicatorsCount = 0;
        isTutorialActive = false;
    }
}
