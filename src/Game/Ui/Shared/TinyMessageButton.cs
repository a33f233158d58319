using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Ui.Shared;

/// <summary>Answers a tap on its button with a toast that says why nothing happens.</summary>
[Unused("no screen has one")]
sealed class TinyMessageButton : Component
{
    public string LocalizationString = "";

    [Inject]
    readonly HapticsController hapticsController = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    protected override void OnClick()
    {
        hapticsController.PlayDeny();
        TinyMessageUtils.ShowTinyMessage(uiManager, Localization.GetTranslation(LocalizationString));
    }
}
