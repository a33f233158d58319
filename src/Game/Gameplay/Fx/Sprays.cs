using Tumbrix.Gameplay.Fx.Designs;

namespace Tumbrix.Gameplay.Fx;

static class Sprays
{
    /// <summary>Adds particles that look like a layer of content/Effects. By default they are drawn behind the balls.</summary>
    public static Particles Spray(this SceneObject on, string look, int sortingLayer = SortingLayers.Default, int order = 0) =>
        on.Add<Particles>(particles =>
        {
            FxLayerBuilder.Plain.Shape(particles, FxDesigns.Layer(look));
            particles.SortingLayer = sortingLayer;
            particles.Order = order;
        });
}
