namespace Tumbrix.Gameplay.Ultimates;

/// <summary>Runs the equipped ultimate.</summary>
[NotYet("No ultimate charges or fires.")]
public sealed class UltimateManager
{
    public bool IsEnabled => false;
    public IUltimateController? Controller => null;

    public void Refresh(UltimateItem? item) { }
}
