using Tumbrix.Gameplay.Drops.Kinds;
using Tumbrix.Gameplay.Fx.Flights;
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.LevelFlow.Hud;
using Tumbrix.Ui.Shared.Queueing;

namespace Tumbrix.Gameplay.Fx;

/// <summary>Lets currencies burst over the screen and fly to their counters. This is only for show: the callers fill the wallet.</summary>
public sealed class BurstEffectManager : IInitializable
{
    const int MostInBurst = 75;
    const int MostInFlight = 16;
    const int MostTicks = 10;
    const int AboveAllScreens = 30000;

    /// <summary>Seconds until the last piece has popped at the counter.</summary>
    const float FlightSeconds = 0.8f;

    /// <summary>Canvas units in a world unit at the camera's usual size. Pieces keep their size on the screen during a zoom.</summary>
    const float CanvasUnit = 120;

    [Inject]
    readonly Camera mainCamera = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly FxManager fxManager = null!;

    [Inject]
    readonly InventoryTypeCollection inventoryTypeCollection = null!;

    [Inject]
    readonly InventoryHudController inventoryHudController = null!;

    [Inject]
    readonly FreeChestManager freeChestManager = null!;

    [Inject]
    readonly BurstEffectPoolDatabase burstEffectPoolDatabase = null!;

    [Inject]
    readonly PopupQueueManager popupQueueManager = null!;

    Transform burstFxRoot = null!;
    BurstEffectPoolService pools = null!;
    FlightTargets targets = null!;
    FlightTrails trails = null!;
    double landingAt;

    /// <summary>Raised when something flies to a counter, for tools that watch the game.</summary>
    public event Action<InventoryType, SceneObject>? Sent;

    public Task BurstEffectPoolWarmUpTask { get; private set; } = Task.CompletedTask;

    public void Init()
    {
        var canvas = new SceneObject("BurstFx").Add<Canvas>(canvas => canvas.Order = AboveAllScreens);
        burstFxRoot = canvas.Object.Child("BurstFxRoot").Transform;
        burstFxRoot.LocalScale = new(CanvasUnit);
        pools = new(burstEffectPoolDatabase);
        targets = new(inventoryHudController, uiManager);
        trails = new(fxManager, inventoryTypeCollection, burstFxRoot);
        popupQueueManager.HoldWhile(() => Time.RealNow < landingAt);
        BurstEffectPoolWarmUpTask = pools.WarmUpAsync(burstEffectPoolDatabase.Entries.Select(entry => entry.InventoryType));
    }

    /// <summary>Returns what a burst's next coin is worth, depending on the sum that is still to be shown.</summary>
    internal static int GetCoinType(int coinsEarned) =>
        coinsEarned switch
        {
            >= 3000 => 1000,
            >= 1000 => 250,
            >= 500 => 100,
            >= 250 => 50,
            >= 100 => 10,
            >= 25 => 5,
            >= 10 => 2,
            _ => 1,
        };

    public Transform? GetInventoryTransformByType(InventoryType inventoryType) => targets.Of(inventoryType);

    /// <summary>Keeps the menu's popups back until a flight that starts in <paramref name="delay"/> seconds has landed.</summary>
    public void AwaitFlight(float delay = 0) => landingAt = Math.Max(landingAt, Time.RealNow + delay + FlightSeconds);

    internal void Announce(InventoryType type, Transform counter) => Sent?.Invoke(type, counter.Object);

    /// <summary>Scatters pieces over the whole screen, starting at an offset from its centre. A coin may stand for several.</summary>
    public void DoBurstEffect(Vector2 offset, int numberToSpawn, InventoryType inventoryType)
    {
        if (pools.GetPool(inventoryType) is not { } pool)
            return;
        var start = mainCamera.ToWorld(Screen.Size / 2) + offset.XYZ;
        for (int i = 0; i < MostInBurst && numberToSpawn > 0; i++)
        {
            int worth = inventoryType == InventoryType.Coin ? GetCoinType(numberToSpawn) : 1;
            numberToSpawn -= worth;
            var piece = Pop(pool, start, size: 1, worth);
            piece.LocalAngle = Rng.Look.Range(-45, 45);
            var target = mainCamera.ToWorld(Screen.Size * new Vector2(Rng.Look.Unit(), Rng.Look.Unit()));
            Tween
                .Sequence()
                .Append(piece.MoveTo(target, Rng.Look.Range(0.15f, 0.35f)).Ease(Ease.OutCubic))
                .AppendInterval(Rng.Look.Range(0.4f, 0.7f))
                .Append(piece.ScaleTo(0, 0.25f).Ease(Ease.InBack))
                .OnRealTime()
                .OnComplete(() => pool.Push(piece.Object));
        }
    }

