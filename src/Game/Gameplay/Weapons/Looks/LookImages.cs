namespace Tumbrix.Gameplay.Weapons.Looks;

/// <summary>Adds images to a look, so that they flash and fade with the cannon.</summary>
static class LookImages
{
    extension(CannonLook look)
    {
        public Image Picture(SceneObject on, string? sprite, int order)
        {
            var image = on.Add<Image>(image =>
            {
                image.Sprite = sprite is null ? null : Sprite.Named(sprite);
                image.Order = order;
            });
            look.SpriteRenderers.Add(image);
            return image;
        }

        /// <summary>Adds an image. The name of its sprite is the livery's name followed by the ending.</summary>
        public Image Paint(SceneObject on, string ending, int order)
        {
            var image = look.Picture(on, null, order);
            look.Painted.Add((image, ending));
            return image;
        }
    }
}
