namespace Tumbrix.Ui.LevelFlow.Tutorials;

/// <summary>What the tutorials put into the field.</summary>
[Templates]
public static class TutorialTemplates
{
    public const string DropArrowAddress = "Tutorials/DropArrow";

    [Address(DropArrowAddress)]
    public static ArrowIndicator DropArrow(SceneObject root)
    {
        var arrow = root.Child("Arrow");
        arrow.Add<Image>(image => (image.Sprite, image.SortingLayer) = (Sprite.Named("ui/arrow-down"), SortingLayers.Drop));
        return root.Add<ArrowIndicator>(indicator => indicator.Arrow = arrow.Transform);
    }
}
