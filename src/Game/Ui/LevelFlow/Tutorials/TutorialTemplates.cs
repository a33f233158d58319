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
            image.SortingLayer = SortingLayers.Drop;
        });
        return root.Add<ArrowIndicator>(indicator => indicator.Arrow = arrow.Transform);
    }
}
