/*
 * Offers the sign-in reward and pays it out. The popup can open in two ways: through the popup
 * queue, which checks the condition registered in OnCreated, or directly when SignUpRewardManager
 * reports a due reward while the player is in the menu. Grant checks the claim once more, then
 * records it and adds the diamonds.
 */
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Queueing;

namespace Tumbrix.Ui.Settings;

/// <summary>Pays the diamonds for signing in, once for each account.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class SignUpRewardPopup : GiftPopup<ScreenPropertiesBase>, IPreparedAtStart
{
    [Inject]
    readonly PopupQueueManager popupQueueManager = null!;

    [Inject]
    readonly SignUpRewardManager signUpRewardManager = null!;

    [Inject]
    readonly GameUIStates gameUIStates = null!;

    /// <summary>
    /// With no reward configured or the server feature off, there is nothing to offer, so the popup
    /// needn't be prepared.
    /// </summary>
    public static bool IsPreparedAtStart => Diamonds >= 1 && RemoteConfigs.GetItemOrDefault<ServerConfig>().ServerFeatureEnabled;

    protected override (InventoryType Type, SuperNumber Amount) Gift => (InventoryType.Diamond, Diamonds);

    static int Diamonds => RemoteConfigs.GetItemOrDefault<GameCoreConfig>().SignUpReward;

    protected override Element Sketch() => Offer("SIGNUP_REWARD_TITLE", "SIGNUP_REWARD_INFO");

    protected override void OnCreated()
    {
        popupQueueManager.RegisterPopup<SignUpRewardPopup>("SIGNUPREWARD_POPUP", () =>
            signUpRewardManager.IsLoggedIn && signUpRewardManager.CanClaim
        );
        // Both registrations last as long as the popup object, even while it is closed, and
        // OnDestroyed undoes both.
        signUpRewardManager.OnRewardDue += OnRewardDue;
    }

    protected override void OnDestroyed()
    {
        popupQueueManager.UnregisterPopup<SignUpRewardPopup>();
        signUpRewardManager.OnRewardDue -= OnRewardDue;
    }

    protected override void Grant()
    {
        // While the popup was open, another device may have claimed the reward.
        if (!signUpRewardManager.CanClaim)
            return;
        using var once = InventoryManager.Once($"signing up");
        // CanClaim requires a stored value of 0, so recording the amount ends the claim. The
        // amount is at least 1 here, because CanClaim has just checked that too.
        InventoryManager.SetSignUpReward(Diamonds);
        InventoryManager.Add(InventoryType.Diamond, Diamonds, ItemPlacement.store_login_reward);
    }

    // If the player is not in the menu, the popup queue opens the popup later.
    void OnRewardDue()
    {
        if (gameUIStates.CurrentState is MenuUIState)
            UIManager.Open<SignUpRewardPopup>().Forget();
    }
}
