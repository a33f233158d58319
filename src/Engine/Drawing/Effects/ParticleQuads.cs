/*
 * Draw works out each particle's size, direction and colour afresh from its age and hands one quad
 * per particle to the painter's batcher, changing no particle. The Sample overloads read the
 * over-life arrays at the particle's share of its lifetime, and both rely on Locate to find the
 * two stops to blend.
 */
namespace Tumbrix.Engine.Drawing.Effects;

/// <summary>Turns living particles into quads that face the viewer.</summary>
static class ParticleQuads
{
    public static void Draw(Particles look, ReadOnlySpan<Particle> particles, Painter painter)
    {
        if (particles.IsEmpty)
            return;
        var sprite = look.Sprite ?? Sprite.Glow;
        var scale = painter.Local.Scale;
        var aspect = sprite.Size.Y / sprite.Size.X;
        var level = painter.Local.X.Normalized;
        // Particles in the emitter's space turn with the object, so their up is its X axis turned
        // a quarter left.
        var upright = look.InWorld || level == default ? Vector2.UnitY : new Vector2(-level.Y, level.X);
        painter.Use(sprite);
        foreach (ref readonly var particle in particles)
        {
            var life = particle.Age / particle.Lifetime;
            var width = particle.Size * Sample(look.SizeOverLife, life) * scale;
            var way = upright;
            var height = width * aspect;
            if (look.Stretch > 0 && painter.Local.Along(particle.Velocity) is var motion && motion != default)
            {
                way = motion.Normalized;
                height = height + motion.Length() * look.Stretch;
            }
            if (particle.Angle != 0)
                way = way.Rotated(particle.Angle);

            // The colour overload of Sample has no check for an empty array, so it must be skipped
            // here.
            var color = look.ColorOverLife.Length == 0 ? particle.Color : particle.Color * Sample(look.ColorOverLife, life);
            var ink = painter.Tinted(color with { A = color.A * Sample(look.AlphaOverLife, life) });
            Vector2 right = new Vector2(way.Y, -way.X) * width,
                up = way * height;
            // The particle's position is the quad's middle, so half of both edges is subtracted to
            // reach its corner.
            painter.Batcher.Add(painter.Local.At(particle.Position) - (right + up) / 2, right, up, sprite.Region, ink, ink);
        }
    }

    static float Sample(float[] stops, float life)
    {
        if (stops.Length == 0)
            return 1;
        var (before, after, share) = Locate(stops.Length, life);
        return stops[before] + (stops[after] - stops[before]) * share;
    }

    static Color Sample(Color[] stops, float life)
    {
        var (before, after, share) = Locate(stops.Length, life);
        return Color.LerpUnclamped(stops[before], stops[after], share);
    }

    /// <summary>
    /// With 3 stops and a life of 0.75, at is 1.5, which gives stops 1 and 2 and a share of 0.5.
    /// The Min keeps a single stop in range.
    /// </summary>
    static (int Before, int After, float Share) Locate(int stops, float life)
    {
        var at = life * (stops - 1);
        return ((int)at, Math.Min((int)at + 1, stops - 1), at - (int)at);
    }
}
