namespace Tumbrix.Meta.Idle;

/// <summary>What the player earns while away.</summary>
[NotYet("Nothing is earned while away.")]
public sealed class IdleRewardManager
{
    public void RefreshView() { }
}
