/*
 * Asks the player, in the middle of a sign-in, which of two sets of progress to keep. OnOpening
 * fills one card from this device's managers and the other from the properties, which hold what
 * could be read of the other account. If either part of that data is null, a help box takes the
 * place of the second card. The buttons only record an answer and close the popup; OnClosing then
 * hands the recorded answer to the callback, which the sign-in is waiting for.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Ui.Settings.Account;

/// <summary>
/// During a sign-in, lets the player choose between this device's progress and the account's. Closing the popup without a choice cancels
/// the sign-in.
/// </summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class MergeAccountNestedPopup : NestedPopup<MergeAccountsNestedPopupProperties>
{
    AccountProgressView current = null!;
    AccountProgressView other = null!;
    Element helpRoot = null!;
    Button helpButton = null!;
    Label alreadyClaimed = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    /// <summary>
    /// The answer that OnClosing reports. OnOpening resets it to Cancel, so that a choice from an
    /// earlier opening can't be reported again.
    /// </summary>
    AccountMergeOption option;

    string SupportLink => remoteConfigsManager.LinksConfig.SupportLink;

    protected override Element Content() =>
        Column(
            Text("MERGE_QUESTION").Wide(860),
            Row(
                    current = Insert<AccountProgressView>().Titled("MERGE_THIS_DEVICE", KeepCurrent).Named("Current"),
                    other = Insert<AccountProgressView>().Titled("MERGE_ACCOUNT", KeepOther).Named("Other"),
                    helpRoot = Well(
                            Icon("ui/warning"),
                            Note("MERGE_UNREADABLE"),
                            helpButton = Push(Neutral, "SETTINGS_SUPPORT").OnTap(OpenHelp)
                        )
                        .FullWidth(false)
                        .Wide(AccountProgressView.Width)
                        .Hidden()
                )
                .Even(),
            alreadyClaimed = Note("MERGE_ALREADY_CLAIMED").Wide(860)
        );

    public override void Sample()
    {
        current.Sample();
        ShowOther(47, _ => 1250);
    }

    protected override void OnOpening()
    {
        base.OnOpening();
        var account = Properties!;
        option = AccountMergeOption.Cancel;
        current.Show(levelManager.LevelNumber, inventoryManager.Get);
        // The default while there is nothing to compare with. ShowOther sets both recommendations
        // anew if the other account's data is readable.
        current.Recommend(isFurther: true);
        alreadyClaimed.IsShown = account.IsClaimed;
        helpButton.IsShown = SupportLink != "";
        // Both parts are needed, since the card shows a level and balances. With one of them null,
        // the player can still keep this device's progress or cancel.
        other.IsShown = account is { ServerLevelData: not null, ServerInventorySuperData: not null };
        helpRoot.IsShown = !other.IsShown;
        if (other.IsShown)
            ShowOther(account.ServerLevelData!.Level, type => account.ServerInventorySuperData!.Currencies.GetValueOrDefault(type));
        else
            analyticsManager.UserAccountCorrupted(account.ServerUserID);
    }

    protected override void OnClosing()
    {
        base.OnClosing();
        Properties!.SelectionCallback(option);
    }

    void ShowOther(int level, Func<InventoryType, SuperNumber> balanceOf)
    {
        other.Show(level, balanceOf);
        // On a tie this device wins: with level 12 on both sides, isFurther is false and the
        // current card is recommended.
        bool isFurther = level > levelManager.LevelNumber;
        other.Recommend(isFurther);
        current.Recommend(!isFurther);
    }

    void KeepCurrent()
    {
        analyticsManager.UserMergeAccount(serverSave: false, levelManager.LevelNumber);
        Choose(AccountMergeOption.KeepCurrent);
    }

    void KeepOther()
    {
        // The level can't be null here, because the card with this button is shown only if both
        // parts of the data were read.
        analyticsManager.UserMergeAccount(serverSave: true, Properties!.ServerLevelData!.Level);
        Choose(AccountMergeOption.KeepOther);
    }

    void OpenHelp()
    {
        App.Open(SupportLink);
        // Asking for help gives up the sign-in, so neither progress is replaced.
        Choose(AccountMergeOption.Cancel);
    }

    void Choose(AccountMergeOption choice)
    {
        // Set this before closing, because OnClosing passes on whatever the field holds by then.
        option = choice;
        UI_Close();
    }
}

/// <summary>What the other account has stored. Missing or unreadable data is null.</summary>
sealed class MergeAccountsNestedPopupProperties(
    NestedPopupProperties anchor,
    OtherAccount account,
    Action<AccountMergeOption> selectionCallback
) : NestedPopupProperties(anchor)
{
    /// <summary>
    /// Read once, when the properties are made, so the card, IsClaimed and KeepOther work on the
    /// same objects.
    /// </summary>
    public ServerLevelData? ServerLevelData { get; } = account.Open<ServerLevelData>();
    public ServerInventorySuperData? ServerInventorySuperData { get; } = account.Open<ServerInventorySuperData>();
    internal string ServerUserID => account.UserId;
    internal Action<AccountMergeOption> SelectionCallback => selectionCallback;

    /// <summary>Whether the other account has already received its reward for signing in.</summary>
    internal bool IsClaimed => ServerInventorySuperData?.SignUpReward > 0;
}
