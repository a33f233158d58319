using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Ui.Settings.Account;

/// <summary>Asks a yes-or-no question next to a button. The popup begins to close before it calls back with the answer.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
class ConfirmationNestedPopup : NestedPopup<ConfirmationNestedPopupProperties>
{
    protected override Element Content() => Question("CONFIRM_QUESTION", "CONFIRM_YES");

    protected Element Question(string key, string confirmKey) =>
        Column(
            Text(key).Wide(720),
            Row(
                Push(Neutral, "CONFIRM_NO").Wide(340).Named("CancelButton").OnTap(() => Answer(Properties?.Cancel)),
                Push(Quit, confirmKey).Wide(340).Named("ConfirmButton").OnTap(() => Answer(Properties?.Confirm))
            )
        );

    void Answer(Action? then)
    {
        if (!IsVisible)
            return;
        UI_Close();
        then?.Invoke();
    }
}

/// <summary>The second and last question before an account is deleted.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class DeleteAccountNestedPopup : ConfirmationNestedPopup
{
    protected override Element Content() => Column(Icon("ui/warning", 120), Question("DELETE_ACCOUNT_WARNING", "DELETE_ACCOUNT_CONFIRM"));
}

sealed class ConfirmationNestedPopupProperties(NestedPopupProperties anchor, Action? confirm, Action? cancel = null)
    : NestedPopupProperties(anchor)
{
    internal Action? Confirm => confirm;
    internal Action? Cancel => cancel;
}
