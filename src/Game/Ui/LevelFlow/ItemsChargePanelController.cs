namespace Tumbrix.Ui.LevelFlow;

/// <summary>The gauges of ability and ultimate.</summary>
[NotYet("There are no gauges.")]
public sealed class ItemsChargePanelController
{
    public Transform? UltimatesTransform => null;

    public void Close() { }
}