    /// <summary>
    /// Sends a trail to the currency's counter and lets pieces pop up there. If the counter is out of sight, they pop up at
    /// <paramref name="startPosition"/>. Without pieces, the result is null and <paramref name="onComplete"/> is never called.
    /// </summary>
    public Sequence? SendResourcesByTypeToInventory(
        InventoryType inventoryType,
        Vector3 startPosition,
        double count,
        Action? onComplete = null
    )
    {
        if (!pools.HasPool(inventoryType) || inventoryType.IsCommonShard() && !targets.IsNavBarVisible)
            return null;
        AwaitFlight();
        var counter = targets.InSight(inventoryType);
        var end = counter?.Position ?? startPosition;
        if (counter is not null)
            Announce(inventoryType, counter);
        int pieces = (int)Math.Clamp(count, 0, MostInFlight);
        trails.Send(inventoryType, startPosition, end, pieces);
        if (pools.GetPool(inventoryType) is not { } pool)
            return null;

        var carrier = PopAtCounter(pool, end, pieces);
        if (onComplete is not null)
            carrier?.OnComplete(onComplete);
        if (inventoryType.IsChestKey())
            freeChestManager.TryShowKeysTutorial();
        return carrier;
    }

    public void AnimateResourceToHud(IFlyingReward reward, Action? onComplete = null) =>
        SendResourcesByTypeToInventory(
            reward.CurrentInventoryType,
            reward.ResourceTransform.Position,
            Math.Round((double)reward.CurrentRewardCount),
            onComplete
        );

    /// <summary><paramref name="onComplete"/> is called once for all rewards, and never if nothing appears at the counters.</summary>
    public void AnimateResourcesToHud(IEnumerable<IFlyingReward> rewards, Action? onComplete = null)
    {
        var longest = rewards
            .Select(each =>
                SendResourcesByTypeToInventory(each.CurrentInventoryType, each.ResourceTransform.Position, (double)each.CurrentRewardCount)
            )
            .MaxBy(flight => flight?.Duration ?? 0);
        if (onComplete is not null)
            longest?.OnComplete(onComplete);
    }

    /// <summary>Returns the sequence of one piece. The other pieces may end later.</summary>
    Sequence? PopAtCounter(GameObjectPool pool, Vector3 counter, int pieces)
    {
        Sequence? carrier = null;
        float latest = 0;
        for (int i = 0; i < pieces; i++)
        {
            var piece = Pop(pool, counter + (Rng.Look.InCircle() * 0.2f).XYZ, size: 0);
            var sequence = Tween
                .Sequence()
                .AppendInterval(Rng.Look.Range(0.3f, 0.5f))
                .Append(piece.ScaleTo(1.4f, 0.2f).Ease(Ease.Linear))
                .Append(piece.ScaleTo(0, 0.1f).Ease(Ease.Linear))
                .OnRealTime()
                .OnKill(() => pool.Push(piece.Object));
            float lag = Rng.Look.Range(0.1f, 0.5f);
            if (i < MostTicks)
                Tick(lag, frequency: i / (Math.Clamp(pieces, 2, MostTicks) - 1f));
            if (lag > latest)
            {
                carrier = sequence;
                latest = lag;
            }
        }
        return carrier;
    }

    void Tick(float lag, float frequency)
    {
        bool hasRules = remoteConfigsManager.HapticsConfig.IsEnabled;
        Action fly = hasRules
            ? () => hapticsController.PlayAction(HapticsActions.UIFlyToInventory)
            : () => hapticsController.PlayConstant(0.25f, frequency, 0.15f, HapticPreset.None);
        Action land = hasRules
            ? () => hapticsController.PlayAction(HapticsActions.UIAccrualOneReward)
            : () => hapticsController.PlayEmphasis(0.65f, frequency, HapticPreset.None);
        Tween.After(lag + 0.15f, fly).OnRealTime();
        Tween.After(lag + 0.3f, land).OnRealTime();
    }

    Transform Pop(GameObjectPool pool, Vector3 position, float size, int worth = 1)
    {
        var piece = pool.Pop(position, Quaternion.Identity, burstFxRoot, worldPosStays: false).Transform;
        piece.LocalScale = new(size);
        piece.Object.Get<CoinView>()?.Init(worth);
        return piece;
    }
}
