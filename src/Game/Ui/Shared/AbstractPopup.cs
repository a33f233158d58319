namespace Tumbrix.Ui.Shared;

/// <summary>A feature's popup that is closed or claimed. Its sketch binds the buttons that it has; it leaves the counters alone.</summary>
public abstract class AbstractPopup : CloseableScreen<ScreenWithBoolProperties>
{
    protected Label? TitleText { get; set; }
    protected Button? CloseButton { get; set; }

    /// <summary>Covers the screen behind the panel.</summary>
    protected Button? BackgroundClose { get; set; }
    protected Button? ClaimButton { get; set; }
    protected Button[] ClaimButtons { get; set; } = [];

    /// <summary>A popup's own closing work belongs in an override.</summary>
    public virtual void Close() => CloseButtonClicked();

    /// <summary>An override grants the reward first.</summary>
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
