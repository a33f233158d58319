using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Chests.Screens;

/// <summary>Offers one more chest for a video or a ticket.</summary>
sealed class SecondChestButton : RVButton
{
    protected override Element Sketch() => VideoPush("CHEST_ONE_MORE", isBig: true).Wide(760);
}
