using Tumbrix.Gameplay.Fx;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Rewards.Screens;

/// <summary>A popup with one reward and a button that takes it: the reward flies off, and a second later the popup closes.</summary>
public abstract class GiftPopup<TProps> : CloseableScreen<TProps>
    where TProps : ScreenPropertiesBase
{
    const float SecondsAfterClaim = 1;
    const float GiftScale = 2;

    RewardRow rewards = null!;
    Button claimButton = null!;

    [Inject]
    protected readonly InventoryManager InventoryManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly BurstEffectManager burstEffectManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    protected GiftPopup() => RequiresInventoryAbove = true;

    protected abstract (InventoryType Type, SuperNumber Amount) Gift { get; }

    public override void Sample() => rewards.Show(Gift.Type, 100, this);

    /// <summary>Puts the gift into the wallet. Everything that this method saves is written together.</summary>
    protected abstract void Grant();

    /// <summary>Returns the popup's complete layout with this title and text.</summary>
    protected Element Offer(string titleKey, string textKey) =>
        Stack(
            Panel(
                titleKey,
                Stack(Rays(620, Yellow), rewards = Insert<RewardRow>().Also(it => it.Transform.LocalScale = new(GiftScale))).High(420),
                Text(textKey),
                claimButton = BigPush(Onward, "CLAIM").OnTap(ClaimReward)
            )
        );

    protected override void OnOpening()
    {
        base.OnOpening();
        rewards.Show(Gift.Type, Gift.Amount, this);
        claimButton.IsInteractable = true;
    }

    protected override void OnClosed() => rewards.Clear();

    void ClaimReward()
    {
        claimButton.IsInteractable = false;
        using (playerDataManager.SaveTogether())
            Grant();
        AudioManager.PlaySound("Reward");
        burstEffectManager.AnimateResourcesToHud(rewards.Widgets);
        signalHub.Get<HudForceUpdateRequest>().Dispatch(InventoryType.None);
        CloseIn(SecondsAfterClaim);
    }
}
