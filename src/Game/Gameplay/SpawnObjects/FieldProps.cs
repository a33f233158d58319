namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>Adds pictures to field objects, behind the balls unless another layer is given.</summary>
static class FieldProps
{
    /// <summary>The order that puts a picture in front of the drones.</summary>
    public const int Foremost = 200;

    extension(SceneObject on)
    {
        public Image Show(string sprite, int order = 0, Color? tint = null, Vector2? area = null)
        {
            var image = on.Paint(sprite, SortingLayers.Default, order, area);
            image.Color = tint ?? Color.White;
            return image;
        }

        public Image Paint(string sprite, int sortingLayer, int order = 0, Vector2? area = null) =>
            on.Add<Image>(image =>
            {
                image.Sprite = Sprite.Named(sprite);
                image.SortingLayer = sortingLayer;
                image.Order = order;
                image.Area = area;
            });

        public SceneObject Asleep()
        {
            on.IsActive = false;
            return on;
        }

        public SceneObject Scaled(float scale)
        {
            on.Transform.LocalScale = new(scale);
            return on;
        }
    }
}
