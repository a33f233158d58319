using Tumbrix.Meta.Wallet;

namespace Tumbrix.Ui.Settings;

/// <summary>Knows whether the one-time reward for signing in can still be claimed.</summary>
public sealed class SignUpRewardManager : IInitializable
{
    [Inject]
    readonly DataServerManager dataServerManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    /// <summary>Raised when the cloud save of a signed-in account has been merged and the reward can still be claimed.</summary>
    internal event Action? OnRewardDue;

    internal bool IsLoggedIn => Credentials.Login == ELoginType.Google;

    public bool CanClaim =>
        RemoteConfigs.GetItemOrDefault<GameCoreConfig>().SignUpReward >= 1 && playerDataManager.Get<InventorySuperData>().SignUpReward == 0;

    public void Init() =>
        dataServerManager.OnMergeCompleted += () =>
        {
            if (IsLoggedIn && CanClaim)
                OnRewardDue?.Invoke();
        };
}
