namespace Tumbrix.Gameplay.SpawnObjects.HuntersMarks;

/// <summary>Makes the reticle of a marked ball. Its pictures are on the balls' layer, so that they can be sorted among the balls.</summary>
[Templates]
static class HuntersMarkTemplates
{
    [Address("SpawnObjects/HuntersMark")]
    public static BaseSpawnObject HuntersMark(SceneObject root)
    {
        var rig = root.Child("Rig");
        var mark = root.Add<HuntersMarkController>();
        mark.SpawnObjectType = SpawnObjectType.HuntersMark;
        mark.Rig = rig.Transform;
        mark.RotatingPairs = [new(Picture("reticle/arc", 0), Picture("reticle/arc", 0), angle: 0, speed: 140)];
        mark.VerticalPairs = [Arrows(0, 1), Arrows(90, 1)];
        mark.VerticalPairsInner = [Arrows(90, 2)];
        return mark;

        Pair Arrows(float angle, int order) => new(Picture("reticle/arrow", order), Picture("reticle/arrow", order), angle);

        Image Picture(string sprite, int order)
        {
            var image = rig.Child("Part").Show(sprite, order);
            image.SortingLayer = SortingLayers.Ball;
            return image;
        }
    }
}
