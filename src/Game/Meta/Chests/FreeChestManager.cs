namespace Tumbrix.Meta.Chests;

/// <summary>The chest that is free every few hours.</summary>
[NotYet("The chest never unlocks.")]
public sealed class FreeChestManager
{
    public bool GiftAnimationPlaying { get; set; }

    public FreeChestState GetChestState() => FreeChestState.None;

    public void TryShowKeysTutorial() { }
}
