/*
 * Lets other code open, close and fetch the upgrade panel through the UI manager; Open doesn't
 * wait for the opening to finish.
 */
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Upgrades.Screens;

public sealed class UpgradePanelController
{
    [Inject]
    readonly IUiManager uiManager = null!;

    public void Open() => uiManager.Open<UpgradePanelNew>().Forget();

    public void Close() => uiManager.Close<UpgradePanelNew>();

    /// <summary>Null until the panel has been made.</summary>
    public UpgradePanelNew? GetPanel() => uiManager.GetScreen<UpgradePanelNew>();
}
