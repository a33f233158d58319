namespace Tumbrix.Ui.Shared;

/// <summary>
/// The base of popups with buttons that close the popup or claim a reward. The sketch assigns its buttons to the properties below.
/// The inherited field <c>ActiveHudPanels</c> has no effect.
/// </summary>
public abstract class AbstractPopup : CloseableScreen<ScreenWithBoolProperties>
{
    protected Label? TitleText { get; set; }
    protected Button? CloseButton { get; set; }

    /// <summary>A button that covers the screen behind the panel.</summary>
    protected Button? BackgroundClose { get; set; }
    protected Button? ClaimButton { get; set; }
    protected Button[] ClaimButtons { get; set; } = [];

    /// <summary>Closes the popup. Override this to do more when the player closes it.</summary>
    public virtual void Close() => CloseButtonClicked();

    /// <summary>Closes the popup. Override this to grant the reward first.</summary>
    public virtual void Claim() => Close();

    protected override void OnCreated()
    {
        Wire(Close, [CloseButton, BackgroundClose]);
        Wire(Claim, [ClaimButton, .. ClaimButtons]);
    }

    protected override void OnOpening() => AudioManager.PlaySound("DialogOpen");

    static void Wire(Action action, IEnumerable<Button?> buttons)
    {
        foreach (var button in buttons)
            button?.Tapped += action;
    }
}
