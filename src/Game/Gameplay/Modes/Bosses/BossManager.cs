using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Modes.Bosses;

/// <summary>Loads the boss of a level, and keeps only one boss loaded at a time.</summary>
public sealed class BossManager
{
    [Inject]
    readonly BossInfoCollection bossInfoCollection = null!;

    BossInfo? loadedBossInfo;

    /// <summary>Returns null if the boss isn't listed or can't be loaded, or if the load is cancelled.</summary>
    public async Task<Template<ABallController>?> GetBossBallAsync(BallType ballType, CancellationToken token)
    {
        if (Find(ballType) is not { } info)
        {
            Log.Error($"Boss info not found for type: {ballType}");
            return null;
        }
        if (loadedBossInfo != info)
            ReleaseBossBall();
        loadedBossInfo = info;
        using var link = CancellationTokenSource.CreateLinkedTokenSource(token, App.Token);
        return await info.Reference.LoadAsync(link.Token);
    }

    public Task PreloadBossBallAsync(BallType ballType, CancellationToken token) => GetBossBallAsync(ballType, token);

    public void ReleaseBossBall()
    {
        loadedBossInfo?.Reference.Release();
        loadedBossInfo = null;
    }

    public void ShowDefeat(BallType ballType, Vector3 position)
    {
        if (Find(ballType) is { } info)
            Assets.Get<Template>(info.DefeatPrefab)?.CopyObject().Transform.Position = position;
    }

    BossInfo? Find(BallType ballType) => bossInfoCollection.Bosses.Find(info => info.BossType == ballType);
}
