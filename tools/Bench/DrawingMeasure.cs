/*
 * Yields three figures, with App.Reset between them. Effects runs whole frames whose picture goes
 * nowhere, before a studio is opened. SpritesOverSpriteBatch and Garbage then share one studio,
 * which is disposed when the enumeration ends.
 */
using Microsoft.Xna.Framework.Graphics;
using Tumbrix.Desktop.Showcase;
using Xna = Microsoft.Xna.Framework;

namespace Tumbrix.Bench;

/// <summary>Measures the speed of sprites and particles, and the memory that drawing a picture allocates.</summary>
sealed class DrawingMeasure : IMeasure
{
    const int Sprites = 5000;

    public IEnumerable<Figure> Take()
    {
        yield return new("effects-300-sorts", Effects(), 1.5);
        App.Reset();
        using var studio = Studio.Open();
        yield return new("sprites-5000-of-spritebatch", SpritesOverSpriteBatch(studio), 0.6);
        App.Reset();
        yield return new("drawing-bytes", Garbage(studio), 0);
    }

    /// <summary>
    /// About ten particles of each effect live at once, since 20 start in a second and each lasts
    /// 0.5 s. A frame thus handles some 3000, and half of the effects have InWorld set.
    /// </summary>
    static double Effects()
    {
        new SceneObject("Camera").Add<Camera>();
        for (int i = 0; i < 300; i++)
        {
            var sparks = new SceneObject("Effect").Add<Particles>(sparks =>
            {
                sparks.Loops = true;
                sparks.Rate = 20;
                sparks.Lifetime = 0.5f;
            });
            sparks.InWorld = i % 2 == 0;
            sparks.Velocity = (1, 3);
            sparks.Spin = (-200, 200);
            sparks.Gravity = 5;
            sparks.Drag = 1;
            sparks.SizeOverLife = [1, 0];
            sparks.ColorOverLife = [Color.White, Color.Red];
            sparks.Transform.Position = (Rng.InCircle() * 4).XYZ;
        }
        var compositor = new Compositor(new Nowhere());
        return Meter.Sorts(() => FrameOrder.Run(Time.FrameSeconds, compositor.Draw));
    }

    /// <summary>
    /// Compares how fast the engine and SpriteBatch draw the same sprites. All lie outside the picture, so that no time is spent on pixels.
    /// </summary>
    static double SpritesOverSpriteBatch(Studio studio)
    {
        // Chosen before the timing starts, so both ways draw the same places and angles. The
        // angles run from 0 to 49.99 radians, nearly eight full turns.
        var sprites = Enumerable
            .Range(0, Sprites)
            .Select(i => (Place: new Vector2(-1000) + Rng.InCircle() * 500, Angle: i / 100f))
            .ToArray();
        var sprite = Sprite.Disc;
        var tint = new Vector4(1, 0.5f, 0.2f, 1);
        var batcher = new Batcher(studio.Gpu);
        using var spriteBatch = new SpriteBatch(studio.Device, Sprites);
        using var texture = new Texture2D(studio.Device, 128, 128);
        studio.Gpu.Select(null);
        return Meter.Ratio(Own, Plain);

        void Own()
        {
            batcher.Confine(Screen.Rect, Screen.Rect);
            foreach (var (place, angle) in sprites)
            {
                var (sin, cos) = MathF.SinCos(angle);
                // Both edges are 2 long, and half of their sum is taken off the place to centre
                // the sprite on it. At angle 0 they are (2, 0) and (0, 2), so the corner lies at
                // place - (1, 1).
                var right = new Vector2(cos, sin) * 2;
                var up = new Vector2(-sin, cos) * 2;
                // Packed anew for each sprite, just as Plain makes a new Color each time, so both
                // sides pay for the conversion.
                var ink = new Ink(Ink.Pack(tint), 0);
                batcher.Use(sprite.Sheet, Material.Plain);
                batcher.Add(place - (right + up) / 2, right, up, sprite.Region, ink, ink);
            }
            batcher.Flush();
        }

        void Plain()
        {
            spriteBatch.Begin();
            // The 128 texels scaled by 2 / 128 give a side of 2, and the origin of 64 is the
            // texture's middle, so the square matches the one in Own.
            foreach (var (place, angle) in sprites)
                spriteBatch.Draw(texture, place, null, new Xna.Color(tint), angle, new(64), 2 / 128f, SpriteEffects.None, 0);
            spriteBatch.End();
        }
    }

    /// <summary>
    /// The picture runs for 100 steps first, so that what it allocates while starting up isn't
    /// counted. The limit is 0, so a single byte fails the figure.
    /// </summary>
    static double Garbage(Studio studio)
    {
        TestPicture.Build();
        for (int frame = 0; frame < 100; frame++)
            App.Step();
        return Meter.Bytes(() => studio.Gpu.DrawScene(27, 48));
    }
}
