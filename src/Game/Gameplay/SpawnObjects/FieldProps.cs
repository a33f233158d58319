namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>How the recipes of things in the field add their pictures. Without a layer they are drawn behind the balls, where they hide no number.</summary>
static class FieldProps
{
    /// <summary>In front of all else on its layer, also of the main cannon, whose order is 100.</summary>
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

        /// <summary>Particles that wait to be played, and shrink away.</summary>
        public Particles Sparkle(string sprite, Color color, Spread size, Spread lifetime, int order = 0)
        {
            var particles = on.Add<Particles>();
            particles.Sprite = Sprite.Named(sprite);
            particles.Color = color;
            particles.Size = size;
            particles.Lifetime = lifetime;
            particles.Order = order;
            particles.PlaysOnEnable = false;
            particles.SizeOverLife = [1, 0.8f, 0];
            return particles;
        }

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

    extension(Particles particles)
    {
        /// <summary>All at once, in every direction.</summary>
        public Particles Bursting(int count, Spread velocity)
        {
            particles.Burst = count;
            particles.Velocity = velocity;
            particles.Drag = 3;
            return particles;
        }

        /// <summary>So many a second until it is stopped.</summary>
        public Particles Streaming(float rate, Emitter from, Spread velocity)
        {
            particles.Loops = true;
            particles.Rate = rate;
            particles.Emitter = from;
            particles.Velocity = velocity;
            return particles;
        }

        /// <summary>Plays whenever its object is switched on.</summary>
        public Particles Running()
        {
            particles.PlaysOnEnable = true;
            return particles;
        }

        public Particles LeftBehind()
        {
            particles.InWorld = true;
            return particles;
        }
    }
}
