namespace Tumbrix.Ui.LevelFlow.Tutorials;

/// <summary>What the tutorials put into the field.</summary>
[Templates]
static class TutorialTemplates
{
    public const string DropArrowAddress = "Tutorials/DropArrow";

    [Address(DropArrowAddress)]
    public static ArrowIndicator DropArrow(SceneObject root)
    {
        var arrow = root.Child("Arrow");
        arrow.Add<Image>(image =>
        {
            image.Sprite = Sprite.Named("ui/arrow-down");
            // The arrow is drawn under the blocks' portal, so that it comes out together with its block.
            image.SortingLayer = SortingLayers.Front;
        });
        return root.Add<ArrowIndicator>(indicator => indicator.Arrow = arrow.Transform);
    }
}
