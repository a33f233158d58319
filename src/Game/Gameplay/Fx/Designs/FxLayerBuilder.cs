/*
 * Gives each layer a child object with one renderer that suits its shape. Add picks and fills the
 * renderer, colours it, lets an FxThrob animate it if it is a Graphic, and hands it to Placed for
 * its depth and order. Sizes and distances of layers are multiplied by the design's Scale, and
 * amounts of particles by its Density. Shape for particles can also be called alone, to set up a
 * Particles component that exists already.
 */
using Tumbrix.Gameplay.Fx.Floaters;

namespace Tumbrix.Gameplay.Fx.Designs;

/// <summary>Turns the layers of one design into renderers.</summary>
sealed class FxLayerBuilder(FxDesign design)
{
    /// <summary>Puts text above the layers of the same effect.</summary>
    const int TextOrder = 100;

    /// <summary>Builds layers that belong to no effect.</summary>
    public static readonly FxLayerBuilder Plain = new(new());

    public Renderer Add(SceneObject parent, FxLayer layer, int order, Color tint)
    {
        var child = parent.Child(layer.Sprite, layer.At.X * design.Scale, layer.At.Y * design.Scale);
        Renderer renderer = layer.Shape switch
        {
            FxShape.Picture => child.Add<Image>(image =>
            {
                image.Sprite = Sprite.Named(layer.Sprite);
                image.Area = layer.Area * design.Scale;
            }),
            FxShape.Trail => child.Add<Trail>(trail => Shape(trail, layer)),
            FxShape.Words => KeptBetweenWalls(child.Add<Text>(text => text.Size = layer.Size.Max * design.Scale * Renderer.PixelsPerUnit)),
            _ => child.Add<Particles>(particles => Shape(particles, layer)),
        };
        if ((layer.Role & (FxRole.Tinted | FxRole.Accent)) != 0)
            renderer.Color = tint;
        // Particles are left out because they already have the colours as their Palette. This must
        // follow the tint, which would otherwise overwrite the product.
        if (renderer is not Particles && layer.Colors is [var color, ..])
            renderer.Color *= color;
        if (renderer is Graphic graphic)
            child.Add<FxThrob>(throb =>
            {
                // FxThrob.OnEnable already reads Graphic and Layer, so both are set within the
                // callback of Add.
                throb.Graphic = graphic;
                throb.Layer = layer;
                throb.OnRealTime = design.OnRealTime;
            });
        return Placed(renderer, order);
    }

    public static Text KeptBetweenWalls(Text text)
    {
        text.Object.Add<WordBetweenWalls>().Text = text;
        return text;
    }

    /// <summary>
    /// The size is taken from the look as it is, without the design's Scale. Layers have their list
    /// index as order, so TextOrder is above the first 100 of them.
    /// </summary>
    public Text AddText(SceneObject parent, FloaterDesign look)
    {
        var text = parent.Child("Text").Add<Text>();
        text.Size = look.Size;
        text.Color = look.Color;
        text.Style = look.IsGold ? TextStyle.Gold : TextStyle.Outlined;
        return Placed(text, TextOrder);
    }

    T Placed<T>(T renderer, int order)
        where T : Renderer
    {
        renderer.SortingLayer = design.Depth == FxDepth.OnBall ? SortingLayers.Ball : SortingLayers.Effect;
        renderer.Order = order;
        return renderer;
    }

    void Shape(Trail trail, FxLayer layer)
    {
        trail.Sprite = Sprite.Named(layer.Sprite);
        // A trail has one width and one lifetime, so the upper ends of the spreads are used.
        trail.StartWidth = layer.Size.Max * design.Scale;
        trail.Lifetime = layer.Lifetime.Max;
        trail.OnRealTime = design.OnRealTime;
    }

    public void Shape(Particles particles, FxLayer layer)
    {
        float scale = design.Scale;
        particles.PlaysOnEnable = layer.PlaysOnEnable;
        particles.Sprite = Sprite.Named(layer.Sprite);
        // A burst of one is not thinned out: at a Density of 0.4, a burst of 10 becomes 4, while 1
        // stays 1 instead of being rounded to 0.
        particles.Burst = layer.Burst > 1 ? Mathf.RoundToInt(layer.Burst * design.Density) : layer.Burst;
        particles.Rate = layer.Rate * design.Density;
        particles.Delay = layer.Delay;
        particles.Duration = layer.Duration;
        particles.Loops = layer.Loops;
        particles.MostAlive = layer.MostAlive;
        particles.Lifetime = layer.Lifetime;
        particles.InWorld = !layer.Clings;
        particles.OnRealTime = design.OnRealTime || layer.OnRealTime;
        // Radius, area, velocity, size and gravity are all scaled, so at a Scale of 2 the
        // particles travel twice as far in the same time. Angles, spin and drag stay as they are.
        particles.Emitter = new(layer.Direction, layer.Radius * scale, layer.Area * scale);
        particles.Velocity = layer.Velocity * scale;
        particles.Size = layer.Size * scale;
        particles.Gravity = layer.Gravity * scale;
        particles.Angle = layer.Angle;
        particles.Spin = layer.Spin;
        particles.Drag = layer.Drag;
        particles.Stretch = layer.Stretch;
        particles.Palette = layer.Colors;
        particles.SizeOverLife = layer.Sizes;
        particles.AlphaOverLife = layer.Alphas;
    }
}
